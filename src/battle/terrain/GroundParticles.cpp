/*
 * Lets particles start on the bent surface by passing their start points through BendAlongGround.
 */
#include "battle/terrain/GroundParticles.h"

#include "battle/terrain/GroundSlope.h"

namespace GameFlow {

COMPONENT(GroundParticles)

Vec2 GroundParticles::GetStart(Vec2 place) const {
    return BendAlongGround(GetOwner(), place);
}

}
