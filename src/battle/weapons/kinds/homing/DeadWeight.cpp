#include "battle/weapons/kinds/homing/DeadWeight.h"

#include "battle/Level.h"
#include "battle/MatchRandom.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"
#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(DeadWeight)

void DeadWeight::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (_show == Show::Before && IsNearEnemy()) {
        _show = Show::Running;
        StartDrawLoop();
    } else if (_show == Show::Running && DrawLoop(deltaTime)) {
        _show = Show::Over;
        AimToTank();
    }
}

bool DeadWeight::IsNearEnemy() const {
    const float side = GetVelocityVector().x < 0 ? -1 : 1;
    return std::ranges::any_of(GetAliveEnemies(), [&](const Ref<Tank>& tank) {
        const float way = (tank->GetCenterPoint().x - GetPosition().x) * side;
        return way > 0 && way < distanceAfterActivateForDrawingLoop;
    });
}

void DeadWeight::StartDrawLoop() {
    _isToLeft = GetVelocityVector().x < 0;
    SetWeaponFlyType(WeaponFlyType::Direct);
    ChangeMoveParametrs(GetVelocityAngle(), 0.4f * speedOndrawingLoop);
}

// Forward, up, backwards and down again.
bool DeadWeight::DrawLoop(float deltaTime) {
    const float turn = stepAngleChange * deltaTime;
    _turned += turn;
    ChangeMoveParametrs(GetVelocityAngle() + (_isToLeft ? -turn : turn), GetVelocity());
    return _turned >= 360 + 30;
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
