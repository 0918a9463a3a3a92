#pragma once

#include "foundation/windows/Popup.h"

#include <functional>

namespace GameFlow {

/// Steam that covers the screen for a moment, while the scene behind it changes. Opened by
/// GUIManager::SwitchAnimation.
class SwitchScreen : public Popup {
    FIELDS(SwitchScreen, Popup)

public:
    /// Covers the screen, calls the function, and uncovers the screen again. If Close is called again before
    /// the screen is covered, only the later function is called.
    void Close(std::function<void()> callback);

    void OnEnable() override;

private:
    void OnCovered();

    std::function<void()> _onCloseCallback;
    bool _isCovered = false;
};

}
