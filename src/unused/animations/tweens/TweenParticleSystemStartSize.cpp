/*
 * Mixes the two sizes and writes the result to both entries of the effect's scales, so they stay
 * equal.
 */
#include "unused/animations/tweens/TweenParticleSystemStartSize.h"

#include "engine/render/ParticleEffect.h"

namespace GameFlow {

COMPONENT(TweenParticleSystemStartSize)

void TweenParticleSystemStartSize::TweenUpdateRuntime(float factor, bool) {
    const float size = Mix(beginSize, endSize, factor);
    Ref(GetOwner().Find<ParticleEffect>())->scales = {size, size};
}

}
