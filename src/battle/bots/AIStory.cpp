/*
 * Plays a story bot's turn by aiming twice. FindBonus loads the weapon, aims a trial shot at full
 * power to learn where it would land, and turns the gap to the wanted place into a drive.
 * TargetingStoryMove then aims the real shot from where the tank has stopped. Both look up the
 * level's setup by _currentStepCount, so the count may only go up after the shot.
 */
#include "battle/bots/AIStory.h"

#include "battle/bots/AIAim.h"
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

constexpr float ShortestDrive = 0.1f;  // Seconds.
constexpr float AimSeconds = 1;

}

// As for other bots, but this one aims while its tank is still rolling to a stop.
AI::Agent::Transitions AIStory::GetTransitions() {
    using enum AIState;
    // The entries are tried from top to bottom, so after preparing or braking the bot drives if it
    // can and aims only otherwise.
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

// Loads the weapon of this shot. Then drives as far as a shot at full power would miss the wanted place,
// which is usually farther than the fuel lasts.
void AIStory::FindBonus() {
    if (!GetTank().IsTargetingTank())
        return;
    const LevelSetup& setup = GetSetup();
    Tank& tank = GetTank();
    // Drawn once per shot and used again in TargetingStoryMove, so that driving and aiming follow
    // the same luck.
    _randomSuccessfulValue = LevelSetup::GetRandomSuccessfulValue();
    // Has to come before the trial shot, which takes its speed from the current weapon.
    tank.ChangeWeapon(CharacterManager::Instance().WeaponByType(setup.GetWeaponType(_currentStepCount)),
                      setup.GetWeaponLevel(_currentStepCount));

    const float landing = CalculatePerfectShootPosition();
    IsEnemyLeft = tank.GetBarrelPoint().x > GetEnemyPosition().x;
    const float side = IsEnemyLeft ? -1 : 1;
    const float aggressiveness =
        setup.GetPercentAggressiveness(_currentStepCount, float(_randomSuccessfulValue));
    // At an aggressiveness of 100 this is the enemy's own x, and less moves it beyond the enemy.
    // With the enemy on the left at 1000, 75 percent and an error of 400, it is 1000 - 0.25 * 400
    // = 900.
    const float wanted = GetEnemyPosition().x +
                         side * (1 - aggressiveness / 100) * setup.GetMovePositionError(_currentStepCount);

    const MovingState direction = ChooseDirection(wanted, landing);
    const float distance = CheckMoveEnemyToLevelBorder(std::abs(wanted - landing), direction);
    const TankEngine& engine = tank.GetEngine();
    const float seconds = engine.isEngineFrozen ? 0 : distance / engine.defaultSpeed;
    _isAdjustment = true;
    // A distance of 600 at speed 200 takes 3 seconds, but a budget of 2 cuts that to 2. A frozen
    // engine gives 0, which becomes 0.1 if the budget allows it.
    BeginDrive(direction, std::min(GetTimeBudget(), std::max(seconds, ShortestDrive)));
}

// Aims at full power, and returns the x position at which the shot would land.
float AIStory::CalculatePerfectShootPosition() {
    Tank& tank = GetTank();
    const bool isEnemyLeft = GetEnemyPosition().x < tank.GetWeaponSpawnPoint().x;
    GetLevel().AIShoot(tank, GetCurrentWeapon()->GetMaxVelocity() * WeaponGeneral::SCALE,
                       isEnemyLeft ? 135 : 45);
    ShowTrajectory();
    return tank.GetTrajectoryDrawer().GetShootPositionChecker().GetShootPositionWorld().x;
}

void AIStory::ShowTrajectory() {
    const Tank& tank = GetTank();
    TrajectoryDrawer& drawer = GetTank().GetTrajectoryDrawer();
    // The drawer calculates where the shot would land. Players don't see its line: the match draws only the
    // player's trajectory.
    drawer.GetOwner().SetActive(true);
    drawer.UpdateTrajectory(ToRadians(tank.GetBarrelAngle()),
                            GetCurrentWeapon()->GetMaxVelocity() * WeaponGeneral::SCALE,
                            tank.GetWeaponDragRatio());
    drawer.GetShootPositionChecker().UpdatePhantomDots();
    drawer.GetShootPositionChecker().GetPositionTerrain();
}

// Returns the direction of the drive: usually away from the player if a shot at full power would fly too far,
// and otherwise towards the player.
MovingState AIStory::ChooseDirection(float wantedX, float landingX) const {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const float x = GetTank().GetTransform().GetPosition().x;
    const float reach = GetTimeBudget() * GetTank().GetEngine().defaultSpeed;
    // Compares the farthest points that the bot can reach on either side. From x 500 with a reach
    // of 200 they are 300 and 700; a wanted x of 400 is nearer to 300, so it counts as left.
    const bool isWantedLeft = std::abs(wantedX - std::min(x + reach, ground.rightBorder)) >
                              std::abs(wantedX - std::max(x - reach, ground.leftBorder));
    const bool backsAway = isWantedLeft == IsEnemyLeft && std::abs(landingX - x) > std::abs(wantedX - x);
    // Backing away from an enemy on the left means driving right, and so does approaching one on
    // the right.
    return backsAway == IsEnemyLeft ? MovingState::MoveRight : MovingState::MoveLeft;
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
    // The error goes to either side with equal chance. It doesn't affect a weapon that flies
    // straight, whose angle comes from the enemy's position and whose speed is random.
    target.x += GetLevel().GetRandom().Next(2) == 0 ? -error : error;
    GetLevel().AIShoot(GetTank(), CalculateSpeedShoot(target, angle), angle);
    ShowTrajectory();
    co_await Seconds(AimSeconds);
    // The bot may have become inactive during the wait, so this is checked only now.
    if (_isActive)
        GetTank().SetReadyForShot(true);
}

float AIStory::CalculateAngleShoot() {
    // Set again because the drive may have carried the bot past the enemy.
    IsEnemyLeft = GetEnemyPosition().x < GetTank().GetWeaponSpawnPoint().x;
    if (GetCurrentWeapon()->GetWeaponFlyType() == WeaponFlyType::Direct)
        return AIAim(GetLevel(), GetTank(), *this).ShootingDirectAngle(GetEnemyPosition());
    return IsEnemyLeft ? 135 : 45;
}

float AIStory::CalculateSpeedShoot(const Vec3& target, float angle) const {
    if (GetCurrentWeapon()->GetWeaponFlyType() == WeaponFlyType::Direct)
        return GetLevel().RandomFloat(200, 300);
    // With the angle fixed, the speed alone decides the range. For a target 1000 away at the same
    // height, 45 degrees needs the square root of 1000 times gravity.
    return AIAim::GetSpeed(GetTank().GetWeaponSpawnPoint(), target, angle);
}

}
