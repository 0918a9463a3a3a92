#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

/// The dark stage behind everything that is won. Its rays turn slowly, in the colour of the prize.
class BackgroundWidget : public Popup {
    FIELDS(BackgroundWidget, Popup, rays)

public:
    Ref<Sprite> rays;

    void SetRaysColor(Color color);

    using Popup::Show;
    void Show() override;
    using Popup::Hide;
    void Hide() override;
};

}
