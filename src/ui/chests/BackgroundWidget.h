#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

/// The dark background of all windows that show prizes. Its rays turn slowly, in a colour that depends on the
/// prize.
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
