#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Lies over the large tank of the hangar and tells taps from swipes.
class HangarButtonTank : public Component, public Touchable {
    FIELDS(HangarButtonTank, Component, minDistanceForSwipe)

public:
    Event<bool, bool> OnDragButton;  ///< Whether it was a swipe, and whether it leads to the next tank.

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
