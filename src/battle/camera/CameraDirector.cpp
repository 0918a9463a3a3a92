#include "battle/camera/CameraDirector.h"

#include "battle/camera/CameraController.h"
#include "battle/camera/CameraTweenPosition.h"
#include "battle/camera/CameraTweenScale.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/Game.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "legacy/toolkit/GUIOrientationManager.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(CameraDirector)

namespace {

// The camera follows a single tank this many times more slowly than a team or a shot.
constexpr float SMOOTH_FACTOR_FOLLOW_TANK = 2.5f;
constexpr float SMOOTH_DAMP_TIME_WEAPONS = 0.02f;
constexpr float SMOOTH_DAMP_MAX_SPEED = 23000;

const Level& GetLevel() {
    return *LevelManager::Instance().GetLevel();
}

bool IsPlayersTurn() {
    return GetLevel().GetCurrentTeam() == &GetLevel().GetPlayerTeam();
}

}

CameraController& CameraDirector::GetCamera() const {
    return CameraController::Instance();
}

void CameraDirector::OnEnable() {
    Listen(Level::OnLevelStateChanged, &CameraDirector::Level_OnLevelStateChanged);
    Listen(Level::OnTankDeathEvent, &CameraDirector::Level_OnTankDeathEvent);
    Listen(Level::OnTankIsFlyAfterExplode, &CameraDirector::Level_OnTankIsFlyAfterExplode);
    Listen(GameManager::OnGameStateChanged, &CameraDirector::GameManager_OnGameStateChanged);
    if (!Game::Exists())
        return;  // Without a screen, no device is turned, so there is nothing to listen for.
    GUIOrientationManager::Instance();
    Listen(GUIOrientationManager::OnDeviceOrientationChanged,
           &CameraDirector::GUIOrientationManager_OnDeviceOrientationChanged);
}

void CameraDirector::UpdateCamera(const Team& currentTeam, const std::vector<Ref<WeaponGeneral>>& weapons,
                                  const Tank* currentTank) {
    if (GetCamera().IsSwipe())
        return;
    switch (GetCamera().GetCameraState()) {
        case CameraState::FollowWeaponsFromMe:
        case CameraState::FollowWeapons:
            return FollowShot(weapons, currentTank);
        case CameraState::TweenPosition:  // The tank can already drive while the camera flies to it.
        case CameraState::FollowTank:
        case CameraState::FollowMoveByTank:
            return FollowTanks(currentTeam, currentTank);
        default:
            return;
    }
}

// Follows the tanks whose team aims. The player's tank is followed only after the player has zoomed in,
// because otherwise all tanks are visible.
void CameraDirector::FollowTanks(const Team& team, const Tank* currentTank) const {
    if (!currentTank || !GetLevel().IsTargeting() || GetLevel().levelType == LevelType::LevelTutorial)
        return;
    CameraController& camera = GetCamera();
    const LevelCameraSettings& settings = camera.GetLevelSettings();
    if (LevelManager::Instance().Is1x1State() || currentTank == GetLevel().GetPlayerTank()) {
        if (camera.GetPlayerScale() < settings.minScale)
            Approach(camera.GetPlaceFor(*currentTank, camera.GetFinalScale()),
                     Time::Delta() / SMOOTH_FACTOR_FOLLOW_TANK);
        return;
    }
    if (camera.GetTweenScale().endScale != settings.minScale)
        camera.ChangeCameraTweenScaleIgnoreRules({.Duration = 2, .NewScale = settings.minScale});
    if (const std::optional<Vec2> place = camera.GetPlaceFor(team, camera.GetFinalScale()))
        Approach(*place, Time::Delta());
}

// Follows the projectiles of a shot. First the camera flies to them, so that the picture doesn't jump.
void CameraDirector::FollowShot(const std::vector<Ref<WeaponGeneral>>& weapons, const Tank* owner) {
    Vec2 sum;
    int count = 0;
    for (const Ref<WeaponGeneral>& weapon : weapons)
        if (weapon && !weapon->mustNotCameraFollow && weapon->tankOwner.Get() == owner) {
            sum += weapon->GetPosition().GetFlat();
            ++count;
        }
    if (count == 0)
        return;
    const Vec2 target = sum * (1 / float(count));
    if (std::exchange(_isWasStartPositionTween, true))
        return Approach(target, Time::Delta());
    // Position and scale change alike. Otherwise a projectile would leave the picture of a near camera.
    const CameraInfo way = {.Duration = shootTweenDuration,
                            .Position = Vec3::From(target),
                            .NewScale = scaleMaxWeaponFollow,
                            .CameraTweenPositionType = CameraTweenType::StartWeaponFly,
                            .CameraTweenScaleType = CameraTweenType::StartWeaponFly};
    GetCamera().ChangeCameraTweenScaleIgnoreRules(way);
    GetCamera().ChangeCameraTweenPositionIgnoreRules(way);
}

// Moves the camera a part of the way towards a target. Called in each physics step, so the camera gets slower
// near the target. If the camera is flying somewhere, this moves the end of the flight instead.
void CameraDirector::Approach(Vec2 target, float seconds) const {
    constexpr float Longest = SMOOTH_DAMP_MAX_SPEED * SMOOTH_DAMP_TIME_WEAPONS;
    CameraController& camera = GetCamera();
    CameraTweenPosition& flight = camera.GetTweenPosition();
    const Vec2 position = flight.IsRun() ? flight.endPosition : camera.GetPosition();
    const Vec2 way = camera.GetFinalPosition(target) - position;
    const float time = 2 * seconds / SMOOTH_DAMP_TIME_WEAPONS;
    const float share = 1 - (1 + time) * std::exp(-time);
    const Vec2 next = position + way * (share * Longest / std::max(way.GetLength(), Longest));
    if (flight.IsRun())
        flight.endPosition = next;
    else
        camera.SetPosition(next);
}

// Moves the camera to the team whose turn begins. Shows all tanks in the player's first turn, and in each
// turn of the tutorial.
void CameraDirector::FlyToCurrentTeam() const {
    const Level& level = GetLevel();
    const Tank* player = level.GetPlayerTank();
    const bool seesAll = IsPlayersTurn() && player && player->IsAlive() &&
                         (level.GetRoundNumber() < 2 || level.levelType == LevelType::LevelTutorial);
    CameraController& camera = GetCamera();
    camera.SetPositionTank(
        {.Duration = camera.tweenOnFlyToCurrentTeamTargeting,
         .NewScale = seesAll ? camera.GetLevelSettings().minScale : camera.GetPlayerScale(),
         .MustChangeStateAfter = true,
         .Tanks = seesAll ? level.tanks : *level.GetCurrentTeam()});
}

void CameraDirector::LookAt(const Tank& tank) const {
    GetCamera().ChangeCameraTweenPositionIgnoreRules(
        {.Duration = 1, .Position = tank.GetTransform().GetWorldPosition()});
}

void CameraDirector::Level_OnLevelStateChanged(LevelState state, LevelState) {
    CameraController& camera = GetCamera();
    const Level* level = LevelManager::Instance().GetLevel();
    if (!level)
        return;
    camera.SetIsSwipe(false);
    const LevelCameraSettings& settings = camera.GetLevelSettings();
    switch (state) {
        case LevelState::Prepare:
            camera.ChangeCameraStateIgnorePriority(CameraState::None);
            return camera.SetPlayerScales(settings.minScale,
                                          level->IsHotSeat() ? settings.minScale : settings.startScale);
        case LevelState::FirstTeamTargeting:
        case LevelState::SecondTeamTargeting:
            camera.ChangeCameraStateIgnorePriority(CameraState::FollowTank);
            return FlyToCurrentTeam();
        case LevelState::FirstTeamShoot:
        case LevelState::SecondTeamShoot:
            _isWasStartPositionTween = false;
            camera.startShootScale = camera.GetScale();
            return camera.ChangeCameraStateIgnorePriority(IsPlayersTurn() ? CameraState::FollowWeaponsFromMe
                                                                          : CameraState::FollowWeapons);
        case LevelState::EffectDelay:
            if (_damagedTank)
                LookAt(*_damagedTank);
            return;
        case LevelState::BonusTime:
            _damagedTank = {};
            return;
        default:
            return;
    }
}

// Shows a tank that has died. Not in tournaments, in which many tanks die while the match goes on.
void CameraDirector::Level_OnTankDeathEvent(Tank& tank) {
    const Level* level = LevelManager::Instance().GetLevel();
    if (level && level->levelType != LevelType::LevelTournament)
        LookAt(tank);
}

void CameraDirector::Level_OnTankIsFlyAfterExplode(Tank& tank) {
    const Level* level = LevelManager::Instance().GetLevel();
    if (!level || !level->IsShooting())
        return;
    const bool isWatched = LevelManager::Instance().Is1x1State() || IsPlayersTurn();
    if (isWatched && (!_damagedTank || &tank == level->GetPlayerTank()))
        _damagedTank = tank;
}

void CameraDirector::GameManager_OnGameStateChanged(GameState, GameState state) {
    if (state == GameState::Menu || state == GameState::Result)
        GetCamera().Lock();
    else if (state == GameState::Game || state == GameState::Versus)
        GetCamera().Unlock();
}

// Applies the camera's bounds again, because a turned screen shows another part of the world.
void CameraDirector::GUIOrientationManager_OnDeviceOrientationChanged(GUILayouterRotationType) {
    GetCamera().SetPosition(GetCamera().GetPosition());
}

}
