/*
 * Begins to roll and divides as soon as it starts moving; from level 4 on it has its own
 * terrainDestroyRadius.
 */
#include "battle/weapons/kinds/rollers/FlameBall.h"

namespace GameFlow {

COMPONENT(FlameBall)

void FlameBall::WeaponLevelActivity() {
    HeavyRoller::WeaponLevelActivity();
    if (GetWeaponLevel() >= 4)
        terrainDestroyRadius = fourthLevelTerrainDestriyRadius;
}

void FlameBall::ActivateOnStart() {
    PhysicActivity();
    DivideExplosionActivity();
}

}
