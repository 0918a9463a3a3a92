#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// A projectile that explodes at each landing and hops on, away from its owner. All hops are equally long,
/// and the shell shrinks with each of them.
class BouncingBomb : public Bounce {
    FIELDS(BouncingBomb, Bounce, newVelocity, newAngle, levelSettings, shellScaleCoeff, shell)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, bounceCount)
        int bounceCount = 3;
    };

    float newVelocity = 6;  ///< Speed of each hop in metres a second.
    /// Angle of each hop in degrees. Mirrored if the projectile lands to the left of its owner.
    float newAngle = 70;
    std::vector<LevelSettings> levelSettings = {{}};
    float shellScaleCoeff = 0.8f;  ///< Factor for the size of the shell after each hop.
    Ref<SceneObject> shell;

    void WeaponLevelActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void BounceActivity() override;

private:
    bool _isNewAngleTuned = false;
};

}
