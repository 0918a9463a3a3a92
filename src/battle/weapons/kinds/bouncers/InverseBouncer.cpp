#include "battle/weapons/kinds/bouncers/InverseBouncer.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/terrain/MovementsPhysicsInverseBouncer.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"

#include <limits>

namespace GameFlow {

COMPONENT(InverseBouncer)

namespace {

constexpr float LongestDive = 2;  // Seconds. Over a deep hole it meets no soil at all.

}

void InverseBouncer::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    _isToRight = !IsFlyingLeft();
    Tank* nearest = FindNearestEnemy(std::numeric_limits<float>::infinity());
    if (nearest && (nearest->GetCenterPoint().x > GetPosition().x) == _isToRight)
        _enemyTank = nearest;
}

void InverseBouncer::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (_currentBounceCount == 0 || IsNeedDestroy())
        return;
    const bool isInGround = IsInGround();
    _diveSeconds += deltaTime;
    if ((_wasInGround && !isInGround) || _diveSeconds > LongestDive)
        ActivateCollision();
    _wasInGround = isInGround;
}

// Of the ground only the first contact counts: it swims there.
void InverseBouncer::CollisionActivity(const CollisionInfo& collision) {
    if (_currentBounceCount > 0 && !collision.tank)
        return;
    WeaponGeneral::CollisionActivity(collision);
    ActivateCollision();
}

void InverseBouncer::ActivateCollision() {
    _diveSeconds = 0;
    SetCollidePosition({});
    ExplosionActions();
    if (_currentBounceCount == 0)
        if (SceneObject* root = GetWeaponEffect() ? GetWeaponEffect()->GetTrailParent() : nullptr)
            PlayEffectOn(*root, WeaponEffectType::SecondTrail);
    if (++_currentBounceCount > AtLevel(levelSettings).bounceCount)
        return SetNeedDestroy();
    if (_enemyTank)
        _isToRight = _enemyTank->GetCenterPoint().x > GetPosition().x;
    GetOwner().Find<MovementsPhysicsInverseBouncer>()->StartInGroundMovement(
        GetCollideNormalAngle(CollideObjectType::Terrain), _isToRight);
}

}
