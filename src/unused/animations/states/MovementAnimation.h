#pragma once

#include "ui/menu/map/animations/UIMovementAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Move {

/// Moves a part of a window. PlayStartAnimationImmediately takes "from" as a place in the world, but the
/// animation itself doesn't.
class MovementAnimation : public UIMovementAnimation {
    FIELDS(MovementAnimation, UIMovementAnimation)

public:
    void PlayStartAnimationImmediately() override;
};

}
