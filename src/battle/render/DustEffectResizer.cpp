/*
 * Sets one common area on the particle effects and scales their rates to match.
 */
#include "battle/render/DustEffectResizer.h"

#include "engine/render/ParticleEffect.h"

namespace GameFlow {

COMPONENT(DustEffectResizer)

void DustEffectResizer::Resize() const {
    for (ParticleEffect* effect : GetOwner().FindAllInChildren<ParticleEffect>()) {
        const float before = effect->area.x * effect->area.y;
        // Skips effects without an area, because the division needs one.
        if (before <= 0)
            continue;
        effect->rate *= width * height / before;
        effect->area = {width, height};
    }
}

}
