#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A stone that flies out, slows down, waits for its turn and flies at an enemy, or back if there is none.
class StoneBlastEmpty : public WeaponGeneralCollision {
    FIELDS(StoneBlastEmpty, WeaponGeneralCollision, flyTime, speedDecreaseCoeff, delayBetweenHits,
           startMovingBackDelay, movingToTankSpeed)

public:
    float flyTime = 0.15f;             ///< Seconds until the stone slows down.
    float speedDecreaseCoeff = 10000;  ///< Units a second that the stone loses in each second.
    /// Seconds for which all stones wait before they fly at an enemy. They fly back without waiting.
    float startMovingBackDelay = 0.3f;
    float delayBetweenHits = 0.2f;   ///< Seconds by which each stone waits longer than the one before.
    float movingToTankSpeed = 0.7f;  ///< As a share of the highest speed.

    Ref<Tank> Aim;  ///< Null if there is no enemy.

    void UpdateWeapon(float deltaTime) override;

private:
    void Approach();

    bool _isFlyingOut = true;
};

}
