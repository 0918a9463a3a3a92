#include "battle/camera/CameraDirector.h"

#include "battle/camera/CameraController.h"
#include "battle/camera/CameraFrame.h"
#include "battle/camera/CameraTweenPosition.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <optional>

namespace GameFlow {

COMPONENT(CameraDirector)

namespace {

constexpr float ArcHeight = 0.25;  // A shot at 45 degrees rises by that share of its way.

// Whoever is in the air is awaited on the ground below.
Vec2 GetLanding(const Tank& tank) {
    const Vec2 place = tank.GetCenterPoint().GetFlat();
    const Vec2 ground = TerrainManager::Instance().GetTerrainPositionForCurrentXPosition(place.x);
    return {place.x, std::min(place.y, ground.y)};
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

void CameraDirector::UpdateCamera(const std::vector<Ref<WeaponGeneral>>& weapons, const Tank* currentTank) {
    if (GetCamera().IsSwipe())
        return;
    switch (GetCamera().GetCameraState()) {
        case CameraState::FollowWeaponsFromMe:
        case CameraState::FollowWeapons:
            return FollowShot(weapons, currentTank);
        case CameraState::FollowTank:
        case CameraState::FollowMoveByTank:
            return FollowTanks(currentTank);
        default:
            return;
    }
}

// Whoever is to move comes first. Nobody aims at what cannot be seen, so a scale that the player has chosen
// only counts as long as there is room for all. Two friends see the ground equally large.
void CameraDirector::FollowTanks(const Tank* currentTank) {
    if (!currentTank)
        return;
    const Vec2 own = currentTank->GetCenterPoint().GetFlat();
    CameraFrame frame(own, tankReach);
    const Level& level = *LevelManager::Instance().GetLevel();
    for (const Ref<Tank>& tank : level.tanks)
        if (tank && tank->IsAlive()) {
            const Vec2 lag = {tank->GetEngine().GetSpeed() * glideSeconds, 0};
            const Vec2 place = tank->GetCenterPoint().GetFlat() + lag;
            frame.Add(place, tankReach);
            frame.Add(place + Vec2{0, signHeight}, tankReach);
            const Vec2 arc = {0, std::abs(place.x - own.x) * ArcHeight};
            frame.Add(own + arc, tankReach);
            if (level.IsHotSeat())
                frame.Add(place + arc, tankReach);
        }
    Approach(frame, covered, GetCamera().GetLevelSettings().minUserZoomScale);
}

// The picture closes in while a shot comes down on somebody. Then it stays with whoever was thrown, or
// arrives where the shot has ended. Whoever has fired is seen too, as long as nothing gets smaller for it.
void CameraDirector::FollowShot(const std::vector<Ref<WeaponGeneral>>& weapons, const Tank* owner) {
    std::optional<CameraFrame> frame;
    const auto add = [&](Vec2 middle, float reach) {
        if (frame)
            frame->Add(middle, reach);
        else
            frame.emplace(middle, reach);
    };
    for (const Ref<WeaponGeneral>& weapon : weapons)
        if (weapon && !weapon->mustNotCameraFollow && weapon->tankOwner.Get() == owner) {
            const float rise = std::max(weapon->GetVelocityVector().y, 0.0f);
            add(weapon->GetPosition().GetFlat() + Vec2{0, rise * glideSeconds}, shotReach);
            frame->StepBack(weapon->cameraFlyScale);
        }
    if (frame)
        _lastShot = frame;
    else if (!_damagedTank)
        frame = _lastShot;
    const auto addTank = [&](const Tank& tank) {
        add(tank.GetCenterPoint().GetFlat(), tankReach);
        add(GetLanding(tank), tankReach);
    };
    if (frame) {
        for (const Ref<Tank>& tank : LevelManager::Instance().GetLevel()->GetEnemyTeam())
            if (tank && tank->IsAlive())
                addTank(*tank);
    } else if (_damagedTank)
        addTank(*_damagedTank);
    else
        return;
    if (owner && owner->IsAlive()) {
        CameraFrame both = *frame;
        both.Add(owner->GetCenterPoint().GetFlat(), tankReach);
        const float farthest = std::numeric_limits<float>::max();
        if (GetView(both, coveredInFlight, farthest).scale <=
            GetView(*frame, coveredInFlight, scaleMaxWeaponFollow).scale)
            frame = both;
    }
    Approach(*frame, coveredInFlight, scaleMaxWeaponFollow);
}

CameraFrame::View CameraDirector::GetView(const CameraFrame& frame, const Edges& covered,
                                          float farthest) const {
    const CameraController& camera = GetCamera();
    const Vec2 sight = camera.GetVisibleSize() * (1 / camera.GetScale());
    return frame.GetView(sight, covered, camera.GetPlayerScale(), farthest);
}

// Like a spring that never swings past its rest. Place and scale arrive together, so that whatever is seen
// before and afterwards is seen all the way.
void CameraDirector::Approach(const CameraFrame& frame, const Edges& covered, float farthest) {
    CameraController& camera = GetCamera();
    if (camera.GetTweenPosition().IsRun())
        return;
    if (camera.GetPosition() != _position) {
        _speed = {};
        _scaleSpeed = 0;
    }
    const auto [position, scale] = GetView(frame, covered, farthest);
    const float stiffness = 2 / glideSeconds;
    const float left = std::exp(-stiffness * Time::Delta());
    const auto glide = [&](auto from, auto to, auto& speed) {
        const auto way = from - to;
        const auto step = (speed + way * stiffness) * Time::Delta();
        speed = (speed - step * stiffness) * left;
        return to + (way + step) * left;
    };
    camera.SetScale(glide(camera.GetScale(), scale, _scaleSpeed));
    camera.SetPosition(glide(camera.GetPosition(), position, _speed));
    _position = camera.GetPosition();
}

void CameraDirector::ViewTanks(float seconds) {
    std::vector<const Tank*> seen;
    for (const Ref<Tank>& tank : LevelManager::Instance().GetLevel()->tanks)
        if (tank)
            seen.push_back(tank.Get());
    std::ranges::stable_partition(seen, &Tank::IsAlive);
    if (seen.empty() || !seen.front()->IsAlive())
        return;
    CameraFrame frame(GetLanding(*seen.front()), tankReach);
    for (const Tank* tank : seen)
        frame.Add(GetLanding(*tank), tankReach);
    Glide(frame, seconds);
}

void CameraDirector::Glide(const CameraFrame& frame, float seconds) {
    const auto [position, scale] = GetView(frame, coveredInFlight, scaleMaxWeaponFollow);
    GetCamera().ChangeCameraTweenPositionIgnoreRules({.Duration = seconds, .Position = Vec3::From(position)});
    GetCamera().ChangeCameraTweenScaleIgnoreRules({.Duration = seconds, .NewScale = scale});
}

float CameraDirector::GetClearHeight() const {
    const CameraController& camera = GetCamera();
    return camera.GetPosition().y + CameraFrame::GetFree(camera.GetVisibleSize(), covered).GetEndY();
}

void CameraDirector::LookAt(const Tank& tank) {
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
            return camera.ChangeCameraStateIgnorePriority(CameraState::FollowTank);
        case LevelState::FirstTeamShoot:
        case LevelState::SecondTeamShoot: {
            const bool isMine = level->GetCurrentTeam() == &level->GetPlayerTeam();
            camera.startShootScale = camera.GetScale();
            _lastShot = {};
            return camera.ChangeCameraStateIgnorePriority(isMine ? CameraState::FollowWeaponsFromMe
                                                                 : CameraState::FollowWeapons);
        }
        case LevelState::BonusTime:
            _damagedTank = {};
            return;
        default:
            return;
    }
}

// In a cup many fall. Everybody waits for the next ones once a side is empty, and sees meanwhile why.
void CameraDirector::Level_OnTankDeathEvent(Tank& tank) {
    const Level* level = LevelManager::Instance().GetLevel();
    if (!level)
        return;
    if (level->levelType != LevelType::LevelTournament)
        return LookAt(tank);
    if (tank.IsRightTank ? level->IsSecondTeamAlive() : level->IsFirstTeamAlive())
        return;
    _damagedTank = tank;
    CameraFrame frame(tank.GetCenterPoint().GetFlat(), tankReach);
    frame.Add(GetLanding(tank), tankReach);
    Glide(frame, 1);
}

void CameraDirector::Level_OnTankIsFlyAfterExplode(Tank& tank) {
    const Level* level = LevelManager::Instance().GetLevel();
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
