#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A projectile in the shape of a bubble, which grows while it flies. The longer it flies, the more damage it
/// does.
class ColorStrike : public WeaponGeneralCollision {
    FIELDS(ColorStrike, WeaponGeneralCollision, scaleDuration, largestScale, maxTrailScale,
           timeDamageMultiplier, damageMultiplyingDelta, levelSettings)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, maxDamage)
        /// While the projectile flies, its damage increases until it has reached this many health points.
        float maxDamage = 30;
    };

    /// Seconds in which the flying projectile, a bubble, grows to its largest size.
    float scaleDuration = 2;
    float largestScale = 5;
    float maxTrailScale = 1.5f;  ///< Largest size of the trail behind the projectile.
    /// The damage of the flying projectile is multiplied by this factor at each increase.
    float timeDamageMultiplier = 1.1f;
    /// Seconds between two increases of the flying projectile's damage.
    float damageMultiplyingDelta = 0.2f;
    std::vector<LevelSettings> levelSettings = {{}};

    void WeaponLevelActivity() override;
    void StartMovingAction() override;

private:
    Task<> Grow();

    float _maxDamageValue = 0;
};

}
