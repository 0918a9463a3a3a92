/*
 * Holds the player's progress in saved values, and reports changes to subscribers and to
 * analytics. Game events drive the session: creating the manager or loading the game starts the
 * measurement, while pausing or unloading stores the minutes. Finished matches enter through
 * BattleFinish, which updates the counts, the story level and its chest before it announces the
 * result. Whether a mode is unlocked is calculated on request from battles or opened tanks and the
 * limits in the test data, so new limits take effect without changing saved progress.
 */
#include "progress/ProgressManager.h"

#include "foundation/extensions/StringExtension.h"
#include "foundation/GameEvents.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/LocalizationManager.h"
#include "foundation/Scheduler.h"
#include "progress/ChestInfo.h"
#include "progress/ContentManager.h"
#include "progress/events/EventBase.h"
#include "progress/events/EventsManager.h"
#include "progress/GarageChangesHandler.h"
#include "progress/GlobalMapConfigurations.h"
#include "progress/GUITank.h"
#include "progress/ProposalManager.h"
#include "progress/RouletteChestType.h"
#include "progress/RouletteManager.h"
#include "progress/SavedNumbers.h"
#include "progress/ShopManager.h"
#include "progress/TankStoreItem.h"
#include "services/analytics/AnalyticsManager.h"

#include <algorithm>
#include <limits>

namespace GameFlow {

using Parameters = AnalyticsKeys::ParametersKeys;

COMPONENT(ProgressManager)

namespace {

constexpr const char* CHEST_KEY_POSTFIX = "_chest";

// The name of the type is part of the saved key, so renaming a value of ChestsType would cut
// players off from their stored count.
std::string GetPrefsKey(ChestsType type) {
    return std::string(NameOf(type)) + CHEST_KEY_POSTFIX;
}

// Gives each tournament its own entry: "tournament_" and 2 become "tournament_2". Getter and
// setter have to use the same prefix.
std::string GetPrefsKey(const char* key, int number) {
    return key + std::to_string(number);
}

/// Returns true only once for each key: in the first call in which isTrue is true. Stores this under the key.
bool TakeFirst(const char* key, bool isTrue) {
    Saved<bool> wasTaken(key);
    // While isTrue is false nothing is stored, so a later call can still be the first.
    if (wasTaken || !isTrue)
        return false;
    wasTaken = true;
    return true;
}

void SendCurrencyEvent(const std::string& eventName, int added, const std::string& activityType,
                       const std::string& screenName, const std::string& purchaseId, int boughtAmount) {
    AnalyticsParameters parameters = {{Parameters::Category, activityType},
                                      {Parameters::Screen, StringExtension::PascalToSnakeCase(screenName)},
                                      {Parameters::Value, std::to_string(added)}};
    // The optional parameters are left out, not sent empty. The amount belongs to spending, so
    // earned currency doesn't carry it even if boughtAmount is set.
    if (!purchaseId.empty())
        parameters[Parameters::ItemID] = purchaseId;
    if (added < 0 && boughtAmount > 0)
        parameters["amount"] = std::to_string(boughtAmount);
    AnalyticsManager::Instance().SendEvent(eventName, parameters, FirebaseAndAppmetrica);
}

/// Reports where coins or gems come from, or what the player has spent them on.
void SendValuesEvent(const char* currency, int added, const std::string& activityType,
                     const std::string& purchaseId) {
    // Spending is explained by what was bought, earning by the activity. A change of 0, or one
    // without a reason, isn't reported here, though SendCurrencyEvent still reports it.
    const std::string& reason = added < 0 ? purchaseId : activityType;
    if (added != 0 && !reason.empty())
        AnalyticsManager::Instance().SendEvent(AnalyticsKeys::GAME_VALUES_CHANGE,
                                               {{Parameters::VALUE, added},
                                                {Parameters::VALUE_TYPE, std::string(currency)},
                                                {Parameters::GAME_VALUES_EVENT, reason}});
}

bool HasEventGifts() {
    const EventsManager& events = EventsManager::Instance();
    // The default event is ruled out first, so its hasOwnDailyGift has no effect.
    return !events.IsDefaultEvent() && events.GetCurrentGameEvent().hasOwnDailyGift;
}

void SendModeUnlock(const std::string& mode) {
    // The third argument is the key under which sending is remembered, one for each mode. This
    // lets SetBattleCount call this after every battle.
    AnalyticsManager::Instance().SendEventOnce(AnalyticsKeys::MODE_UNLOCK, {{Parameters::MODE_NAME, mode}},
                                               "mode_name" + mode, FirebaseAndAppmetrica);
}

}

void ProgressManager::Construct(InGameAbTestData* inGameAbTestData) {
    // Builds a pointer that doesn't own the data: the caller keeps ownership and must keep the
    // data alive as long as this manager uses it. Null leaves the present data in place.
    if (inGameAbTestData)
        _inGameAbTestData = {std::shared_ptr<void>(), inGameAbTestData};
}

void ProgressManager::OnCreate() {
    SingletonComponent::OnCreate();
    // Starts measuring before the game has loaded. GameManager_OnGameLoaded later moves the start
    // to the end of loading.
    BeginSession();
}

void ProgressManager::OnEnable() {
    Listen(
        GameEvents::OnGameFocus, [this](bool hasFocus) { OnFocus(hasFocus); });
    Listen(GameEvents::OnGamePause, [this](bool isPaused) { OnPause(isPaused); });
    Listen(GameEvents::OnGameLoaded, &ProgressManager::GameManager_OnGameLoaded);
    Listen(
        GameEvents::OnGameUnload, [this] { AddSessionMinutes(); });
    Listen(
        GameEvents::OnGameReturned, [this] { CheckRetentionEvents(); });
    Listen(GameEvents::OnInstantiatePostLoaded, [] { OnAbTestInitialized(); });
    // Sets the state of the clock at once, without waiting for the first gain of focus.
    CheckServerTime();
}

void ProgressManager::OnDestroy() {
    // The call scheduled in GameManager_OnGameLoaded captures this, and would otherwise run on a
    // destroyed object if the manager goes away before the next frame. There may be no scheduler
    // at this point, hence the check.
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
}

void ProgressManager::OnStart() {
    CountFirstLaunch();
    OpenWhatIsFree();
}

// Gives the player all free weapons and tanks. An update of the game may have made more of them free.
void ProgressManager::OpenWhatIsFree() {
    const std::vector<WeaponType> openedWeapons = GetOpenedWeapons();
    for (const WeaponType type : startOpenedWeaponTypes)
        if (std::ranges::find(openedWeapons, type) == openedWeapons.end())
            AddWeaponByType(type, false);
    for (const TankType type : startOpenedTankTypes)
        AddNewTank(type);
    // A tank without a store item passes the second test, so being bought is enough for it. Tanks
    // with openWithoutPurchase are left out of this loop.
    for (const Template<GUITank>& tank : ContentManager::Instance().allTanks)
        if (const TankStoreItem* item = tank->GetTankStoreItem();
            tank->IsBought() && !(item && item->openWithoutPurchase))
            AddNewTank(tank->type);
}

void ProgressManager::AddCoins(int addedCoins, const std::string& activityType, const std::string& screenName,
                               const std::string& purchaseId, int boughtAmount) {
    // The balance changes before CoinsUpdate, so subscribers that read Coins see the new value.
    // They get true for earned coins, and false for spent coins or a change of 0.
    Coins += addedCoins;
    CoinsUpdate(addedCoins > 0);
    GarageChangesHandler::Instance().OnUpdateStatesNotification();
    // Both totals grow and are kept apart from the balance: adding 500 and then -300 changes Coins
    // by 200, TotalEarnedCoins by 500 and TotalSpendCoins by 300.
    if (addedCoins < 0)
        TotalSpendCoins += -addedCoins;
    if (addedCoins > 0) {
        TotalEarnedCoins += addedCoins;
        OnCoinsEarned(addedCoins);
        AnalyticsManager::Instance().SendEventsEarnedCoins(TotalEarnedCoins);
    }
    SendValuesEvent(Parameters::CurrencyType::COINS, addedCoins, activityType, purchaseId);
    SendCurrencyEvent(AnalyticsKeys::SOFT_CURRENCY, addedCoins, activityType, screenName, purchaseId,
                      boughtAmount);
}

void ProgressManager::AddGems(int addedGems, const std::string& activityType, const std::string& screenName,
                              const std::string& purchaseId, int amount) {
    // Works like AddCoins with a negative number for spending, but GemsUpdate comes last, after
    // the totals and the analytics.
    Gems += addedGems;
    if (addedGems < 0) {
        TotalSpendGems += -addedGems;
        AnalyticsManager::Instance().SetUserProperty(UserPropertyKeys::TOTAL_SPEND_GEMS,
                                                     std::to_string(int(TotalSpendGems)),
                                                     AnalyticsProcessors::All);
    }
    if (addedGems > 0)
        TotalEarnedGems += addedGems;
    SendValuesEvent(Parameters::CurrencyType::GEMS, addedGems, activityType, purchaseId);
    SendCurrencyEvent(AnalyticsKeys::HARD_CURRENCY, addedGems, activityType, screenName, purchaseId, amount);
    GemsUpdate(addedGems > 0);
}

bool ProgressManager::IsEnoughCoinsForGoldChest() const {
    // If the shop doesn't have this item, the answer is false.
    const ShopItem* chest = ShopManager::GetShopItem("gold.chest");
    return chest && chest->IsEnoughCoins();
}

int ProgressManager::GetChestsCountByType(ChestsType type) const {
    return CustomPlayerPrefs::GetInt(GetPrefsKey(type));
}

void ProgressManager::SetChestsCountByType(ChestsType type, int count) {
    CustomPlayerPrefs::SetInt(GetPrefsKey(type), count);
}

void ProgressManager::AddChestsCountByType(ChestsType type, int count, const std::string& activityType,
                                           const std::string& category, const std::string& source) {
    // The count can't fall below 0: taking 3 chests from a stock of 2 leaves 0.
    SetChestsCountByType(type, std::max(0, GetChestsCountByType(type) + count));
    // Chests that are taken away get no prefix. Added ones start with "buy/" if they come from the
    // chest shop, and with "receive_chest/" otherwise, so analytics can tell purchases from gifts.
    const std::string way = count <= 0 ? "" : activityType == "chests_shop" ? "buy/" : "receive_chest/";
    AnalyticsManager::Instance().SendItemFlowEvent(
        way + activityType + "/" + ChestInfo::AnalyticsName(type) + "_chest", count, activityType, category,
        source);
}

void ProgressManager::BattleFinish(LevelType levelType, bool isWinner) {
    // Comes first, so that unlock events are sent and OnMatchEnded reports a count that includes
    // this battle.
    SetBattleCount(AddUpTo(GetBattleCount(), 1));
    BattlesCountBetweenOffset += -1;
    if (levelType == LevelType::StoryLevel && isWinner) {
        // Must run before MapLevel grows, because it looks up the reward of the level just won.
        // After a victory on level 12 it asks for level 12; in the other order, the player would
        // get the chest of level 13, if there is one.
        AddStoryGift();
        MapLevel += 1;
        MainStoryLevel += 1;
    }
    OnMatchEnded(GetBattleCount());
    // A match of two players on one device counts even if isWinner is false, since one of the two
    // has won.
    if (isWinner || levelType == LevelType::OneVsOneLevel) {
        BattleCountWithSubscribtion += 1;
        CountWin(levelType);
    }
}

// Stores the chest together with the new level, so that it isn't lost if the game ends before it is opened.
void ProgressManager::AddStoryGift() {
    const GlobalMapConfigurations& map = GlobalMapConfigurations::Instance();
    if (map.IsRewardLevel(MapLevel))
        RouletteManager::AddToStock(map.GetChestTypeByLevelNumber(MapLevel));
}

Saved<int> ProgressManager::NextGiftNumber() const {
    // Returns the saved entry itself, not just its number, so callers can also write through it.
    // Events with their own gifts use separate keys, so the ordinary series continues where it
    // stopped when the event is over.
    return Saved<int>(HasEventGifts() ? EventBase::DailyGiftNextNumberKey : "last_gift_number");
}

Saved<DateTime> ProgressManager::LastGiftDate() const {
    // Chooses by the same rule as NextGiftNumber, so that number and date belong to the same
    // series. NotificationManager plans the gift notifications from this date.
    return Saved<DateTime>(HasEventGifts() ? EventBase::DailyGiftLastDateKey : "last_gift_date");
}

// Counts a victory. Matches of two players on one device always count as won.
void ProgressManager::CountWin(LevelType levelType) {
    // Tournament victories count only if the test data allows it. Types that aren't listed leave
    // before the count and the events.
    switch (levelType) {
        case LevelType::LevelTournament:
            if (!GetInGameAbTestData().isNewMissionsAchievementsAllowed)
                return;
            break;
        case LevelType::OneVsOneLevel:
        case LevelType::VsAILevel:
        case LevelType::Multiplayer:
        case LevelType::LevelTutorial:
        case LevelType::StoryLevel:
            break;
        default:
            return;
    }
    // BattleWinCount grows only while OnMatchWin has subscribers. They receive the number that
    // already includes this victory.
    if (!OnMatchWin.IsEmpty()) {
        BattleWinCount += 1;
        OnMatchWin(BattleWinCount, levelType);
    }
    if (levelType == LevelType::StoryLevel)
        StoryLevelCompleted();
}

void ProgressManager::SetBattleCount(int count) {
    // Stored first, because the unlock checks below read the count back through GetBattleCount.
    _battleCount = count;
    SendEventUnlockMultiplayerFriendMode();
    AnalyticsManager::Instance().SetUserProperty(UserPropertyKeys::MATCHES_COUNT, std::to_string(count),
                                                 FirebaseAndAppmetrica);
}

void ProgressManager::SendEventUnlockMultiplayerFriendMode() const {
    // Both modes are checked independently, since their limits can be reached in either order.
    // SendModeUnlock takes care of repeated calls.
    if (IsFriendModeUnlocked())
        SendModeUnlock("vs_friend");
    if (IsOnlineModeUnlocked())
        SendModeUnlock("multiplayer");
}

void ProgressManager::SendEventUnlockTournamentMode() const {
    if (IsTournamentModeUnlocked())
        SendModeUnlock("tournament");
}

void ProgressManager::SetLevelNumber(int number) {
    if (number == _levelNumber)
        return;
    // Subscribers are told before the number is stored: they get the new one as the argument,
    // while _levelNumber still holds the old one. Setting the same number again doesn't notify
    // them.
    OnLevelNumberCnahged(number);
    _levelNumber = number;
}

void ProgressManager::SetNumberOfGoldChestsPurchased(int count) {
    // Unlike in SetLevelNumber, the value is stored before subscribers are called, and they are
    // called even if it hasn't changed.
    _numberOfGoldChestsPurchased = count;
    OnGoldChestCountChagned();
}

bool ProgressManager::IsFriendModeUnlocked() const {
    // Reaching the limit is enough: with a limit of 5, the mode opens after the fifth battle.
    return GetBattleCount() >= GetMatchesToUnlockFriendMode();
}

bool ProgressManager::IsOnlineModeUnlocked() const {
    return GetBattleCount() >= GetMatchesToUnlockOnlineMode();
}

int ProgressManager::GetMatchesToUnlockFriendMode() const {
    return GetInGameAbTestData().BattleCountUnlockFriendMode;
}

int ProgressManager::GetMatchesToUnlockOnlineMode() const {
    return GetInGameAbTestData().BattleCountUnlockOnlineMode;
}

bool ProgressManager::IsTournamentModeUnlocked() const {
    // The limit of the first tournament decides about the mode as a whole; the second and third
    // have their own limits in TanksNeedToUnlockTournamentMode.
    return int(GetOpenedTanks().size()) >= TanksNeedToUnlockTournamentMode(1);
}

int ProgressManager::TanksNeedToUnlockTournamentMode(int levelTournament) const {
    const InGameAbTestData& data = GetInGameAbTestData();
    // Numbers other than 2 and 3 get the limit of the first tournament, so this accepts whatever
    // number it is given.
    return levelTournament == 3   ? data.TankCountForUnlockThirdTournamentMode
           : levelTournament == 2 ? data.TankCountForUnlockSecondTournamentMode
                                  : data.TankCountForUnlockFirstTournamentMode;
}

int ProgressManager::GetTimeFromLevelTournament(int levelTournament) const {
    const InGameAbTestData& data = GetInGameAbTestData();
    // Converts hours to seconds, as GetTimeNeed expects: 2 hours become 7200. Unlike the limits
    // and prices, an unknown number doesn't fall back to the first tournament but gets the largest
    // int, a wait of about 68 years.
    switch (levelTournament) {
        case 1:
            return data.tournamentFirstCooldownInHour * 3600;
        case 2:
            return data.tournamentSecondCooldownInHour * 3600;
        case 3:
            return data.tournamentThirdCooldownInHour * 3600;
        default:
            return std::numeric_limits<int>::max();
    }
}

int ProgressManager::GetPriceResetLevelTournament(int levelTournament) const {
    const InGameAbTestData& data = GetInGameAbTestData();
    // Uses the same fallback as TanksNeedToUnlockTournamentMode: numbers other than 2 and 3 get
    // the price of the first tournament.
    return levelTournament == 3   ? data.tournamentThirdPriceReset
           : levelTournament == 2 ? data.tournamentSecondPriceReset
                                  : data.tournamentFirstPriceReset;
}

bool ProgressManager::IsEnableResetTournament() const {
    return GetInGameAbTestData().IsEnableResetTournament;
}

bool ProgressManager::IsAvailableTournament(int tournamentNumber) const {
    // GetTimeNeed gives the time that is left of the wait, so 0 means that the tournament can be
    // played again.
    return ProposalManager::GetTimeNeed(GetTimeFromLevelTournament(tournamentNumber),
                                        GetLastDateTournament(tournamentNumber)) == 0;
}

DateTime ProgressManager::GetLastDateTournament(int tournamentNumber) const {
    return Saved<DateTime>(GetPrefsKey("tournament_", tournamentNumber).c_str());
}

void ProgressManager::SetLastDateTournament(const DateTime& inValue, int tournamentNumber) {
    CustomPlayerPrefs::SetDateTime(GetPrefsKey("tournament_", tournamentNumber), inValue);
}

std::vector<TankType> ProgressManager::GetUsedTank(int tournamentNumber) const {
    return GetSavedKinds<TankType>(GetPrefsKey("used_tank_", tournamentNumber));
}

void ProgressManager::SetUsedTank(const std::vector<TankType>& tankTypes, int tournamentNumber) {
    // Replaces the stored list, so to add a tank, callers read the list with GetUsedTank, extend
    // it and pass it back whole.
    SetSavedKinds(GetPrefsKey("used_tank_", tournamentNumber), tankTypes);
}

bool ProgressManager::IsFirstOpenHangar() {
    // The question uses up its answer: the first call returns true and stores false, and later
    // calls return false, even after a restart of the game.
    Saved<bool> isFirst("first_open_hangar", true);
    const bool result = isFirst;
    isFirst = false;
    return result;
}

bool ProgressManager::IsFriendModeUnlockedInFirst() {
    // Returns true in the first call after the mode has been unlocked. Calls before that don't use
    // it up, but callers should ask only when they are ready to act on the answer.
    return TakeFirst("friend_was_shown_fx", IsFriendModeUnlocked());
}

bool ProgressManager::IsOnlineModeUnlockedInFirst() {
    return TakeFirst("online_was_shown_fx", IsOnlineModeUnlocked());
}

bool ProgressManager::IsTournamentModeUnlockedInFirst() {
    return TakeFirst("tournament_was_shown_fx", IsTournamentModeUnlocked());
}

DateTime ProgressManager::GetLastOfferwallEnter() const {
    // Without a stored date, the last visit counts as two days ago, so waiting times of up to two
    // days are already over for new players.
    return Saved("last_offerwall_enter", DateTime::Now().AddDays(-2));
}

void ProgressManager::SetLastOfferwallEnter(const DateTime& date) {
    CustomPlayerPrefs::SetDateTime("last_offerwall_enter", date);
}

DateTime ProgressManager::GetOfferWallFirstDate() {
    constexpr const char* Key = "last_offerwall_proposal";
    // The first call stores the present time, and later calls return that same date. Reading it
    // too early would therefore fix the date too early.
    if (!CustomPlayerPrefs::HasKey(Key))
        CustomPlayerPrefs::SetDateTime(Key, DateTime::Now());
    return Saved<DateTime>(Key);
}

std::string ProgressManager::GetUserNickname() const {
    const std::string name = CustomPlayerPrefs::GetString("user_nickname");
    // The default name is translated when it is read and isn't stored, so it follows the language.
    // Saving an empty name brings the default back.
    return name.empty() ? LocalizationManager::LocalizedStringOrSource(
                              "ui.screen.mainmenu.label.default_user_nickname")
                        : name;
}

void ProgressManager::SetUserNickname(const std::string& name) {
    CustomPlayerPrefs::SetString("user_nickname", name);
}

// Counts the session only in the next frame, when all subscribers of OnGameLoaded have been called.
void ProgressManager::GameManager_OnGameLoaded() {
    // The start of the session isn't delayed, so its minutes are measured from the end of loading,
    // while the count waits for the next frame.
    BeginSession();
    Scheduler::Instance().CallMethodWithDelay(
        this,
        [this] {
            // Subscribers of OnGameLoaded that read TotalSessionsCount still find the number of
            // earlier sessions: 0 in the first session, which becomes 1 here.
            IncSessionCount();
            CheckRetentionEvents();
        },
        0);
}

}
