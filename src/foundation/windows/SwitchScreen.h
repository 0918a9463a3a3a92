#pragma once

#include "foundation/windows/Popup.h"

#include <functional>

namespace GameFlow {

/// Steam that covers the screen while the scene behind it changes. Opened by GUIManager::SwitchAnimation.
class SwitchScreen : public Popup {
    FIELDS(SwitchScreen, Popup)

public:
    /// Calls the function when the screen is covered. A second call before that replaces the first function.
    void Close(std::function<void()> callback);

    void OnEnable() override;

private:
    void OnCovered();

    std::function<void()> _onCloseCallback;
    bool _isCovered = false;
};

}
