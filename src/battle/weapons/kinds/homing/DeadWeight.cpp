/*
 * Sets one activation rule for each living enemy at the start, and the first rule that applies
 * begins the loop. UpdateWeapon then turns the velocity a little on each call until the projectile
 * has flown up and points down again. AimToTank ends the loop and picks the target.
 */
#include "battle/weapons/kinds/homing/DeadWeight.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/flight/CollisionInfo.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(DeadWeight)

void DeadWeight::StartMovingAction() {
    // Has to be set before the rules are added, since AddActivationFor reads it.
    _directionSign = IsFlyingLeft() ? -1 : 1;
    for (const Ref<Tank>& enemy : GetAliveEnemies())
        AddActivationFor(*enemy);
    WeaponGeneral::StartMovingAction();
}

// Adds an activation rule that begins the loop in front of this enemy.
void DeadWeight::AddActivationFor(const Tank& enemy) {
    const TerrainBase& ground = GetGround();
    WeaponActivation& rule = AddActivation();
    rule.activationType = WeaponActivationType::Position;
    rule.actionType = WeaponActionType::Physic;
    rule.isAutoRemoved = true;
    rule.isActivateOnXIncrease = _directionSign > 0;
    rule.isActivateOnXDecrease = _directionSign < 0;
    rule.activatePosition = enemy.GetCenterPoint();
    // An enemy at 3000 gives 2400 when flying right and 3600 when flying left. The clamp keeps the
    // place between the borders of the ground.
    rule.activatePosition.x =
        std::clamp(rule.activatePosition.x - _directionSign * distanceAfterActivateForDrawingLoop,
                   ground.leftBorder, ground.rightBorder);
}

void DeadWeight::PhysicActivity() {
    StartDrawLoop();
    // The rules for the other enemies go too, or each could begin another loop.
    for (const Ref<WeaponActivation>& rule : GetActivations())
        RemoveActivation(*rule);
}

void DeadWeight::StartDrawLoop() {
    ChangeMoveParametrs(GetVelocityAngle(), 0.4f * speedOndrawingLoop);
    IsNeedLoop = true;
}

// Flies the loop in the air: forward, up, backwards and down again.
void DeadWeight::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (!IsNeedLoop)
        return;
    const float angle = GetVelocityAngle();
    // Without _wasDrawLoop, a projectile that already falls steeply when the loop begins would
    // leave it at once.
    if (_wasDrawLoop && angle >= velocityLowerBorder && angle <= velocityHigherBorder)
        return AimToTank();
    // The remainder keeps the angle between -180 and 180, so that straight down is -90 and not
    // 270. For example, 175 + 7 = 182 becomes -178.
    const float turned = std::remainder(angle + _directionSign * stepAngleChange * deltaTime * 60, 360.0f);
    ChangeMoveParametrs(turned, GetVelocity());
    // The borders with their signs turned, 80 to 100 degrees by default, mean straight up.
    _wasDrawLoop |= turned >= -velocityHigherBorder && turned <= -velocityLowerBorder;
}

void DeadWeight::AimToTank() {
    IsNeedLoop = false;
    if (const Tank* enemy = ChooseEnemyAround(GetPosition().x, checkingTankInLoopRadius))
        FlyStraightTo(enemy->GetTransform().GetWorldPosition(), speedOndrawingLoop);
}

void DeadWeight::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    Hit(collision.tank);
    Burst();
}

}
