/*
 * Runs single shots in a match under equal conditions and measures their damage. The constructor
 * starts a match without wind and saves the ground, which Prepare restores before each shot
 * together with the tanks. Shoot calculates the power, fires, waits for the turn to change and
 * clears up, so that the next shot can follow in the same match.
 */
#include "tests/battle/weapons/ShootingRange.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/MovingState.h"

#include "battle/EffectsOnTerrainManager.h"
#include "battle/MatchRandom.h"
#include "battle/terrain/BezierPlatformType.h"
#include "battle/terrain/DecalType.h"
#include "battle/terrain/ObjectsOnTerrainManager.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/Mine.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Angle.h"
#include "engine/core/Random.h"
#include "engine/physics/Physics.h"
#include "engine/physics/RigidBody.h"
#include "foundation/pool/ObjectPoolHelper.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenRotation.h"
#include "progress/CharacterManager.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

namespace {

void Put(Tank& tank, float x) {
    const Vec2 ground = TerrainManager::Instance().GetTerrainPositionForCurrentXPosition(x);
    tank.GetTransform().SetWorldPosition({x, ground.y, 0});
    tank.GetTransform().SetWorldRotation(180);  // With this rotation a tank stands upright.
    // Without these lines, the tank could still fall into the last crater, or turn to its slope.
    tank.GetOwner().Find<TweenPosition>()->SetEnabled(false);
    tank.GetOwner().Find<TweenRotation>()->SetEnabled(false);
    auto& body = *tank.GetOwner().Find<RigidBody>();
    body.SetVelocity({});
    body.SetSpin(0);
    tank.hpMultiplier = 100;  // So much health that no shot kills the tank.
    // Must follow the new multiplier, so that the tank is filled up to the raised maximum.
    tank.SetHealthPoints(tank.GetMaxHealthPoints());
}

}

ShootingRange::ShootingRange(Ground ground) {
    if (ground == Ground::Wide)
        UseWideGround();
    Start(LevelType::OneVsOneLevel);
    PlayUntil(LevelState::FirstTeamTargeting);
    GetMatch().windVelocity = GetMatch().windLeftBorder = GetMatch().windRightBorder = 0;
    // Keeps a copy from before the first shot, so later craters don't change it.
    _ground = TerrainManager::Instance().currentTerrain->startTerrainPoints;
}

// Levels only the saved copy, so the ground of the match becomes flat with the next Prepare. The
// objects on it go at once. The loop runs over a copy of their list, because destroying them may
// change the list itself.
void ShootingRange::Flatten() {
    for (int i = 1; i <= TerrainManager::Instance().currentTerrain->GetSurfaceCount(); ++i)
        _ground[std::size_t(i)].y = 2000;
    for (const auto& object : std::vector(ObjectsOnTerrainManager::Instance().objectsOnTerrainList))
        object->GetOwner().Destroy();
}

void ShootingRange::Prepare(float x, float distance) {
    // The ground comes first, because Put reads the height at which a tank stands from it.
    TerrainManager::Instance().UpdateTerrain(_ground);
    Put(GetShooter(), x);
    Put(GetTarget(), x + distance);
    Play(0.04);  // Waits a physics step, after which the colliders have followed the tanks.
}

void ShootingRange::Load(WeaponType weapon, int level) {
    GetShooter().ChangeWeapon(CharacterManager::Instance().WeaponByType(weapon), level);
}

bool ShootingRange::PlayShot() {
    const bool isOver =
        PlayUntil([&] { return !GetMatch().IsShooting(); }, 60) && GetMatch().GetWeapons().empty();
    // Waits for the next turn even if the shot has failed, so that a following shot still begins
    // while a team is targeting.
    return PlayUntil([&] { return GetMatch().IsTargeting(); }, 20) && isOver;
}

int ShootingRange::Shoot(WeaponType weapon, const Aim& aim) {
    Random::Seed(1);
    // Makes the shot independent of the random numbers of earlier shots.
    GetMatch().SetRandom(MatchRandom(1));
    // The teams take turns, so the shooter may be either tank. The left one fires from -3000 at
    // 3000, the right one from 3000 at -3000 with a mirrored angle: 60 becomes 120.
    const float side = GetShooter().IsRightTank ? -1 : 1;
    Prepare(-3000 * side, 6000 * side);
    if (aim.crater != 0)
        LeanTarget(aim.crater * side);
    Load(weapon, aim.level);
    // Keeps the tank itself, because after the change of turn GetTarget would return the other
    // one.
    Tank& target = GetTarget();
    const int health = target.GetHealthPoints();
    Fire(side > 0 ? aim.angle : 180 - aim.angle, GetPower(aim));
    if (aim.tap > 0) {
        Play(aim.tap);
        for (const Ref<WeaponGeneral>& flying : std::vector(GetMatch().GetWeapons()))
            flying->TapActivity();
    }
    PlayUntil([&] { return !GetMatch().IsShooting(); }, 60);
    // Measured before the next turn begins, so that the change of turn has no part in the damage,
    // unless mines are waiting.
    int damage = health - target.GetHealthPoints();
    const bool isWaiting = !EffectsOnTerrainManager::Instance().minesOnTerrain.empty();
    PlayShot();
    if (isWaiting) {  // Waits, because mines explode only when the next turn begins.
        Play(1);
        damage = health - target.GetHealthPoints();
    }
    Clean();
    return damage;
}

float ShootingRange::GetPower(const Aim& aim) const {
    if (aim.angle <= 0)
        return 1;
    const float angle = ToRadians(aim.angle);
    // Solves the range formula, distance = speed² * sin(2 * angle) / gravity, for the speed. At 75
    // degrees with a miss of -120, the distance is 5880 and the sine 0.5. The 6000 must match the
    // distance in Shoot, and the weapon must be loaded already. A flat shot never gets here, as
    // the sine would be 0, and a speed beyond the weapon's reach is cut to full power.
    const float speed = std::sqrt(Physics::Gravity * (6000 + aim.miss) / std::sin(2 * angle));
    return std::min(speed / (GetShooter().weapons.front()->GetMaxVelocity() * WeaponGeneral::SCALE), 1.0f);
}

void ShootingRange::LeanTarget(float crater) {
    Tank& target = GetTarget();
    const Vec3 place = target.GetTransform().GetWorldPosition();
    TerrainManager::Instance().DecreaseTerrain(place + Vec3{crater, 0, 0}, 2.2f, DecalType::None, 1,
                                               BezierPlatformType::MediumExplodeCrater);
    // The crater may have lowered the ground below the tank, so it is set down again at the same
    // x.
    Put(target, place.x);
    target.SetMovingState(MovingState::None);  // Makes the tank lean as much as the slope below it.
    Play(0.5);
}

// Removes fire, mines and the like, which the shot has left on the ground.
void ShootingRange::Clean() const {
    // Lets whatever lasts for a number of rounds run out. Mines are put back into their pool by
    // hand.
    GetMatch().SetRoundNumber(GetMatch().GetRoundNumber() + 20);
    for (const Ref<Mine>& mine : std::vector(EffectsOnTerrainManager::Instance().minesOnTerrain))
        ObjectPoolHelper::ReturnToPool(mine->GetOwner());
}

}
