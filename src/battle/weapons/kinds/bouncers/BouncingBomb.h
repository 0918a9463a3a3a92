#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// Bursts at each landing and hops on, always as far and always away from its owner. Each hop costs it a
/// layer.
class BouncingBomb : public Bounce {
    FIELDS(BouncingBomb, Bounce, newVelocity, newAngle, levelSettings, shellScaleCoeff, shell)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, bounceCount)
        int bounceCount = 3;
    };

    float newVelocity = 6;  ///< Of each hop, in metres a second,
    float newAngle = 70;    ///< and its angle to the right.
    std::vector<LevelSettings> levelSettings = {{}};
    float shellScaleCoeff = 0.8f;  ///< What is left of it after each hop.
    Ref<SceneObject> shell;

    void WeaponLevelActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void BounceActivity() override;

private:
    bool _isNewAngleTuned = false;
};

}
