#include "battle/weapons/kinds/bouncers/InverseBouncer.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/MovementsPhysicsInverseBouncer.h"

namespace GameFlow {

COMPONENT(InverseBouncer)

namespace {

constexpr float LongestDive = 2;  // Seconds. Over a deep hole it meets no soil at all.

}

void InverseBouncer::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (_dives == 0 || IsNeedDestroy())
        return;
    const bool isInGround = IsInGround();
    _diveSeconds += deltaTime;
    if ((_wasInGround && !isInGround) || _diveSeconds > LongestDive)
        Dive();
    _wasInGround = isInGround;
}

void InverseBouncer::CollisionActivity(const CollisionInfo& collision) {
    if (_dives > 0)
        return;
    WeaponGeneral::CollisionActivity(collision);
    Dive();
}

// Towards an enemy, if there is one on its way.
void InverseBouncer::Dive() {
    _diveSeconds = 0;
    SetCollidePosition({});
    ExplosionActions();
    if (++_dives > AtLevel(bounceCount))
        return SetNeedDestroy();
    const Tank* enemy = FindNearestEnemy(3000);
    const bool isToRight = enemy ? enemy->GetCenterPoint().x > GetPosition().x : !IsLeftOfOwner();
    GetOwner().Find<MovementsPhysicsInverseBouncer>()->StartInGroundMovement(
        GetCollideNormalAngle(CollideObjectType::Terrain), isToRight);
}

}
