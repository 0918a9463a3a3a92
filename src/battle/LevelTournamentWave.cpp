#include "battle/LevelTournamentWave.h"

#include "ads/placements/CustomAdPlacementType.h"
#include "battle/bots/AI.h"
#include "battle/camera/CameraController.h"
#include "battle/EffectManager.h"
#include "battle/PositiveFeedback.h"
#include "battle/PositiveFeedbackType.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/tanks/TankSkeletonAnimation.h"
#include "foundation/CustomDebug.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/kinds/WeaponType.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"
#include "progress/ChestsType.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/TournamentCell.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(LevelTournamentWave)

using Parameters = AnalyticsKeys::ParametersKeys;

namespace {

// Seconds between the deaths of tanks that the same explosion has killed.
constexpr float DeathInterval = 0.1f;
// Seconds from the death of a tank until the camera moves to the place where the next tanks arrive.
constexpr float GriefSeconds = 5;
constexpr float LookSeconds = 1;      // Seconds in which the camera moves to where the next tanks arrive.
constexpr float GreetingSeconds = 2;  // Seconds between the arrival of tanks and the next turn.
constexpr int MostRevives = 2;        // Each tank of the player can be revived this many times.

}

void LevelTournamentWave::FillListTankTypes() {
    const LevelManager& session = LevelManager::Instance();
    _tournamentInfo = session.CurrentChoosedTournament;
    _playerTankTypes = {session.currentSessionTankTypeLeftPlayer, session.currentSessionTankTypeRightPlayer};
    CreatePlayerTank();
    CreateWave();
}

void LevelTournamentWave::CreatePlayerTank() {
    const int index = _currentPlayerTank++;
    const TankType type = _playerTankTypes[std::size_t(index)];
    _currentTankDeathPopupCount = 0;
    Tank& tank =
        AddTank(type, "driverId1" + std::to_string(index) + std::to_string(_currentPlayerTank), false);
    SetPlayerTank(&tank);
    tank.SetAvailableWeapons(ContentManager::Instance().GetStartWeaponForTank(type), -1);
    Enter(tank, EffectType::TournamentPlayerTankAppear);
    if (GetRoundNumber() > 0) {
        ForceTankUpdatePosition();
        tank.GetWeapon();
    }
    OnPlayerTankCreate();
}

void LevelTournamentWave::CreateWave() {
    CustomPlayerPrefs::SetBool(GAME_IN_PROGRESS, true, true);
    _currentDeathTank = 0;
    ++_currentWave;
    OnGeneralTankHealthChange(1);
    int number = 0;
    for (const TournamentTankInfo& info : GetWave().tankInfos)
        CreateEnemy(info, number++);
    if (GetRoundNumber() > 0)
        ForceTankUpdatePosition();
    _tournamentReports.SendEventStartNewWave();
    OnWaveCreate(_currentWave);
}

void LevelTournamentWave::CreateEnemy(const TournamentTankInfo& info, int number) {
    Tank& tank =
        AddTank(info.tankType, "driverId2" + std::to_string(number) + std::to_string(_currentWave), true);
    tank.GetAI()->SetAISettings(info.aiSettings);
    tank.SetAvailableWeapons(ContentManager::WeaponTypesFromWeaponBarInfos(info.weaponTypes, true), 0);
    tank.damageMultiplier = info.damageMultiplier;
    tank.hpMultiplier *= info.hpMultiplier;
    Enter(tank, EffectType::TournamentTankAppear);
}

Tank& LevelTournamentWave::AddTank(TankType type, const std::string& driverId, bool isEnemy) {
    Tank& tank = CreateTank(*CharacterManager::Instance().TankByType(type), driverId, isEnemy,
                            GetTankPosition(!isEnemy), isEnemy);
    // The table of the damage tells tanks apart only by their names.
    std::vector<std::string> names = placeholderTankNicknames;
    for (const Ref<Tank>& other : tanks)
        std::erase(names, other->GetNickname());
    tank.SetNickname(MatchPreparation::TakeName(*this, names));
    tank.newWeaponTypes = ProgressManager::Instance().GetNewOpenNotPlayedWeapons();
    return tank;
}

// Lets a tank arrive with an effect. At the beginning of the match the ground isn't ready yet: then the tanks
// are put onto it later, all together.
void LevelTournamentWave::Enter(Tank& tank, EffectType arrival) {
    tank.InitializeTank();
    tank.LastHealthPoints = tank.GetHealthPoints();
    tank.GetOwner().GetInChildren<TankSkeletonAnimation>().EnableAnimation(false, AnimationType::TankStop);
    EffectManager::Instance().PlayEffectWith(arrival, tank.GetOwner());
    if (GetRoundNumber() == 0)
        return;
    tank.GetEngine().PutOnGround();
    // Marks a tank that arrives during a shot as ready to fire: projectiles stand still while a living tank
    // of the current team isn't ready.
    tank.SetReadyForShot(IsShooting());
    _overlays.InitHUDWithNicknames();
    _overlays.SetActiveGUIObjects(GetCurrentLevelState());
}

void LevelTournamentWave::ForceTankUpdatePosition() const {
    for (const Ref<Tank>& tank : tanks)
        tank->GetEngine().ForceUpdatePosition();
}

const TournamentWaveInfo& LevelTournamentWave::GetWave() const {
    return _tournamentInfo.tournamentWaveInfo[std::size_t(_currentWave - 1)];
}

// Returns the settings of an enemy. The enemies of the current wave are the last tanks in secondTeamTanks.
const TournamentTankInfo& LevelTournamentWave::GetInfo(const Tank& enemy) const {
    const std::vector<TournamentTankInfo>& infos = GetWave().tankInfos;
    const auto place = std::ranges::find(secondTeamTanks, &enemy, &Ref<Tank>::Get);
    return infos[infos.size() - std::size_t(secondTeamTanks.end() - place)];
}

bool LevelTournamentWave::IsLastPlayerTank(const Tank& tank) const {
    return !tank.IsRightTank && _currentPlayerTank > 1 && !IsFirstTeamAlive();
}

bool LevelTournamentWave::IsLastEnemyTank(const Tank& tank) const {
    return tank.IsRightTank && IsLastWave() && !IsSecondTeamAlive();
}

bool LevelTournamentWave::IsLastWave() const {
    return _currentWave == int(_tournamentInfo.tournamentWaveInfo.size());
}

void LevelTournamentWave::TakeWeapon(const Team& team) {
    for (const Ref<Tank>& tank : team)
        if (tank && tank->IsAlive())
            tank->ChangeWeapon(ChooseWeapon(*tank));
}

// Chooses a random weapon of the tank. Enemies never run out of weapons.
const WeaponGeneral* LevelTournamentWave::ChooseWeapon(Tank& tank) const {
    const AI* bot = tank.GetAI();
    std::vector<WeaponBarInfo> weapons = bot ? bot->AvailableWeapons() : tank.availableWeapons;
    if (weapons.empty() && tank.IsRightTank) {
        CustomDebug::LogWarning("Weapon list is NULL or empty");
        tank.SetAvailableWeapons(
            ContentManager::WeaponTypesFromWeaponBarInfos(GetInfo(tank).weaponTypes, false), -1);
        weapons = tank.availableWeapons;
    }
    const auto common = std::ranges::find(weapons, false, &WeaponBarInfo::isRare);
    const WeaponType type = weapons.empty() ? WeaponType::BigShot
                            : bot && bot->IsMustMiss && common != weapons.end()
                                ? common->type
                                : ArrayExtension::RandomObject(weapons).type;
    const WeaponGeneral* weapon = CharacterManager::Instance().WeaponByType(type);
    if (!weapon)
        CustomDebug::LogWarning("WEAPON IS NULL");
    return weapon;
}

void LevelTournamentWave::Tank_OnHealthChanged(Tank&, bool, float) {
    float health = 0;
    for (const Ref<Tank>& tank : secondTeamTanks)
        if (tank && tank->IsAlive())
            health += float(tank->GetHealthPoints()) / float(tank->GetMaxHealthPoints());
    OnGeneralTankHealthChange(health / float(GetWave().tankInfos.size()));
}

// Offers to revive the player's tank at once, so that the next tank doesn't arrive in the meantime.
void LevelTournamentWave::OnTankDeath(Tank& tank) {
    if (&tank == GetPlayerTank())
        return Level::OnTankDeath(tank);
    Run(After(float(++_currentDeathTank) * DeathInterval, [this, dead = Ref<Tank>(tank)] {
        if (dead)
            Level::OnTankDeath(*dead);
    }));
}

bool LevelTournamentWave::CanOfferRevive(const Tank& tank) const {
    return &tank == GetPlayerTank() && _currentTankDeathPopupCount < MostRevives &&
           GetCurrentLevelState() != LevelState::PreFinish;
}

std::string LevelTournamentWave::GetReviveVideo() const {
    return _currentTankDeathPopupCount == 1 ? CustomAdPlacementType::ReviveTournament : "";
}

void LevelTournamentWave::ShowPostDeathPopup() {
    ++_currentTankDeathPopupCount;
    Level::ShowPostDeathPopup();
}

// Ends the match if it is decided, and otherwise calls the next tanks. A player who loses the last tank has
// lost, even if the last enemy dies in the same shot. With a tank left the player has won, and needs no
// revival.
void LevelTournamentWave::CheckOnLevelEnd(float delay) {
    const bool isLastTank = _currentPlayerTank == int(_playerTankTypes.size());
    if (_reviveOffer.IsOpen() && !isLastTank && IsLastWave() && !IsSecondTeamAlive())
        return _reviveOffer.Withdraw();  // Calls this function again.
    if (_reviveOffer.IsOpen() || GetCurrentLevelState() == LevelState::PreFinish)
        return;
    if (!IsFirstTeamAlive() && isLastTank)
        return Decide(ResultScreenType::Defeat, delay);
    _overlays.InitHUDWithNicknames();  // The portrait on the screen has to show a tank that is still alive.
    if (!IsFirstTeamAlive() && !_isPlayerTankComing)
        Run(CallPlayerTank());
    if (!IsSecondTeamAlive() && !_isWaveComing)
        EndWave(delay);
}

void LevelTournamentWave::EndWave(float delay) {
    _tournamentReports.SendWaveFinish();
    PositiveFeedback* feedback = GetCurrentPositiveFeedback();
    if (feedback && (_currentWave == 2 || _currentWave == 3))
        feedback->StartAnimationFeedback(_currentWave == 2 ? PositiveFeedbackType::DoubleKill
                                                           : PositiveFeedbackType::TripleKill);
    if (IsLastWave())
        return Decide(ResultScreenType::Win, delay);
    Run(CallWave());
}

Task<> LevelTournamentWave::CallPlayerTank() {
    _isPlayerTankComing = true;
    Run(LookAtArrival(GetTankPosition(true) + tankXInterval * float(firstTeamTanks.size() + 1)));
    co_await Seconds(GriefSeconds + LookSeconds);
    _isPlayerTankComing = false;
    if (IsFirstTeamAlive() || _reviveOffer.IsOpen() || GetCurrentLevelState() == LevelState::PreFinish)
        co_return;
    CreatePlayerTank();
    co_await Seconds(GreetingSeconds);
    GoOn(firstTeamTanks);
}

Task<> LevelTournamentWave::CallWave() {
    _isWaveComing = true;
    const std::vector<TournamentWaveInfo>& waves = _tournamentInfo.tournamentWaveInfo;
    const std::size_t next = std::size_t(_currentWave);
    if (next + 1 < waves.size())
        Run(LookAtArrival(GetTankPosition(false) - tankXInterval * float(waves[next + 1].tankInfos.size())));
    co_await Seconds(GriefSeconds + LookSeconds);
    _isWaveComing = false;
    if (GetCurrentLevelState() == LevelState::PreFinish)
        co_return;
    _tournamentReports.SendTurnOver();
    CreateWave();
    co_await Seconds(GreetingSeconds);
    GoOn(secondTeamTanks);
}

// Shows the place where tanks will arrive. If somebody is aiming, the camera then moves back.
Task<> LevelTournamentWave::LookAtArrival(float x) const {
    co_await Seconds(GriefSeconds);
    if (GetCurrentLevelState() == LevelState::PreFinish)
        co_return;  // The match was decided in the meantime.
    CameraController& camera = CameraController::Instance();
    camera.SetPositionScale({.Duration = LookSeconds,
                             .Position = {x, tankYPositon, tankZPositon},
                             .NewScale = camera.GetPlayerScale(),
                             .InputCameraState = CameraState::Nothing,
                             .ChangeStateDelay = LookSeconds * 1.5f,
                             .MustChangeStateAfter = IsTargeting()});
}

void LevelTournamentWave::ChangeLevelStateOldNew(LevelState previous, LevelState state) {
    Level::ChangeLevelStateOldNew(previous, state);
    if (state == LevelState::Prepare)
        _tournamentReports.SendMatchStart();
}

// Saves the result of the tournament. After a victory, the player gets the chest, and can play the tournament
// and use these tanks again only after a pause.
void LevelTournamentWave::FinishActions() {
    if (resultType == ResultScreenType::Win) {
        const int number = _tournamentInfo.number;
        ProgressManager& progress = ProgressManager::Instance();
        progress.SetLastDateTournament(ProposalManager::DateTimeNowWithOffSet(), number);
        progress.SetUsedTank(_playerTankTypes, number);
        progress.AddChestsCountByType(TournamentCell::GetChestTypeByTournamentNumber(number), 1,
                                      "tournament_reward", "chest", "tournamebt_reward");
    }
    // The player's current tank is now the one that fought last.
    const bool isFirstTank = firstTeamTanks.size() == 1 && IsFirstTeamAlive();
    LevelManager::Instance().SetCurrentTankType(isFirstTank ? _playerTankTypes.front()
                                                            : _playerTankTypes.back());
    // Usually the result window sets resultScreenType, but that window doesn't open after a lost tournament.
    ProposalManager::Instance().resultScreenType = resultType;
    Level::FinishActions();
}

std::string LevelTournamentWave::GetTournamentNumberStr(int number) {
    return number == 2   ? AnalyticsKeys::WAVE_2_CLEAR
           : number == 3 ? AnalyticsKeys::WAVE_3_CLEAR
                         : AnalyticsKeys::WAVE_1_CLEAR;
}

BattleFinish LevelTournamentWave::GetBattleFinish(const std::string& finishReason) const {
    return _tournamentReports.Complete(Level::GetBattleFinish(finishReason));
}

void LevelTournamentWave::SendUseReviveEvent(bool withGems) {
    _tournamentReports.SendRevive(AnalyticsKeys::TOURNAMENT_REVIVE_ACCEPT,
                                  withGems ? Parameters::GEMS : Parameters::VIDEO);
}

void LevelTournamentWave::SendCloseReviveEvent() {
    _tournamentReports.SendRevive(AnalyticsKeys::TOURNAMENT_REVIVE_DECLINE);
}

void LevelTournamentWave::OnEnable() {
    Level::OnEnable();
    Listen(Tank::OnHealthChanged, &LevelTournamentWave::Tank_OnHealthChanged);
}

// Reports the end of the battle. While the game closes, the managers may already be gone. Then the next start
// of the game sends this report.
void LevelTournamentWave::OnDisable() {
    Level::OnDisable();
    if (AnalyticsManager::InstanceIfExist() && ProgressManager::InstanceIfExist())
        _tournamentReports.SendTournamentMatchFinishEvent();
}

}
