#include "tests/battle/weapons/ShootingRange.h"

#include "battle/EffectsOnTerrainManager.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/Mine.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/physics/Physics.h"
#include "engine/physics/RigidBody.h"
#include "progress/CharacterManager.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

namespace {

void Put(Tank& tank, float x) {
    const Vec2 ground = TerrainManager::Instance().GetTerrainPositionForCurrentXPosition(x);
    tank.GetTransform().SetWorldPosition({x, ground.y, 0});
    tank.GetTransform().SetWorldRotation(0);
    auto& body = *tank.GetOwner().Find<RigidBody>();
    body.SetVelocity({});
    body.SetSpin(0);
    tank.hpMultiplier = 100;  // Nobody dies of it.
    tank.SetHealthPoints(tank.GetMaxHealthPoints());
}

}

ShootingRange::ShootingRange() {
    Start(LevelType::OneVsOneLevel);
    PlayUntil(LevelState::FirstTeamTargeting);
    GetMatch().windLeftBorder = GetMatch().windRightBorder = 0;
    _ground = TerrainManager::Instance().currentTerrain->startTerrainPoints;
}

void ShootingRange::Flatten() {
    for (int i = 1; i <= TerrainManager::Instance().currentTerrain->GetSurfaceCount(); ++i)
        _ground[std::size_t(i)].y = 2000;
}

void ShootingRange::Prepare(float x, float distance) {
    TerrainManager::Instance().UpdateTerrain(_ground);
    Put(GetShooter(), x);
    Put(GetTarget(), x + distance);
}

void ShootingRange::Load(WeaponType weapon, int level) {
    GetShooter().ChangeWeapon(CharacterManager::Instance().WeaponByType(weapon), level);
}

bool ShootingRange::PlayShot() {
    const bool isOver = PlayUntil([&] { return !GetMatch().IsShooting(); }, 60) && GetMatch().weapons.empty();
    return PlayUntil([&] { return GetMatch().IsTargeting(); }, 20) && isOver;
}

int ShootingRange::Shoot(WeaponType weapon, const Aim& aim) {
    const float side = GetShooter().IsRightTank ? -1 : 1;
    Prepare(-3000 * side, 6000 * side);
    Load(weapon, aim.level);
    const float way = 6000 + aim.miss;
    const float angle = aim.angle * std::numbers::pi_v<float> / 180;
    const float highest = GetShooter().weapons.front()->GetMaxVelocity() * WeaponGeneral::SCALE;
    const float power = std::sqrt(Physics::Gravity * way / std::sin(2 * angle)) / highest;
    Tank& target = GetTarget();
    const int health = target.GetHealthPoints();
    Fire(side > 0 ? aim.angle : 180 - aim.angle, std::min(power, 1.0f));
    PlayUntil([&] { return !GetMatch().IsShooting(); }, 60);
    const int damage = health - target.GetHealthPoints();
    PlayShot();
    GetMatch().SetRoundNumber(GetMatch().GetRoundNumber() + 20);  // Nothing burns any more.
    for (const Ref<Mine>& mine : std::vector(EffectsOnTerrainManager::Instance().minesOnTerrain))
        mine->GetOwner().SetActive(false);
    return damage;
}

}
