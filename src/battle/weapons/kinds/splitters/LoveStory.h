#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Stops in the air and sends out pairs that draw a heart. When all have met again, it is over.
class LoveStory : public WeaponGeneral {
    FIELDS(LoveStory, WeaponGeneral, delayDivide, newVelocity, velocityDelta, spawnAngle, spawnAngleDelta)

public:
    LoveStory() { actionType = WeaponActionType::Physic; }

    float delayDivide = 0.15f;   ///< Between the pairs.
    float newVelocity = 0.5f;    ///< Of the first pair, in shares of its highest speed,
    float velocityDelta = 0.1f;  ///< and how much more each next one has.
    float spawnAngle = 20;       ///< How far a pair leans away from straight up.
    float spawnAngleDelta = 5;

    void PhysicActivity() override;
    void RemoveEmittedWeapon();  ///< One of them is gone.

private:
    Task<> SendPairs();

    int _alive = 0;
};

}
