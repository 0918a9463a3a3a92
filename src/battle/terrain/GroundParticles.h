#pragma once

#include "engine/render/ParticleEffect.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Particles of a patch, such as flames, which start on the surface wherever it lies.
class GroundParticles : public ParticleEffect {
    FIELDS(GroundParticles, ParticleEffect)

protected:
    Vec2 GetStart(Vec2 place) const override;
};

}
