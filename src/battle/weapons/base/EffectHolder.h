#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Shows a visual effect on the ground, tilted like the slope.
class EffectHolder : public Component {
    FIELDS(EffectHolder, Component, effectTemplate, effectZOffset)

public:
    static constexpr float RAYCAST_Y_OFFSET = 100;
    static constexpr float RAY_LENGTH = 1000;

    Template<SceneObject> effectTemplate;
    /// Distance of the effect in front of the ground: smaller values are nearer to the camera.
    float effectZOffset = -10;

    void PlayEffect();

    void OnDisable() override;

private:
    void SetAngleForTerrain();

    Ref<SceneObject> _idleEffect;
};

}
