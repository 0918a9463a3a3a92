#include "foundation/extensions/SceneObjectAnimationExtension.h"

#include "engine/render/ParticleEffect.h"

namespace GameFlow {

void SceneObjectAnimationExtension::StopFX(const engine::SceneObject& object, bool cleanup) {
    engine::ParticleEffect::StopAll(object);
    if (cleanup)
        engine::ParticleEffect::ClearAll(object);
}

}
