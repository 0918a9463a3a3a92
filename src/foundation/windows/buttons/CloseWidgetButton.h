#pragma once

#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

class Popup;

/// A button that closes its popup. If it isn't in a popup, it closes the window that was opened last.
class CloseWidgetButton : public SimpleButton {
    FIELDS(CloseWidgetButton, SimpleButton, resultClose, popup)

public:
    std::string resultClose;  ///< The result in analytics reports. Empty means "close".
    Ref<Popup> popup;         ///< If null, the popup around the button.

    void OnCreate() override;
    void OnEnable() override;
    void CloseWidget();
};

}
