#pragma once

#include "ui/menu/map/animations/UIMovementAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Move {

/// The same, but it jumps to its start as a place in the world.
class MovementAnimation : public UIMovementAnimation {
    FIELDS(MovementAnimation, UIMovementAnimation)

public:
    void PlayStartAnimationImmediately() override;
};

}
