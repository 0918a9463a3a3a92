#include "battle/weapons/kinds/rollers/FlameBall.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(FlameBall)

void FlameBall::WeaponLevelActivity() {
    HeavyRoller::WeaponLevelActivity();
    if (GetWeaponLevel() >= 4)
        terrainDestroyRadius = fourthLevelTerrainDestriyRadius;
}

void FlameBall::PhysicActivity() {
    HeavyRoller::PhysicActivity();
    DivideExplosionActivity();
}

}
