#include "ui/menu/hangar/HangarButtonTank.h"

#include <cmath>

namespace GameFlow {

COMPONENT(HangarButtonTank)

bool HangarButtonTank::SwipeDistanceCheck() const {
    return VerticalMovementDistance() > minDistanceForSwipe ||
           HorizontalMovementDistance() > minDistanceForSwipe;
}

float HangarButtonTank::VerticalMovementDistance() const {
    return std::abs(_fingerDownPosition.y - _fingerUpPosition.y);
}

float HangarButtonTank::HorizontalMovementDistance() const {
    return std::abs(_fingerDownPosition.x - _fingerUpPosition.x);
}

// Like a page: a finger that moves to the left brings what lies on the right.
void HangarButtonTank::OnRelease(const Touch& touch) {
    _fingerUpPosition = touch.position;
    const bool isSwipe = SwipeDistanceCheck();
    OnDragButton(isSwipe, !isSwipe || !IsHorizontalSwipe() || _fingerDownPosition.x > _fingerUpPosition.x);
}

}
