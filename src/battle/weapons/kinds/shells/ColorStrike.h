#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A bubble that grows as long as it flies, and becomes the more dangerous.
class ColorStrike : public WeaponGeneralCollision {
    FIELDS(ColorStrike, WeaponGeneralCollision, scaleDuration, largestScale, timeDamageMultiplier,
           damageMultiplyingDelta, levelSettings)

public:
    float scaleDuration = 2;  ///< Seconds in which it grows.
    float largestScale = 5;
    float timeDamageMultiplier = 1.1f;    ///< It gets so many times as strong,
    float damageMultiplyingDelta = 0.2f;  ///< every so many seconds,
    std::vector<float> levelSettings;     ///< up to so much damage at each level, as in damageInfo.

    void StartMovingAction() override;

private:
    Task<> Grow();
};

}
