#pragma once

#include "ui/menu/map/animations/UIMovementAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Move {

/// Moves a part of a window. The start position is a place in the world.
class MovementAnimation : public UIMovementAnimation {
    FIELDS(MovementAnimation, UIMovementAnimation)

public:
    void PlayStartAnimationImmediately() override;
};

}
