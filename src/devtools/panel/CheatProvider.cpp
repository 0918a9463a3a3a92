/*
 * Builds the list of cheats that developers can run. CreateCheatMethods pairs each name with a
 * function without parameters, and the helpers above it do the larger jobs. They fetch the
 * managers only when a cheat runs, so building the list touches none of them. The cheats for a
 * match search for the level or the tanks anew on each run, and do nothing if they find none.
 */
#include "devtools/panel/CheatProvider.h"

#include "ads/CustomAdvertisingManager.h"
#include "battle/achievements/AchivementsManager.h"
#include "battle/BonusManager.h"
#include "battle/bots/AI.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "engine/core/Log.h"
#include "engine/core/Loop.h"
#include "engine/core/Random.h"
#include "engine/device/Device.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/DateTime.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/TankType.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/views/UIManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ChestsType.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/TankStoreItem.h"
#include "services/analytics/AnalyticsManager.h"
#include "services/platform/ISocialNetwork.h"
#include "ui/menu/gifts/DailyRewardWindow.h"
#include "ui/menu/messages/UniversalPopup.h"
#include "ui/tutorial/firstmatch/LevelTutorial.h"

namespace GameFlow {

namespace {

// Shared by the cheats for rewarded videos and interstitials.
constexpr const char* Placement = "cheat_test";

// A negative amount takes coins away, which the spending cheat relies on.
void AddCoins(int amount) {
    ProgressManager::Instance().AddCoins(amount, "cheats", AnalyticsManager::GetScreenName());
}

// Takes negative amounts too, like AddCoins.
void AddGems(int amount) {
    ProgressManager::Instance().AddGems(amount, "cheats", AnalyticsManager::GetScreenName());
}

// Adds to the chests that the player has, while RemoveAllFreeChest sets the number itself.
void GiveChest(int amount, ChestsType type) {
    ProgressManager::Instance().AddChestsCountByType(type, amount, "cheat_chest", "", "");
}

// The pointers lead to the templates in ContentManager, not to copies, so they must not outlive
// its list.
std::vector<const GUITank*> GetBoughtTanks() {
    std::vector<const GUITank*> tanks;
    for (const Template<GUITank>& tank : ContentManager::Instance().allTanks)
        if (tank->IsBought())
            tanks.push_back(&*tank);
    return tanks;
}

// Gives cards only for tanks that the player owns. The setter takes a total, so the present number
// is added first: 5 cards and an amount of 10 are stored as 15. Each of these tanks is also marked
// with an upgrade notification.
void GiveCards(int amount) {
    ProgressManager& progress = ProgressManager::Instance();
    for (const GUITank* tank : GetBoughtTanks()) {
        progress.SetTankCardsCount(tank->type, progress.GetTankCardsCount(tank->type) + amount, "gift", "",
                                   "");
        progress.SetTankUpgradeNotification(true, tank->type);
    }
}

// Walks through the weapons rather than the tanks, and finds the owner of each one. The
// notification belongs to the tank, so it is set again for every weapon of the same tank, which
// changes nothing.
void GiveCardsWeapons(int amount) {
    ProgressManager& progress = ProgressManager::Instance();
    const ContentManager& content = ContentManager::Instance();
    for (const GUIWeapon& weapon : content.allWeapons) {
        const TankType owner = content.GetTankTypeByWeaponType(weapon.type);
        const GUITank* tank = content.GetTankByType(owner);
        // Skips weapons that no known tank owns as well as those of tanks that aren't bought.
        if (!tank || !tank->IsBought())
            continue;
        progress.SetWeaponCardsCount(weapon.type, progress.GetWeaponCardsCount(weapon.type) + amount, "gift",
                                     "", "");
        progress.SetTankUpgradeNotification(true, owner);
    }
}

// A tank without a store item has nothing to mark as bought and is left as it is.
void UnlockTank(const GUITank& tank) {
    if (const TankStoreItem* item = tank.GetTankStoreItem())
        item->SetBought(true);
}

void UnlockTanks() {
    for (const Template<GUITank>& tank : ContentManager::Instance().allTanks) {
        Log::Error(std::string(NameOf(tank->type)));
        UnlockTank(*tank);
    }
}

// Searches the whole scene and keeps the living tanks of one side. The pointers are meant for
// immediate use, because a tank can be destroyed later in the match.
std::vector<Tank*> GetTanks(bool isPlayer) {
    std::vector<Tank*> tanks = Loop::Get().GetScene().GetRoot().FindAllInChildren<Tank>();
    std::erase_if(tanks,
                  [=](const Tank* tank) { return tank->IsPlayerTank() != isPlayer || !tank->IsAlive(); });
    return tanks;
}

std::vector<Tank*> GetEnemyTanks() {
    return GetTanks(false);
}

// Returns null if no living player tank is in the scene, as in the menus, so callers have to
// check.
Tank* GetPlayerTank() {
    const std::vector<Tank*> tanks = GetTanks(true);
    return tanks.empty() ? nullptr : tanks.front();
}

// Works only while the current level is the tutorial. The cast gives null for other levels and
// also when there is no level.
void SkipTutorial() {
    auto* const tutorial = dynamic_cast<LevelTutorial*>(LevelManager::Instance().GetLevel());
    if (!tutorial)
        return;
    // The tutorial is moved on and its battle recorded as won before the state changes to Menu,
    // while the level is still the current one.
    tutorial->SetCurrentTutorialState(TutorialState::_13_SecondTutorialTargetingAgain);
    ProgressManager::Instance().BattleFinish(LevelType::LevelTutorial, true);
    GUIManager::InputEnable(*tutorial);
    GameManager::Instance().SetCurrentGameState(GameState::Menu);
    // Comes last, so the number of battles is 2 whatever the steps before have stored.
    ProgressManager::Instance().SetBattleCount(2);
}

// Doesn't declare a result. It only takes all health from each living enemy and leaves the rest to
// the match.
void Win() {
    for (Tank* tank : GetEnemyTanks())
        tank->ChangeForciblyHealthPoints(0);
}

// The counterpart of Win, for the first living player tank that is found.
void Lose() {
    if (Tank* tank = GetPlayerTank())
        tank->ChangeForciblyHealthPoints(0);
}

// The weapons come from the regular set of the tank that is in the match, so the result depends on
// its type.
void RestockAmmo() {
    if (Tank* tank = GetPlayerTank())
        tank->SetAvailableWeapons(ContentManager::Instance().GetRegularWeaponForTank(*tank), -1);
}

// The box appears 1000 units above the tank and up to 1000 units to either side of it. A tank at x
// = 300 gets it between -700 and 1300.
void SpawnDrop() {
    if (const Tank* tank = GetPlayerTank())
        BonusManager::Instance().CreateTutorialBonusBox(tank->GetTransform().GetWorldPosition() +
                                                        Vec3{float(Random::Range(-1000, 1000)), 1000, 0});
}

// Sets both flags on the enemies that are alive now. Tanks without an AI are skipped, and tanks
// that join later keep theirs active.
void DisableAI() {
    for (const Tank* tank : GetEnemyTanks())
        if (AI* ai = tank->GetAI())
            ai->IsMustMiss = ai->AiDisabled = true;
}

void SetBattleCount(int count) {
    ProgressManager::Instance().SetBattleCount(count);
}

// Stores the present time as the last date of this tournament, and the given tanks as those used
// in it. No match is played and no prize is given here.
void CompleteTournament(int number, const std::vector<TankType>& tanks) {
    ProgressManager::Instance().SetLastDateTournament(ProposalManager::DateTimeNowWithOffSet(), number);
    ProgressManager::Instance().SetUsedTank(tanks, number);
}

void ShowUniversalPopup() {
    UniversalPopup& popup = UiManager::Instance().Get<UniversalPopup>();
    // The labels are filled in before the popup becomes visible.
    popup.UpdateLabels(NoPopupType::NoNetwork);
    popup.Show();
}

// Does nothing unless the test data of this player allows the new missions.
void RefreshMissions() {
    if (ProgressManager::Instance().GetInGameAbTestData().isNewMissionsAchievementsAllowed)
        AchivementsManager::Instance().CheckMissionGenerator(true);
}

// Depends on the same switch as RefreshMissions.
void CompleteMissions() {
    if (ProgressManager::Instance().GetInGameAbTestData().isNewMissionsAchievementsAllowed)
        AchivementsManager::Instance().UaBuildCompleteMissions();
}

// Closes the game. Deletes all stored values at the very end, because the game still stores some while it
// closes. The next start is like that of a new player.
void ClearData() {
    Device& device = Device::Get();
    // The handler has to be registered before the game is told to close, or it could miss the
    // event.
    device.OnQuit.Add(&device, [] { CustomPlayerPrefs::DeleteAll(); });
    device.CloseGame();
}

// Writes the answer with Log::Error in both cases, so the entry alone is no sign of a failure. A
// scene without a social network counts as not initialized.
void CheckInitFB() {
    const ISocialNetwork* network = Loop::Get().GetScene().GetContainer().Find<ISocialNetwork>();
    Log::Error(std::string("Is Init FB: ") + (network && network->IsInitialized() ? "True" : "False"));
}

// The name must be that of a known type: front() needs at least one match. If several types match,
// the first is shown.
void ShowView(const char* name) {
    UIManager::Instance().ShowView(*Type::FindAll(name).front(), "");
}

}

// The order of the entries matters. Only the first cheat of a group names its category, and those
// after it inherit it. An entry moved from below "Match" to below "Progress" changes its category,
// and without its first entry a group would join the one above.
std::vector<CheatMethod> CheatProvider::CreateCheatMethods() {
    using enum TankType;
    return {
        {"ShowRewarded", [] { CustomAdvertisingManager::Instance().ShowVideo(Placement); }, "Ads"},
        {"ShowInter", [] { CustomAdvertisingManager::Instance().ShowInterstitial(Placement); }},
        {"ShowRateUsAndroid", [] { ShowView("AndroidRateUsPopup"); }},
        {"ShowRateUsIOS", [] { ShowView("IOSRateUsPopup"); }},

        {"CoinsAppend1000", [] { AddCoins(1000); }, "Currency"},
        {"CoinsSpend10000", [] { AddCoins(-1000); }},
        {"GemsAppend1000", [] { AddGems(1000); }},
        {"GemsSpend1000", [] { AddGems(-1000); }},
        {"ChestFreeX1", [] { GiveChest(1, ChestsType::Free); }},
        {"ChestFreeX10", [] { GiveChest(10, ChestsType::Free); }},
        {"ChestHeroicX1", [] { GiveChest(1, ChestsType::Simple); }},
        {"ChestHeroicX10", [] { GiveChest(10, ChestsType::Simple); }},
        {"ChestEpicX1", [] { GiveChest(1, ChestsType::Gold); }},
        {"ChestEpicX10", [] { GiveChest(10, ChestsType::Gold); }},
        {"ChestLegendaryX1", [] { GiveChest(1, ChestsType::Crystal); }},
        {"ChestLegendaryX10", [] { GiveChest(10, ChestsType::Crystal); }},
        {"RemoveAllFreeChest", [] { ProgressManager::Instance().SetChestsCountByType(ChestsType::Free, 0); }},

        {"SkipTutorial", SkipTutorial, "Match"},
        {"Win", Win},
        {"Lose", Lose},
        {"RestockAmmo", RestockAmmo},
        {"SpawnDrop", SpawnDrop},
        {"DisableAI", DisableAI},

        {"UnlockModes", [] { SetBattleCount(10); }, "Progress"},
        {"UnlockTanks", UnlockTanks},
        {"UnlockHalloweenTank", [] { UnlockTank(*ContentManager::Instance().GetTankByType(Halloween)); }},
        {"GiveAllTankCardsX1", [] { GiveCards(1); }},
        {"GiveAllTankCardsX10", [] { GiveCards(10); }},
        {"GiveAllWeaponCardsX1", [] { GiveCardsWeapons(1); }},
        {"GiveAllWeaponCardsX10", [] { GiveCardsWeapons(10); }},
        {"BattleCount4", [] { SetBattleCount(4); }},
        {"BattleCount5", [] { SetBattleCount(5); }},
        {"BattleCount100", [] { SetBattleCount(100); }},
        {"BattleCount9",
         [] {
             // Sets the level on the map together with the number of battles, unlike the other
             // cheats for the battle count.
             SetBattleCount(10);
             ProgressManager::Instance().MapLevel = 10;
         }},
        {"ShowMembershipRewardPopup", [] { Log::Info("There is no MembershipRewardPopup"); }},
        {"ShowDailyRewardWindow", [] { UiManager::Instance().Get<DailyRewardWindow>().Show(); }},
        {"CompletedFirstTournament",
         [] {
             // The first argument is the number of the tournament, and the list holds the tanks
             // that count as used in it. The two cheats below follow the same pattern with other
             // tanks.
             CompleteTournament(1, {Abrams, Koalitsia});
         }},
        {"CompletedSecondTournament",
         [] {
             CompleteTournament(2, {Dubstep, Flame});
         }},
        {"CompletedThirdTournament",
         [] {
             CompleteTournament(3, {Atomic, T34});
         }},
        {"ShowUniversalPopup", ShowUniversalPopup},
        {"ShowGiftPopup", [] { ShowView("GiftPopup"); }},
        {"ClearData", ClearData},

        {"ShowRateUsPopup", [] {}, "Old Cheats"},
        {"RefreshMissions", RefreshMissions},
        {"CompleteMissions", CompleteMissions},

        {"CheckInitFB", CheckInitFB, "Facebook"},
    };
}

}
