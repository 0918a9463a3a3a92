#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

#include <functional>

namespace GameFlow {

/// What all parts of the interface share: the lock for touches, and the curtain.
class GUIManager : public SingletonComponent<GUIManager> {
    FIELDS(GUIManager, SingletonComponent<GUIManager>)

public:
    // Anybody may lock the touches; they come back when all have let go or are gone.
    static void InputDisable(const Component& sender);
    static void InputEnable(const Component& sender);
    static void InputEnableAfterDelay(float delay, const Component& sender);  ///< Seconds of real time.
    bool IsInputEnabled();

    /// Draws the curtain, calls an action behind it, and opens it again.
    static void SwitchAnimation(std::function<void()> callback = {});

private:
    std::vector<Ref<const Component>> _disablesInput;
};

}
