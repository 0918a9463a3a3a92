#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

#include <functional>

namespace GameFlow {

/// Measures how long the player has not touched the screen.
class InactivityTimer : public SingletonComponent<InactivityTimer> {
    FIELDS(InactivityTimer, SingletonComponent<InactivityTimer>)

public:
    /// Raised in each frame of the menu, of the introduction before a match, and of the tutorial's match.
    /// Passes a function that resets the timer, the AdPlacementType (InactivityMenu or InactivityGame), and
    /// the seconds since the last touch.
    Event<const std::function<void()>&, const std::string&, float> OnUpdateInactivityTimer;

    /// While this function returns false, the timer stands still.
    std::function<bool()> UpdateTimerCondition;

    void ResetInactivityTimer() { _inactivityTime = 0; }

    void OnFrame() override;

private:
    float _inactivityTime = 0;
};

}
