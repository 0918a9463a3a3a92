#include "battle/bots/AIStory.h"

#include "battle/bots/AIAim.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/Level.h"
#include "battle/MatchRandom.h"
#include "battle/ShootPositionChecker.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/TrajectoryDrawer.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Angle.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"
#include "progress/LevelSetup.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(AIStory)

namespace {

// Seconds.
constexpr float ShortestDrive = 0.1f;
constexpr float LongestDrive = 1.2f;
constexpr float DodgeSeconds = 0.5f;
constexpr float AimSeconds = 1;

// It likes to stand where a shot of this power would reach the player: near enough for both to see each
// other.
constexpr float DuelPower = 0.4f;
constexpr float Patience = 1500;     // So far from there it is still content.
constexpr float SafeDistance = 300;  // From fire, slime and whatever else hurts on the ground.

}

// It aims while it still rolls to a stop.
AI::Agent::Transitions AIStory::GetTransitions() {
    using enum AIState;
    return {
        {Waiting, Prepare, &AIStory::CanPrepare, [this] { FindBonus(); }},
        {Prepare, Moving, &AIStory::CanMove},
        {Prepare, Targeting, &AIStory::CanAim},
        {Moving, Braking, &AIStory::MustBrake,
         [this] {
             _isMoveStateEnd = true;
             _isBrakeAI = _isStopImmediate = _isMoveStateAvailable = false;
             GetTank().SetMovingState(MovingState::Braking);
         }},
        {Braking, Moving, &AIStory::GoesOn},
        {Braking, Targeting, &AIStory::IsAtRest,
         [this] {
             _isMoveStateEnd = false;
             Run(TargetingStoryMove());
         }},
        {Targeting, Shooting, &AIStory::CanShoot,
         [this] {
             Shoot();
             ++_currentStepCount;
         }},
        {Shooting, Waiting, &AIStory::IsDone},
    };
}

const LevelSetup& AIStory::GetSetup() const {
    return *LevelManager::Instance().levelSetup;
}

void AIStory::FindBonus() {
    if (!GetTank().IsTargetingTank())
        return;
    const LevelSetup& setup = GetSetup();
    Tank& tank = GetTank();
    _randomSuccessfulValue = LevelSetup::GetRandomSuccessfulValue();
    tank.ChangeWeapon(CharacterManager::Instance().WeaponByType(setup.GetWeaponType(_currentStepCount)),
                      setup.GetWeaponLevel(_currentStepCount));

    const float landing = CalculatePerfectShootPosition();
    const float side = tank.GetBarrelPoint().x > GetEnemyPosition().x ? -1 : 1;
    const float aggressiveness =
        setup.GetPercentAggressiveness(_currentStepCount, float(_randomSuccessfulValue));
    const float wanted = GetEnemyPosition().x +
                         side * (1 - aggressiveness / 100) * setup.GetMovePositionError(_currentStepCount);

    const MovingState direction = ChooseDirection(wanted, landing);
    const float distance = CheckMoveEnemyToLevelBorder(std::abs(wanted - landing), direction);
    _isAdjustment = true;
    BeginSafeDrive(direction == MovingState::MoveRight,
                   std::min(GetTimeBudget(), ChooseDriveSeconds(distance)));
}

// Everybody waits meanwhile. It only stirs, unless the player is much too far away or near, or has hit it.
float AIStory::ChooseDriveSeconds(float distance) const {
    const TankEngine& engine = GetTank().GetEngine();
    if (engine.isEngineFrozen)
        return ShortestDrive;
    if (distance > Patience)
        return std::min(distance / engine.defaultSpeed, LongestDrive);
    return _isWasDamaged ? DodgeSeconds : ShortestDrive;
}

// It takes the shorter way out of what hurts, and does not drive into it.
void AIStory::BeginSafeDrive(bool isRight, float seconds) {
    const Tank& tank = GetTank();
    const auto getWay = [&](bool toTheRight) {
        return EffectsOnTerrainManager::Instance().GetWayToEdge(tank, toTheRight);
    };
    if (tank.IsOnDamagedTerrainEffect) {
        isRight = getWay(true) < getWay(false);
    } else if (getWay(isRight) < seconds * tank.GetEngine().defaultSpeed + SafeDistance) {
        isRight = !isRight;
        seconds = ShortestDrive;
    }
    BeginDrive(isRight ? MovingState::MoveRight : MovingState::MoveLeft, seconds);
}

// Where a shot with the power of a duel would come down.
float AIStory::CalculatePerfectShootPosition() {
    Tank& tank = GetTank();
    IsEnemyLeft = GetEnemyPosition().x < tank.GetWeaponSpawnPoint().x;
    GetLevel().AIShoot(tank, GetCurrentWeapon()->GetMaxVelocity() * WeaponGeneral::SCALE * DuelPower,
                       IsEnemyLeft ? 135 : 45);
    ShowTrajectory();
    return tank.GetTrajectoryDrawer().GetShootPositionChecker().GetShootPositionWorld().x;
}

void AIStory::ShowTrajectory() {
    const Tank& tank = GetTank();
    TrajectoryDrawer& drawer = GetTank().GetTrajectoryDrawer();
    drawer.UpdateTrajectory(ToRadians(tank.GetBarrelAngle()),
                            GetCurrentWeapon()->GetMaxVelocity() * WeaponGeneral::SCALE,
                            tank.GetWeaponDragRatio());
    drawer.GetShootPositionChecker().UpdatePhantomDots();
    drawer.GetShootPositionChecker().GetPositionTerrain();
}

// The shot moves with the tank: it drives towards the player if it falls short, and away if it goes too far.
// To weigh more than that would not be seen.
MovingState AIStory::ChooseDirection(float wantedX, float landingX) const {
    return landingX < wantedX ? MovingState::MoveRight : MovingState::MoveLeft;
}

float AIStory::CheckMoveEnemyToLevelBorder(float distance, MovingState direction) const {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const float x = GetTank().GetTransform().GetPosition().x;
    const float room = direction == MovingState::MoveRight ? ground.rightBorder - x : x - ground.leftBorder;
    return std::min(distance, std::abs(room));
}

Task<> AIStory::TargetingStoryMove() {
    const float error = GetSetup().GetErrorPositionAttack(_currentStepCount, float(_randomSuccessfulValue));
    const float angle = CalculateAngleShoot();
    Vec3 target = GetEnemyPosition();
    target.x += GetLevel().GetRandom().Next(2) == 0 ? -error : error;
    GetLevel().AIShoot(GetTank(), CalculateSpeedShoot(target, angle), angle);
    ShowTrajectory();
    co_await Seconds(AimSeconds);
    if (_isActive)
        GetTank().SetReadyForShot(true);
}

float AIStory::CalculateAngleShoot() {
    IsEnemyLeft = GetEnemyPosition().x < GetTank().GetWeaponSpawnPoint().x;
    if (GetCurrentWeapon()->GetWeaponFlyType() == WeaponFlyType::Direct)
        return AIAim(GetLevel(), GetTank(), *this).ShootingDirectAngle(GetEnemyPosition());
    return IsEnemyLeft ? 135 : 45;
}

float AIStory::CalculateSpeedShoot(const Vec3& target, float angle) const {
    if (GetCurrentWeapon()->GetWeaponFlyType() == WeaponFlyType::Direct)
        return GetLevel().RandomFloat(200, 300);
    return AIAim::GetSpeed(GetTank().GetWeaponSpawnPoint(), target, angle);
}

}
