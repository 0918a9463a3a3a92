#pragma once

#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

class Popup;

/// Closes a popup, or whatever was opened last.
class CloseWidgetButton : public SimpleButton {
    FIELDS(CloseWidgetButton, SimpleButton, resultClose, popup)

public:
    std::string resultClose;  ///< What analytics hears; empty means "close".
    Ref<Popup> popup;         ///< Unless set, the popup around the button.

    void OnCreate() override;
    void OnEnable() override;
    void CloseWidget();
};

}
