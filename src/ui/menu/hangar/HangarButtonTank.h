#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// An invisible area over the large tank of the hangar, which distinguishes taps from swipes.
class HangarButtonTank : public Component, public Touchable {
    FIELDS(HangarButtonTank, Component, minDistanceForSwipe)

public:
    /// Raised after each touch. The parameters say whether it was a swipe, and whether it leads to the next
    /// tank (true) or the previous one.
    Event<bool, bool> OnDragButton;

    float minDistanceForSwipe = 20;

    bool SwipeDistanceCheck() const;
    bool IsHorizontalSwipe() const { return HorizontalMovementDistance() > VerticalMovementDistance(); }
    float VerticalMovementDistance() const;
    float HorizontalMovementDistance() const;

    void OnPress(const Touch& touch) override { _fingerDownPosition = touch.position; }
    void OnRelease(const Touch& touch) override;

private:
    Vec2 _fingerDownPosition;
    Vec2 _fingerUpPosition;
};

}
