/*
 * Tweens the border to a world position, given as an offset from its parent's position.
 */
#include "battle/weapons/kinds/underground/LandExploderBorder.h"

namespace GameFlow {

COMPONENT(LandExploderBorder)

void LandExploderBorder::Slide(const Vec3& place) {
    Tween(*this).Position(place - GetOwner().GetParent()->transform.GetWorldPosition(), 0.1s).Ease(Linear);
}

}
