#include "battle/weapons/kinds/homing/DeadWeight.h"

#include "battle/Level.h"
#include "battle/MatchRandom.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/WeaponFlyType.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(DeadWeight)

void DeadWeight::StartMovingAction() {
    _directionSign = IsFlyingLeft() ? -1 : 1;
    for (const Ref<Tank>& enemy : GetAliveEnemies())
        AddActivationFor(*enemy);
    WeaponGeneral::StartMovingAction();
}

// Begins the show a little before him.
void DeadWeight::AddActivationFor(const Tank& enemy) {
    const TerrainBase& ground = GetGround();
    WeaponActivation& rule = AddActivation();
    rule.activationType = WeaponActivationType::Position;
    rule.actionType = WeaponActionType::Physic;
    rule.isAutoRemoved = true;
    rule.isActivateOnXIncrease = _directionSign > 0;
    rule.isActivateOnXDecrease = _directionSign < 0;
    rule.activatePosition = enemy.GetCenterPoint();
    rule.activatePosition.x =
        std::clamp(rule.activatePosition.x - _directionSign * distanceAfterActivateForDrawingLoop,
                   ground.leftBorder, ground.rightBorder);
}

void DeadWeight::PhysicActivity() {
    StartDrawLoop();
    for (const Ref<WeaponActivation>& rule : GetActivations())
        RemoveActivation(*rule);
}

void DeadWeight::StartDrawLoop() {
    SetWeaponFlyType(WeaponFlyType::Direct);
    ChangeMoveParametrs(GetVelocityAngle(), 0.4f * speedOndrawingLoop);
    _isNeedLoop = true;
}

void DeadWeight::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (!_isNeedLoop || !DrawLoop(deltaTime))
        return;
    _isNeedLoop = false;
    AimToTank();
}

// Forward, up, backwards and down again.
bool DeadWeight::DrawLoop(float deltaTime) {
    const float angle = GetVelocityAngle();
    if (_wasDrawLoop && angle >= velocityLowerBorder && angle <= velocityHigherBorder)
        return true;
    const float turned = std::remainder(angle + _directionSign * stepAngleChange * deltaTime * 60, 360.0f);
    ChangeMoveParametrs(turned, GetVelocity());
    _wasDrawLoop |= turned >= -velocityHigherBorder && turned <= -velocityLowerBorder;
    return false;
}

void DeadWeight::AimToTank() {
    std::vector<Ref<Tank>> enemies = GetAliveEnemies();
    std::erase_if(enemies, [this](const Ref<Tank>& tank) {
        return std::abs(tank->GetCenterPoint().x - GetPosition().x) > checkingTankInLoopRadius;
    });
    SetWeaponFlyType(WeaponFlyType::PhysicalArc);
    if (!enemies.empty())
        FlyStraightTo(
            enemies[std::size_t(GetLevel().GetRandom().Next(int(enemies.size())))]->GetCenterPoint(),
            speedOndrawingLoop);
}

void DeadWeight::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    Hit(collision.tank);
    Burst();
}

}
