/*
 * Turns events of battles and of the player's progress into values of the daily missions, and
 * creates, saves and renews these missions. Each mission has a numbered cell: currentMission holds
 * its object, and CustomPlayerPrefs the cell's type and claim. CheckMissionGenerator loads the
 * cells, and GenerateMissions fills those that can't be loaded or are due for renewal.
 * UpdateMission finds a mission by its type, which is why ChooseMission avoids the types of other
 * cells. IsPlus selects another list of missions and another generator.
 */
#include "battle/achievements/AchivementsManager.h"

#include "battle/AchivementInfo.h"
#include "battle/BonusBox.h"
#include "battle/Level.h"
#include "battle/online/MultiplayerManager.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/kinds/LevelType.h"
#include "gameflow/LevelManager.h"
#include "progress/events/EventBase.h"
#include "progress/events/EventsManager.h"
#include "progress/missions/DailyMissionBase.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"

#include <algorithm>
#include <ranges>

namespace GameFlow {

COMPONENT(AchivementsManager)

namespace {

constexpr int CellCount = 3;
constexpr int BattlesBeforeOnlineMissions = 9;

std::string GetCellKey(int cell) {
    return "daily_mission_cell_" + std::to_string(cell);
}

std::string GetClaimKey(int cell) {
    return "daily_mission_claim_" + std::to_string(cell);
}

Template<DailyMissionBase> FindByType(const std::vector<Template<DailyMissionBase>>& missions,
                                      DailyMissionType type) {
    const auto found = std::ranges::find(missions, type, [](const auto& mission) { return mission->type; });
    return found == missions.end() ? Template<DailyMissionBase>() : *found;
}

bool IsPlayer(const std::string& driverId) {
    const Level* match = LevelManager::Instance().GetLevel();
    const Tank* tank = match ? match->GetPlayerTank() : nullptr;
    return tank && tank->DriverID == driverId;
}

}

void AchivementsManager::OnEnable() {
    using enum DailyMissionType;
    const auto add = [this](DailyMissionType type) {
        return [this, type](auto&&...) { UpdateMission(type, 1, true); };
    };
    // Sets the value to 1 instead of adding, so a second upgrade or purchase leaves it at 1.
    const auto complete = [this](DailyMissionType type) {
        return [this, type](auto&&...) { UpdateMission(type, 1, false); };
    };
    Listen(Level::OnApplyHit, &AchivementsManager::Level_OnApplyHit);
    Listen(Level::OnPlayerFire, add(Fires));
    Listen(
        TankEngine::OnMoveSomeDistance,
        [this](float distance) { UpdateMission(DriveMiles, distance, true); });
    Listen(BonusBox::OnBonusReceived, [this](const std::string& driverId, const auto&, BonusType) {
        if (IsPlayer(driverId))
            UpdateMission(PickUpBoxes, 1, true);
    });
    Listen(ProgressManager::OnMatchWin, [this](int, LevelType type) {
        if (type == LevelType::LevelTournament)
            UpdateMission(WinTournaments, 1, true);
        if (type == LevelType::Multiplayer)
            UpdateMission(WinMultiplayerGame, 1, true);
    });
    Listen(ProgressManager::OnWeaponUpgraded, complete(UpgradeSomething));
    Listen(ProgressManager::OnTankUpgraded, complete(UpgradeSomething));
    Listen(ProgressManager::OnMatchEnded, add(PlayBattles));
    Listen(ProgressManager::OnTankAdded, complete(BuyTanks));
    Listen(ProgressManager::OnCoinsEarned, [this](float amount) { UpdateMission(EarnCoins, amount, true); });
    // If OnEnable runs again, the table is read again, but achievements that exist already are
    // kept.
    if (!achievAsset.empty())
        achievements.InitializeAchievements(achievAsset);
    achievements.Subscribe();
    battleMoments.Subscribe();
    // Creates the daily missions now. OnAfterFrame would create them too late for the first menu.
    CheckMissionGenerator(false);
}

void AchivementsManager::OnAfterFrame() {
    // Finds a renewal that falls due while the game runs.
    CheckMissionGenerator(false);
}

void AchivementsManager::OnDisable() {
    achievements.Unsubscribe();
    battleMoments.Unsubscribe();
}

void AchivementsManager::Level_OnApplyHit(const AchivementInfo& hit) {
    const Tank& tank = *hit.damagedTank;
    // Only hits on other tanks count. A deadly hit is counted first as damage and then as a kill.
    if (tank.IsPlayerTank())
        return;
    UpdateMission(DailyMissionType::DamageTanks, float(hit.damageHealthPoints), true);
    if (hit.type != AchivementType::TankDeath)
        return;
    UpdateMission(DailyMissionType::KillTanks, 1, true);
    // This value is the number of a tank type and not an amount, so it replaces the old value.
    UpdateMission(DailyMissionType::KillTankType, float(tank.tankType), false);
    ProgressManager::Instance().IncTankDestroys(tank.tankType);
}

bool AchivementsManager::IsPlus() {
    return ProgressManager::Instance().GetInGameAbTestData().isNewMissionsAchievementsAllowed;
}

std::vector<Template<DailyMissionBase>> AchivementsManager::GetMissionBases() const {
    // A copy, so the configured lists stay complete. LoadCurrentMissions searches the same result,
    // so a saved online mission is replaced when multiplayer isn't available.
    auto missions = IsPlus() ? missionPlusBases : missionBases;
    if (!MultiplayerManager::IsAvaliable)
        std::erase_if(missions, [](const auto& mission) {
            return mission->type == DailyMissionType::WinMultiplayerGame;
        });
    return missions;
}

DailyMissionBase* AchivementsManager::GetMission(int cell) const {
    const auto found = currentMission.find(cell);
    return found == currentMission.end() ? nullptr : found->second.Get();
}

// New missions are due from two o'clock on the next day, but not between midnight and two o'clock of the
// following night.
bool AchivementsManager::IsRenewalDue() const {
    // GenerateMissions saves two o'clock of the current day as the time. Missions made on Monday
    // at 15:00 are due on Tuesday from 2:00. On Wednesday at 1:00 only one day has passed and the
    // hour is too early, so they wait until 2:00, when the second day is over.
    const auto havePassed = [this](int days) {
        return ProposalManager::GetTimeNeed(days * 86400, LastMissionGenerateDateTime) == 0;
    };
    return havePassed(2) ||
           (havePassed(1) && ProposalManager::DateTimeNowWithOffSet().GetHour() >= RenewalHour);
}

void AchivementsManager::CheckMissionGenerator(bool isForced) {
    if (IsPlus())
        return CheckMissionPlusGenerator(isForced);
    const bool isRenewal = isForced || IsRenewalDue();
    // Once all three cells are filled, later calls end here unless a renewal is due.
    if (!isRenewal && currentMission.size() >= CellCount)
        return;
    // Creates new missions only after all saved ones are loaded, because no two missions may have the same
    // type.
    std::vector<int> emptyCells;
    for (int cell = 0; cell < CellCount; ++cell)
        if (isRenewal || !LoadCurrentMissions(cell))
            emptyCells.push_back(cell);
    if (emptyCells.empty())
        return;
    for (const int cell : emptyCells)
        GenerateMissions(cell);
    IsClaimedChest = false;
    SetDailyMissionPopupShouldView(true);
}

// If a cell is empty, all later cells also get new missions.
void AchivementsManager::CheckMissionPlusGenerator(bool isForced) {
    // Has to be known before the loop, because the first GenerateMissions moves the saved time and
    // would end the renewal for the remaining cells.
    const bool isRenewal = isForced || IsRenewalDue();
    bool isMissing = false;
    bool isFromClaimed = false;
    bool hasNew = false;
    for (int cell = 0; cell < togetherMissionCount; ++cell) {
        if (!GetMission(cell) && !LoadCurrentMissions(cell))
            isMissing = true;
        else {
            isFromClaimed = IsClaimedMission(cell);
            // GenerateMissions below clears the claim of the cell, so a claim is counted once.
            if (isFromClaimed)
                DailyMissionsClaimCount += 1;
        }
        // Without a renewal, a claimed mission is replaced alone, while isMissing stays true for
        // the rest of the loop. If cell 1 is claimed, only cell 1 changes; if it is empty, cells
        // 1, 2 and so on do.
        if (!isRenewal && !isMissing && !isFromClaimed)
            continue;
        GenerateMissions(cell);
        hasNew = true;
    }
    if (hasNew)
        OnMissionNotificationUpdated();
}

DailyMissionBase* AchivementsManager::LoadCurrentMissions(int cell) {
    const std::string type = CustomPlayerPrefs::GetString(GetCellKey(cell));
    const auto original = FindByType(GetMissionBases(), DailyMissionType(StringExtension::ParseInt(type, 0)));
    if (!original)
        return nullptr;
    DailyMissionBase& mission = SetMission(cell, original);
    // If loading fails, the new object stays in currentMission. A caller that gets nullptr
    // therefore has to call GenerateMissions for this cell, which replaces the object.
    return mission.LoadMission(cell) ? &mission : nullptr;
}

// Saves the type of the new mission at once. Otherwise, if the game is closed now, the next start would find
// the old mission again.
void AchivementsManager::GenerateMissions(int cell) {
    DailyMissionBase& mission = SetMission(cell, ChooseMission(cell));
    if (IsPlus())
        mission.GenerateWithAppropriateReward(cell);
    else
        mission.Generate(cell);
    mission.SaveMission();
    CustomPlayerPrefs::SetString(GetCellKey(cell), std::to_string(int(mission.type)));
    // The claim belonged to the old mission. If it stayed, the new one would count as claimed at
    // once.
    SetClaimedMission(false, cell);
    LastMissionGenerateDateTime = ProposalManager::DateTimeNowWithOffSet().GetDate().AddHours(RenewalHour);
    AnalyticsManager::Instance().SendEvent(
        AnalyticsKeys::DAILY_MISSION,
        {{AnalyticsKeys::ParametersKeys::NAME, StringExtension::PascalToSnakeCase(NameOf(mission.type))},
         {"action_type", std::string("get")}},
        AnalyticsProcessors::Appmetrica);
}

// The online mission is left out while the battle count is 9 or less. In a renewal, later cells
// may still hold their old missions, whose types are left out too, but the old type of this cell
// can return. The lists need enough types for one to remain, because SetMission uses the result
// without a check.
Template<DailyMissionBase> AchivementsManager::ChooseMission(int cell) const {
    auto candidates = GetMissionBases();
    std::erase_if(candidates, [&](const Template<DailyMissionBase>& candidate) {
        const DailyMissionType type = candidate->type;
        return !DailyMissionTypeExtension::CanBeCompleted(type) ||
               (type == DailyMissionType::WinMultiplayerGame &&
                ProgressManager::Instance().GetBattleCount() <= BattlesBeforeOnlineMissions) ||
               std::ranges::any_of(currentMission, [&](const auto& other) {
                   return other.first != cell && other.second && other.second->type == type;
               });
    });
    return ArrayExtension::RandomObject(candidates);
}

DailyMissionBase& AchivementsManager::SetMission(int cell, const Template<DailyMissionBase>& original) {
    // The entry is overwritten below, so the old object has to be destroyed here, or it would stay
    // in the scene.
    if (DailyMissionBase* old = GetMission(cell))
        old->GetOwner().Destroy();
    DailyMissionBase& mission = Instantiate(*original, GetOwner());
    currentMission[cell] = mission;
    return mission;
}

void AchivementsManager::UpdateMission(DailyMissionType type, float newValue, bool isAppend) {
    // What the player does while the button is hidden isn't counted later either.
    if (!ProposalManager::Instance().ShouldDailyMissionButtonShow())
        return;
    // Stops at the first match, as ChooseMission keeps the types apart. With a current value of 3,
    // appending 1 gives 4, and replacing gives 1.
    for (const auto& [cell, mission] : currentMission)
        if (mission && mission->type == type)
            return mission->SetValue((isAppend ? mission->GetCurrentValue() : 0) + newValue);
}

bool AchivementsManager::IsAllMissionComplete() const {
    // An empty cell counts as not complete.
    return std::ranges::all_of(
        std::views::iota(0, CellCount),
        [this](int cell) {
            const DailyMissionBase* mission = GetMission(cell);
            return mission && mission->IsMissionComplete();
        });
}

bool AchivementsManager::IsClaimedMission(int cell) const {
    return CustomPlayerPrefs::GetBool(GetClaimKey(cell));
}

void AchivementsManager::SetClaimedMission(bool isClaimed, int cell) {
    CustomPlayerPrefs::SetBool(GetClaimKey(cell), isClaimed);
}

// There is something to collect in two cases: a complete mission isn't claimed yet, or all
// missions are claimed and the chest is waiting. With IsPlus only the first case counts.
bool AchivementsManager::ShouldMissionNotification() const {
    const auto cells = std::views::iota(0, IsPlus() ? togetherMissionCount : CellCount);
    const auto isClaimed = [this](int cell) { return IsClaimedMission(cell); };
    const bool isAnyReady = std::ranges::any_of(cells, [&](int cell) {
        const DailyMissionBase* mission = GetMission(cell);
        return mission && mission->IsMissionComplete() && !isClaimed(cell);
    });
    // In the default event the chest waits until it is claimed; in other events, the completion of
    // the event decides.
    const bool hasChest =
        EventsManager::Instance().IsDefaultEvent() ? !IsClaimedChest : bool(EventBase::IsEventCompleted);
    return isAnyReady || (!IsPlus() && hasChest && std::ranges::all_of(cells, isClaimed));
}

void AchivementsManager::SetDailyMissionPopupShouldView(bool shouldView) {
    _shouldView = shouldView;
    OnMissionNotificationUpdated();
}

// Counts a full day of 86400 seconds from last, without regard to RenewalHour.
double AchivementsManager::GetResetTournamentTimeNeed(const DateTime& last) const {
    return ProposalManager::GetTimeNeed(86400, last);
}

}
