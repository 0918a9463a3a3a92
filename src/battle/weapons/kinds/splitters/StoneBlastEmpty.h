#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// Flies out, brakes and waits for its turn. Then it shoots at a tank, or back to where it came from.
class StoneBlastEmpty : public WeaponGeneralCollision {
    FIELDS(StoneBlastEmpty, WeaponGeneralCollision, flyTime, speedDecreaseCoeff, delayBetweenHits,
           startMovingBackDelay, movingToTankSpeed)

public:
    float flyTime = 0.15f;             ///< Seconds until it brakes,
    float speedDecreaseCoeff = 10000;  ///< so much in a second.
    float startMovingBackDelay = 0.3f;
    float delayBetweenHits = 0.2f;   ///< It lets those before it go first.
    float movingToTankSpeed = 0.7f;  ///< In shares of its highest speed.

    Ref<Tank> Aim;  ///< Null if there is nobody.

    void UpdateWeapon(float deltaTime) override;

private:
    void Approach();

    bool _isFlyingOut = true;
};

}
