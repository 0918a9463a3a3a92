#pragma once

#include "foundation/windows/Popup.h"

#include <functional>

namespace GameFlow {

/// Steam that fills the screen for a moment, while the scene behind it changes. GUIManager::SwitchAnimation
/// calls it.
class SwitchScreen : public Popup {
    FIELDS(SwitchScreen, Popup)

public:
    /// Calls back when nothing else can be seen, and then clears the view. Whoever comes later takes the
    /// place of who came before.
    void Close(std::function<void()> callback);

    void OnEnable() override;

private:
    void OnCovered();

    std::function<void()> _onCloseCallback;
    bool _isCovered = false;
};

}
