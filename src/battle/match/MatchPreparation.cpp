/*
 * Builds a match before its first turn: the ground, two teams of tanks, and a camera flight over
 * both. FillListTankTypes goes through CreateTeam and CreateTank, which place each tank by a
 * border of the current ground, so the ground has to exist first. The new tanks are added to the
 * lists of the level, which the camera review later reads. ReviewTanks is a coroutine: its camera
 * calls only start a movement, and the waits after them give the movement its time.
 */
#include "battle/match/MatchPreparation.h"

#include "battle/bots/AI.h"
#include "battle/camera/CameraController.h"
#include "battle/Level.h"
#include "battle/MatchRandom.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/TrajectoryDrawer.h"
#include "engine/core/Log.h"
#include "engine/core/Random.h"
#include "foundation/kinds/BackgroundType.h"
#include "foundation/kinds/LevelType.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"
#include "progress/ProgressManager.h"

namespace GameFlow {

namespace {

// The number of first battles in which the tanks start closer together.
constexpr int BattlesNearTheMiddle = 6;

}

void MatchPreparation::CreateTerrain() {
    TerrainManager& manager = TerrainManager::Instance();
    const BackgroundType type = manager.GetCurrentBackgroundType();
    SceneObject* ground = manager.CreateTerrain(type);
    // Null means that there is no ground of this type. The match then uses the first template, so
    // the list of templates must not be empty.
    if (!ground) {
        const std::string name(NameOf(type));
        Log::Error("There is no " + name + "Ground.yaml with \"type: " + name + "\"");
        ground = manager.CreateTerrain(manager.terrainTemplates.front()->type);
    }
    ground->SetParent(_level.GetOwner());
    ground->transform.SetPosition(_level.terrainLocalPosition);
    ground->transform.SetScale({1, 1, 1});
}

void MatchPreparation::FillListTankTypes() {
    // Has to be chosen before the teams are created, because CreateTeam compares it with the index
    // to find the player's tank.
    _level.tankNumbrer = Random::Range(0, int(_level.firstTeamTanksTypeTemplate.size()));
    // A copy, so the level keeps its full list. Both teams draw from it, so an entry isn't used
    // twice.
    std::vector<std::string> names = _level.placeholderTankNicknames;
    CreateTeam(false, int(_level.firstTeamTanksTypeTemplate.size()), names);
    CreateTeam(true, int(_level.secondTeamTanksTypeTemplate.size()), names);
}

void MatchPreparation::CreateTeam(bool isSecondTeam, int size, std::vector<std::string>& names) {
    const LevelManager& session = LevelManager::Instance();
    const TankType type =
        isSecondTeam ? session.currentSessionTankTypeRightPlayer : session.currentSessionTankTypeLeftPlayer;
    const auto& weapons =
        isSecondTeam ? session.currentSessionWeaponRightPlayer : session.currentSessionWeaponLeftPlayer;
    for (int i = 0; i < size; ++i) {
        // With tankNumbrer 1 and three tanks per team, the second left tank is the player's.
        // Against bots, the other five tanks get an AI.
        const bool isPlayer = !isSecondTeam && i == _level.tankNumbrer;
        const std::string name = TakeName(_level, names);
        Tank& tank = CreateTank(*CharacterManager::Instance().TankByType(type),
                                (isSecondTeam ? "driverId2" : "driverId1") + std::to_string(i), isSecondTeam,
                                GetTankPosition(!isSecondTeam), _level.IsAgainstBots() && !isPlayer);
        tank.SetNickname(name);
        _level.SetAvailableWeapons(tank, isSecondTeam, weapons);
        tank.newWeaponTypes = ProgressManager::Instance().GetNewOpenNotPlayedWeapons();
    }
}

// Takes a random name out of the list. Never takes the last name of the list, unless it is the only one.
std::string MatchPreparation::TakeName(LevelTeams& teams, std::vector<std::string>& names) {
    if (names.empty())
        return "player";
    const auto taken = names.begin() + teams.GetRandom().Next(int(names.size()) - 1);
    // Copied before the erase, which invalidates the iterator.
    const std::string name = *taken;
    names.erase(taken);
    return name;
}

Task<> MatchPreparation::UpdateTanksPositionAfterFrame() const {
    co_await EndOfFrame();
    for (const Ref<Tank>& tank : _level.tanks)
        tank->GetEngine().UpdatePosition(true);
}

float MatchPreparation::GetTankPosition(bool isLeftTank) const {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const float border = isLeftTank ? ground.leftTankSpawnBorder : ground.rightTankSpawnBorder;
    // New players start closer to the opponent, but not online, where both devices have to choose the same
    // place.
    const bool isNew = ProgressManager::Instance().GetBattleCount() < BattlesNearTheMiddle &&
                       _level.levelType != LevelType::Multiplayer;
    // For example, a border at -3000 and a factor of 0.5 give -1500.
    return isNew ? border * ground.tankOffestByBorders : border;
}

Tank& MatchPreparation::CreateTank(const Tank& tankTemplate, const std::string& driverId, bool isSecondTeam,
                                   float xSpawnPos, bool shouldAddAi) {
    Team& team = isSecondTeam ? _level.secondTeamTanks : _level.firstTeamTanks;
    Tank& tank = Instantiate(tankTemplate, _level.GetOwner());
    tank.DriverID = driverId;
    tank.IsRightTank = isSecondTeam;
    if (isSecondTeam)
        tank.FlipTank(true);
    // The new tank isn't in the team yet, so the first one stands one interval from the border and
    // the second one two. With an interval of 200 that is 200 and 400, added for the left team and
    // subtracted for the right one.
    const float distance = _level.tankXInterval * float(LevelTeams::AliveInTeamCount(team) + 1);
    tank.GetTransform().SetPosition(
        {xSpawnPos + (isSecondTeam ? -distance : distance), _level.tankYPositon, _level.tankZPositon});
    if (shouldAddAi)
        _level.AddAi(tank);
    tank.InitializeTank();

    // The tank, its barrel, the barrel's target and the trajectory get the same angle, so they
    // agree from the start.
    const float angle = isSecondTeam ? Level::DEFAULT_ANGLE_RIGHT_TEAM : Level::DEFAULT_ANGLE_LEFT_TEAM;
    tank.WeaponAngle = angle;
    tank.SetBarrelAngle(angle);
    tank.SetTargetBarrelAngle(angle);
    tank.SetWeaponDragRatio(Level::DEFAULT_VELOCITY_RATIO);
    tank.GetTrajectoryDrawer().SetAim(angle, Level::DEFAULT_VELOCITY_RATIO, 20);

    // Added late, so that the distance above doesn't count the tank itself, but before
    // OnTankCreate, so that the tank is already in both lists when it is announced.
    team.push_back(tank);
    _level.tanks.push_back(tank);
    Level::OnTankCreate(tank);
    return tank;
}

void MatchPreparation::CreateCamera() const {
    CameraController::Instance().SetStartCameraSettings(
        TerrainManager::Instance().currentTerrain->GetLevelCameraSettings());
}

// Moves the camera: shows the ground from far above, then the right team, then the left one.
Task<> MatchPreparation::ReviewTanks() {
    co_await Seconds(0.1);
    // Starts the movement without waiting for it. If no weapon icons are to be shown, the view of
    // the right team follows at once.
    Rise();
    if (LevelManager::Instance().ShouldViewWeaponIconSequence())
        co_await Seconds(_level.IsHotSeat() ? 3.7 : 3);

    LookAt(_level.secondTeamTanks);
    Level::OnRightTeamShow();
    const bool isPlayerThere = _level.levelType == LevelType::Multiplayer && !_level.IsPlayerStartLeftSide();
    // Stays a second longer at the right team if a player of this device has a tank there: with a
    // slide of 2 seconds it waits 3.
    co_await Seconds(_level.startTankReviewSlideDuration + (_level.IsHotSeat() || isPlayerThere ? 1 : 0));

    LookAt(_level.firstTeamTanks);
    Level::OnLeftTeamShow();
    co_await Seconds(_level.startTankReviewSlideDuration);
}

void MatchPreparation::Rise() const {
    CameraController& camera = CameraController::Instance();
    camera.ChangeCameraStateIgnorePriority(CameraState::TweenPosition);
    camera.SetPositionScale({.Duration = RiseSeconds,
                             .Position = {0, 4000},
                             .NewScale = 10,
                             .CameraTweenPositionType = CameraTweenType::Linear,
                             .MustChangeStateAfter = true});
}

void MatchPreparation::LookAt(const Team& team) const {
    CameraController::Instance().SetPositionTank(
        {.Duration = _level.startTankReviewSlideDuration,
         .NewScale = CameraController::Instance().GetStartCameraScale(),
         .MustChangeStateAfter = true,
         .Tanks = team});
}

}
