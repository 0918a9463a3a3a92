#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A bubble that grows while it flies. The longer it flies, the more damage it does.
class ColorStrike : public WeaponGeneralCollision {
    FIELDS(ColorStrike, WeaponGeneralCollision, scaleDuration, largestScale, maxTrailScale,
           timeDamageMultiplier, damageMultiplyingDelta, levelSettings)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, maxDamage)
        /// While the bubble flies, its damage increases until it has reached this many health points.
        float maxDamage = 30;
    };

    float scaleDuration = 2;  ///< Seconds in which the bubble grows.
    float largestScale = 5;
    float maxTrailScale = 1.5f;  ///< Largest size of the bubble's trail.
    /// The damage of the flying bubble is multiplied by this factor at each increase.
    float timeDamageMultiplier = 1.1f;
    float damageMultiplyingDelta = 0.2f;  ///< Seconds between two increases of the flying bubble's damage.
    std::vector<LevelSettings> levelSettings = {{}};

    void WeaponLevelActivity() override;
    void StartMovingAction() override;

private:
    Task<> Grow();

    float _maxDamageValue = 0;
};

}
