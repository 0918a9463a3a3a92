/*
 * Answers a collision, and later each exit from the ground, with an explosion and a new arc
 * through the soil. StartMovingAction settles the direction and perhaps a target.
 * CollisionActivity and UpdateWeapon then both lead to ActivateCollision, which picks the side,
 * starts the arc and counts the explosions until the level's limit is passed.
 */
#include "battle/weapons/kinds/bouncers/InverseBouncer.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/flight/MovementsPhysicsInverseBouncer.h"

#include "battle/Level.h"
#include "battle/terrain/TerrainManager.h"

namespace GameFlow {

COMPONENT(InverseBouncer)

void InverseBouncer::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    const float x = GetPosition().x;
    _isToRight = tankOwner && x > tankOwner->GetTransform().GetWorldPosition().x;
    if (GetAliveEnemies().empty())
        return;
    Tank& nearest = GetLevel().GetNearestAliveEnemy(GetPosition());
    // Positive if the enemy is to the right. An enemy behind the shot isn't kept as a target, and
    // the projectile then goes on in the direction in which it was fired.
    const float way = nearest.GetTransform().GetWorldPosition().x - x;
    if (_isToRight ? way > 0 : way < 0)
        _enemyTank = nearest;
}

// Returns whether the projectile is in the ground, or in the grass above it.
bool InverseBouncer::IsInTerrain() const {
    constexpr float Grass = 50;
    return GetPosition().y <
           TerrainManager::Instance().GetTerrainPositionForCurrentXPosition(GetPosition().x).y + Grass;
}

void InverseBouncer::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    // Before the first collision the projectile is in the air anyway, so being out of the ground
    // means an exit only once the count is above 0.
    if (_currentBounceCount > 0 && !IsNeedDestroy() && !IsInTerrain())
        ActivateCollision();
}

void InverseBouncer::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    ActivateCollision();
}

void InverseBouncer::ActivateCollision() {
    if (_enemyTank)
        _isToRight = GetPosition().x < _enemyTank->GetTransform().GetWorldPosition().x;
    GetOwner().Get<MovementsPhysicsInverseBouncer>().StartInGroundMovement(
        GetCollideNormalAngle(CollideObjectType::Terrain, GroundRayLength, GetPointAboveTanks()), _isToRight);
    if (_currentBounceCount == 0)
        if (SceneObject* root = GetWeaponEffect() ? GetWeaponEffect()->GetTrailParent() : nullptr)
            PlayEffectOn(*root, WeaponEffectType::SecondTrail);
    // With a bounceCount of 2, the flight goes on at counts 1 and 2 and ends at 3. The last one
    // still explodes below, which makes three explosions.
    if (++_currentBounceCount > AtLevel(levelSettings).bounceCount)
        SetNeedDestroy();
    ExplosionActions();
}

}
