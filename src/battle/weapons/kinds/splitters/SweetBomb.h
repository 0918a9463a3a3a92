#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Vanishes, and sets sweets along a spiral around its place.
class SweetBomb : public WeaponGeneral {
    FIELDS(SweetBomb, WeaponGeneral, startSpawnAngle, startSpawnDistance, spawnDistanceDelta, spawnTimeDelta)

public:
    SweetBomb() { actionType = WeaponActionType::Physic; }

    float startSpawnAngle = 90;
    float startSpawnDistance = 300;  ///< From the middle to the first one,
    float spawnDistanceDelta = 100;  ///< and how much farther away each next one is.
    float spawnTimeDelta = 0.2f;

    void PhysicActivity() override;

private:
    Task<> SpawnExplosions();
};

}
