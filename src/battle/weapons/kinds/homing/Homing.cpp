#include "battle/weapons/kinds/homing/Homing.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"

namespace GameFlow {

COMPONENT(Homing)

void Homing::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    const float size = ForLevel(1.0f, secondLevellocalScale, fourthLevellocalScale);
    GetTransform().SetScale({size, size, 1});
    terrainDestroyRadius =
        ForLevel(terrainDestroyRadius, secondLevelterrainDestroyRadius, fourthLevelterrainDestroyRadius);
}

Tank* Homing::ChooseTarget() const {
    return GetAliveEnemies().empty() ? nullptr : &GetLevel().GetAliveEnemy();
}

void Homing::PhysicActivity() {
    if (const Tank* target = ChooseTarget())
        FlyStraightTo(target->GetCenterPoint(), 0, aimingVelocityRatio);
}

void Homing::CollisionActivity(const CollisionInfo& collision) {
    Hit(collision.tank);
    IncreaseDecreaseTerrain();
    ExplosionActions();
    SetNeedDestroy();
}

}
