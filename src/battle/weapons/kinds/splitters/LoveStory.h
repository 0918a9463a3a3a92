#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Stops and sends out pairs that draw a heart. When all have met again, it is over.
class LoveStory : public WeaponGeneral {
    FIELDS(LoveStory, WeaponGeneral, delayDivide, newVelocity, velocityDelta, spawnAngle, spawnAngleDelta,
           levelSettings)

public:
    LoveStory() { actionType = WeaponActionType::Physic; }

    struct LevelSettings {
        FIELDS(LevelSettings, void, effectType)

        WeaponEffectType effectType = WeaponEffectType::AdditionalEffect;
    };
    std::vector<LevelSettings> levelSettings = {
        {}};                     ///< What is seen in the end, and where they meet a tank.
    float delayDivide = 0.15f;   ///< Between the pairs.
    float newVelocity = 0.3f;    ///< Of the first pair, in shares of its highest speed,
    float velocityDelta = 0.1f;  ///< and how much more each next one has.
    float spawnAngle = 70;       ///< How far a pair leans away from straight up.
    float spawnAngleDelta = 0;

    void PhysicActivity() override;
    void RemoveEmittedWeapon();  ///< One of them is gone.

private:
    Task<> Divide();
    WeaponGeneral& CreateWeapon(const WeaponGeneral& weapon, int pair, float angle);

    int _emittedWeapons = 0;
};

}
