#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A bubble that grows as long as it flies, and becomes the more dangerous.
class ColorStrike : public WeaponGeneralCollision {
    FIELDS(ColorStrike, WeaponGeneralCollision, scaleDuration, largestScale, maxTrailScale,
           timeDamageMultiplier, damageMultiplyingDelta, levelSettings)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, maxDamage)
        float maxDamage = 30;  ///< Health points.
    };

    float scaleDuration = 2;  ///< Seconds in which it grows.
    float largestScale = 5;
    float maxTrailScale = 1.5f;                       ///< And its trail.
    float timeDamageMultiplier = 1.1f;                ///< It gets so many times as strong,
    float damageMultiplyingDelta = 0.2f;              ///< every so many seconds,
    std::vector<LevelSettings> levelSettings = {{}};  ///< until it is strong enough.

    void WeaponLevelActivity() override;
    void StartMovingAction() override;

private:
    Task<> Grow();

    float _maxDamageValue = 0;
};

}
