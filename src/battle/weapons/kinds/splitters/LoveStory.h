#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that stops and sends out pairs of sparks, which draw a heart. The last spark ends it.
class LoveStory : public WeaponGeneral {
    FIELDS(LoveStory, WeaponGeneral, delayDivide, newVelocity, velocityDelta, spawnAngle, spawnAngleDelta,
           levelSettings)

public:
    LoveStory() { actionType = WeaponActionType::Physic; }

    struct LevelSettings {
        FIELDS(LevelSettings, void, effectType)

        WeaponEffectType effectType = WeaponEffectType::AdditionalEffect;
    };
    /// For each level: the effect that is shown when the last spark is gone, and also where a spark hits a
    /// tank.
    std::vector<LevelSettings> levelSettings = {{}};
    float delayDivide = 0.15f;   ///< Seconds between two pairs of sparks.
    float newVelocity = 0.3f;    ///< Speed of the first pair as a share of the highest speed.
    float velocityDelta = 0.1f;  ///< Each further pair is faster by this share.
    float spawnAngle = 70;       ///< Degrees between the direction of the first pair and straight up.
    float spawnAngleDelta = 0;   ///< Each further pair leans farther to the side by this many degrees.

    void PhysicActivity() override;
    void RemoveEmittedWeapon();  ///< Counts a spark as gone. The last one ends the projectile.

private:
    Task<> Divide();
    WeaponGeneral& CreateWeapon(const WeaponGeneral& weapon, int pair, float angle);

    int _emittedWeapons = 0;
};

}
