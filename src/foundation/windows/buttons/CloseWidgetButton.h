#pragma once

#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

class Popup;

/// A button that closes its popup. If it isn't in a popup, it closes the window that was opened last.
class CloseWidgetButton : public SimpleButton {
    FIELDS(CloseWidgetButton, SimpleButton, resultClose, popup)

public:
    std::string resultClose;  ///< How the popup was closed, for analytics reports. Empty means "close".
    Ref<Popup> popup;         ///< The popup to close. If null, the popup around the button.

    void OnCreate() override;
    void OnEnable() override;
    void CloseWidget();
};

}
