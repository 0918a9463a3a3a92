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

// A swipe to the left leads to the next tank, and a swipe to the right to the previous one.
void HangarButtonTank::OnRelease(const Touch& touch) {
    _fingerUpPosition = touch.position;
    const bool isSwipe = SwipeDistanceCheck();
    OnDragButton(isSwipe, !isSwipe || !IsHorizontalSwipe() || _fingerDownPosition.x > _fingerUpPosition.x);
}

}
