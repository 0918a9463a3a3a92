#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that places its pieces along a spiral around itself. From level 3 on it then explodes.
class SweetBomb : public WeaponGeneral {
    FIELDS(SweetBomb, WeaponGeneral, startSpawnAngle, startSpawnDistance, spawnDistanceDelta, spawnTimeDelta)

public:
    SweetBomb() { actionType = WeaponActionType::Physic; }

    float startSpawnAngle = 90;
    float startSpawnDistance = 300;  ///< Distance of the first piece from the middle of the spiral.
    float spawnDistanceDelta = 100;  ///< Distance by which each further piece starts farther from the middle.
    float spawnTimeDelta = 0.2f;

    void PhysicActivity() override;

private:
    Task<> SpawnExplosions();
};

}
