#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

#include <functional>

namespace GameFlow {

/// Knows how long the player has not touched the screen, and tells it in the menu and in battles.
class InactivityTimer : public SingletonComponent<InactivityTimer> {
    FIELDS(InactivityTimer, SingletonComponent<InactivityTimer>)

public:
    /// Each frame: what begins the time anew, which moment of the game this is, and the seconds.
    Event<const std::function<void()>&, const std::string&, float> OnUpdateInactivityTimer;

    std::function<bool()> UpdateTimerCondition;  ///< The time stands still while it says no.

    void ResetInactivityTimer() { _inactivityTime = 0; }

    void OnFrame() override;

private:
    float _inactivityTime = 0;
};

}
