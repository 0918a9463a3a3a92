#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A bubble that grows in flight. The longer it flies, the more damage it does.
class ColorStrike : public WeaponGeneralCollision {
    FIELDS(ColorStrike, WeaponGeneralCollision, scaleDuration, largestScale, maxTrailScale,
           timeDamageMultiplier, damageMultiplyingDelta, levelSettings)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, maxDamage)
        float maxDamage = 30;  ///< Health points at which the damage stops growing.
    };

    float scaleDuration = 2;  ///< Seconds for which the bubble and its damage grow.
    float largestScale = 5;
    float maxTrailScale = 1.5f;  ///< Factor for the width of the trail, reached together with largestScale.
    float timeDamageMultiplier = 1.1f;    ///< Factor for the damage at each increase.
    float damageMultiplyingDelta = 0.2f;  ///< Seconds between two increases of the damage.
    std::vector<LevelSettings> levelSettings = {{}};

    void WeaponLevelActivity() override;
    void StartMovingAction() override;

private:
    Task<> Grow();

    float _maxDamageValue = 0;
};

}
