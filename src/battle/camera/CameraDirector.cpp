#include "battle/camera/CameraDirector.h"

#include "battle/camera/CameraController.h"
#include "battle/camera/CameraTweenPosition.h"
#include "battle/camera/CameraTweenScale.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(CameraDirector)

namespace {

constexpr float SMOOTH_DAMP_TIME_WEAPONS = 0.02f;
constexpr float SMOOTH_DAMP_MAX_SPEED = 23000;
constexpr float SMOOTH_FACTOR_FOLLOW_TANK = 2.5f;  // The player's own tank is followed more calmly,
constexpr float SideShare = 0.05f;  // and when it looks to the other side the camera takes its time.

Level* GetLevel() {
    return LevelManager::Instance().GetLevel();
}

}

CameraController& CameraDirector::GetCamera() const {
    return CameraController::Instance();
}

void CameraDirector::OnEnable() {
    Level::OnLevelStateChanged.Add(this, &CameraDirector::Level_OnLevelStateChanged);
    Level::OnTankDeathEvent.Add(this, &CameraDirector::Level_OnTankDeathEvent);
    Level::OnTankIsFlyAfterExplode.Add(this, &CameraDirector::Level_OnTankIsFlyAfterExplode);
    GameManager::OnGameStateChanged.Add(this, &CameraDirector::GameManager_OnGameStateChanged);
}

void CameraDirector::OnDisable() {
    Level::OnLevelStateChanged.Remove(this, &CameraDirector::Level_OnLevelStateChanged);
    Level::OnTankDeathEvent.Remove(this, &CameraDirector::Level_OnTankDeathEvent);
    Level::OnTankIsFlyAfterExplode.Remove(this, &CameraDirector::Level_OnTankIsFlyAfterExplode);
    GameManager::OnGameStateChanged.Remove(this, &CameraDirector::GameManager_OnGameStateChanged);
}

void CameraDirector::UpdateCamera(const Team& currentTeam, const std::vector<Ref<WeaponGeneral>>& weapons,
                                  Tank* currentTank) {
    if (GetCamera().IsSwipe())
        return;
    switch (GetCamera().GetCameraState()) {
        case CameraState::FollowWeaponsFromMe:
        case CameraState::FollowWeapons:
            return FollowShot(weapons, currentTank);
        case CameraState::FollowTank:
        case CameraState::FollowMoveByTank:
            return FollowTanks(currentTeam, currentTank);
        default:
            return;
    }
}

// A player who has chosen another scale looks at something else than the tank.
void CameraDirector::FollowTanks(const Team& team, const Tank* currentTank) {
    CameraController& camera = GetCamera();
    const Level* level = GetLevel();
    if (!level || level->levelType == LevelType::LevelTutorial)
        return;
    const LevelCameraSettings& settings = camera.GetLevelSettings();
    const bool isPlayers =
        LevelManager::Instance().Is1x1State() || (currentTank && currentTank == level->GetPlayerTank());
    if (isPlayers) {
        if (!currentTank || camera.GetPlayerScale() != settings.startScale)
            return;
        _side += (CameraController::GetSide(*currentTank) - _side) * SideShare;
        return Approach(camera.GetPlaceFor(*currentTank, _side), Time::Delta() / SMOOTH_FACTOR_FOLLOW_TANK);
    }
    if (camera.GetTweenScale().endScale != settings.minScale)
        camera.ChangeCameraTweenScaleIgnoreRules({.Duration = 2, .NewScale = settings.minScale});
    Vec2 sum;
    int count = 0;
    for (const Ref<Tank>& tank : team)
        if (tank && tank->IsAlive()) {
            sum += camera.GetPlaceFor(*tank, 0);
            ++count;
        }
    if (count > 0)
        Approach(sum * (1.0f / count), Time::Delta());
}

// It flies to the shot first, so that the picture does not jump, and then stays with it.
void CameraDirector::FollowShot(const std::vector<Ref<WeaponGeneral>>& weapons, const Tank* owner) {
    CameraController& camera = GetCamera();
    Vec2 sum;
    int count = 0;
    for (const Ref<WeaponGeneral>& weapon : weapons)
        if (weapon && !weapon->mustNotCameraFollow && weapon->tankOwner.Get() == owner) {
            sum += weapon->GetTransform().GetWorldPosition().GetFlat();
            ++count;
        }
    if (count == 0)
        return;
    const Vec2 target = sum * (1.0f / count);
    if (_hasReachedShot)
        return Approach(target, Time::Delta());
    const Vec2 end = camera.GetNearestAllowed(target);
    if (camera.GetTweenPosition().IsRun()) {
        camera.GetTweenPosition().endPosition = end;
        return;
    }
    camera.ChangeCameraTweenPositionIgnoreRules({.Duration = shootTweenDuration,
                                                 .Position = Vec3::From(end),
                                                 .CameraTweenPositionType = CameraTweenType::StartWeaponFly},
                                                {this, [this](ITweener&) { _hasReachedShot = true; }});
    camera.ChangeCameraTweenScaleIgnoreRules({.Duration = 1, .NewScale = scaleMaxWeaponFollow});
}

// Like a spring that never swings past its rest, and that begins anew in each step.
void CameraDirector::Approach(Vec2 target, float seconds) {
    const Vec2 position = GetCamera().GetPosition();
    Vec2 way = target - position;
    const float longest = SMOOTH_DAMP_MAX_SPEED * SMOOTH_DAMP_TIME_WEAPONS;
    if (const float length = way.GetLength(); length > longest)
        way = way * (longest / length);
    const float x = 2 * seconds / SMOOTH_DAMP_TIME_WEAPONS;
    const float left = (1 + x) / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
    GetCamera().SetPosition(position + way * (1 - left));
}

void CameraDirector::LookAt(const Tank& tank) {
    GetCamera().ChangeCameraTweenPositionIgnoreRules(
        {.Duration = 1, .Position = tank.GetTransform().GetWorldPosition()});
}

void CameraDirector::Level_OnLevelStateChanged(LevelState state, LevelState) {
    CameraController& camera = GetCamera();
    const Level* level = GetLevel();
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
            return FlyToTeam();
        case LevelState::FirstTeamShoot:
        case LevelState::SecondTeamShoot: {
            _hasReachedShot = false;
            const bool isMine = level->GetCurrentTeam() == &level->GetPlayerTeam();
            return camera.ChangeCameraStateIgnorePriority(isMine ? CameraState::FollowWeaponsFromMe
                                                                 : CameraState::FollowWeapons);
        }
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

// In the first round the player sees the whole field, and later what is chosen for the side whose turn it is.
void CameraDirector::FlyToTeam() {
    CameraController& camera = GetCamera();
    const Level& level = *GetLevel();
    const Tank* player = level.GetPlayerTank();
    const bool isPlayers = level.GetCurrentTeam() == &level.GetPlayerTeam() && player && player->IsAlive();
    const bool seesAll =
        isPlayers && (level.GetRoundNumber() < 2 || level.levelType == LevelType::LevelTutorial);
    if (const Tank* tank = level.GetCurrentTank())
        _side = CameraController::GetSide(*tank);
    camera.ChangeCameraStateIgnorePriority(CameraState::FollowTank);
    camera.SetPositionTank(
        {.Duration = camera.tweenOnFlyToCurrentTeamTargeting,
         .NewScale = seesAll ? camera.GetLevelSettings().minScale : camera.GetPlayerScale(),
         .MustChangeStateAfter = true,
         .Tanks = seesAll ? level.tanks : *level.GetCurrentTeam()});
}

void CameraDirector::Level_OnTankDeathEvent(Tank& tank) {
    const Level* level = GetLevel();
    if (level && level->levelType != LevelType::LevelTournament)
        LookAt(tank);
}

void CameraDirector::Level_OnTankIsFlyAfterExplode(Tank& tank) {
    const Level* level = GetLevel();
    if (!level || level->IsTargeting())
        return;
    const bool isWatched =
        LevelManager::Instance().Is1x1State() || level->GetCurrentTeam() == &level->GetPlayerTeam();
    if (isWatched && (!_damagedTank || &tank == level->GetPlayerTank()))
        _damagedTank = tank;
}

void CameraDirector::GameManager_OnGameStateChanged(GameState, GameState state) {
    if (state == GameState::Menu || state == GameState::Result)
        GetCamera().Lock();
    else if (state == GameState::Game || state == GameState::Versus)
        GetCamera().Unlock();
}

}
