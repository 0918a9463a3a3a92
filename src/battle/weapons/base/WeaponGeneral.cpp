#include "battle/weapons/base/WeaponGeneral.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponDamage.h"
#include "gameflow/LevelManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(WeaponGeneral)

namespace {

constexpr float WindDelay = 1;  // Seconds of flight.
constexpr float TankRadius = 150;

}

void WeaponGeneral::SetStartMoveParametrs(float velocityAngle, float windVelocity, float velocity,
                                          float velocityRatio) {
    const float highest = maxVelocity * SCALE;
    const float speed = velocityRatio != 0 ? highest * velocityRatio : std::min(velocity, highest);
    _velocity = Vec2{speed, 0}.GetRotated(velocityAngle);
    _wind = windVelocity;
}

void WeaponGeneral::StartMovingAction() {
    GetOwner().SetParentInPlace(LevelManager::Instance().GetLevel()->GetOwner());
    GetTransform().SetScale({1, 1, 1});
    GetOwner().SetActive(true);
}

void WeaponGeneral::UpdateWeapon(float deltaTime) {
    if (!std::exchange(_isStartMoving, true))
        StartMovingAction();
    const float gravity = weaponFlyType == WeaponFlyType::PhysicalArc ? GRAVITY_ACCELERATION * SCALE : 0;
    const float wind = _flyTime > WindDelay ? _wind : 0;
    const Vec2 way = {(_velocity.x + wind) * deltaTime,
                      _velocity.y * deltaTime - gravity * deltaTime * (deltaTime + 2 * _flyTime) / 2};
    _flyTime += deltaTime;
    const Vec3 position = GetTransform().GetWorldPosition() + Vec3::From(way);
    GetTransform().SetWorldPosition(position);
    if (Tank* tank = FindTankAt(position.GetFlat()))
        CollisionActivity(tank);
    else if (!TerrainManager::Instance().IsPositionAboveTerrain(position.GetFlat()))
        CollisionActivity(nullptr);
}

Tank* WeaponGeneral::FindTankAt(Vec2 position) const {
    for (const Ref<Tank>& tank : LevelManager::Instance().GetLevel()->tanks)
        if (tank != tankOwner && tank->IsAlive() &&
            (tank->GetCenterPoint().GetFlat() - position).GetLength() < TankRadius)
            return tank.Get();
    return nullptr;
}

void WeaponGeneral::CollisionActivity(Tank* tank) {
    if (auto* damage = GetOwner().Find<WeaponDamage>()) {
        damage->Explode();
        if (tank)
            damage->Hit(*tank);
    }
    SetNeedDestroy(true);
}

}
