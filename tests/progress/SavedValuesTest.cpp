/*
 * Guards the keys and formats in which the game stores a player's progress. ListValues pairs each
 * key with a raw value and a function that reads it through the game's own classes. The first test
 * puts these raw values straight into the store and checks that the game understands them. The
 * second lets a newcomer play some matches and checks that the keys found in the file afterwards
 * belong to known families. So the first notices a key that was renamed, and the second a key that
 * was added without an entry in the list.
 */
#include "ads/CustomAdvertisingManager.h"
#include "battle/achievements/AchivementsManager.h"
#include "engine/device/Secrets.h"
#include "engine/device/StoreFile.h"
#include "foundation/GameEvents.h"
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "gameflow/LevelManager.h"
#include "online/AccountManager.h"
#include "online/HTTPRequestManager.h"
#include "progress/CardsManager.h"
#include "progress/ChestsType.h"
#include "progress/ContentManager.h"
#include "progress/events/EventBase.h"
#include "progress/events/EventsManager.h"
#include "progress/gifts/DailyBonusManager.h"
#include "progress/GUITank.h"
#include "progress/missions/DailyMissionBase.h"
#include "progress/NotificationManager.h"
#include "progress/ProgressManager.h"
#include "progress/TankAchievementType.h"
#include "progress/TankStoreItem.h"
#include "services/consent/UserConsentManager.h"
#include "tests/GameRunTest.h"
#include "tools/player/Newcomer.h"

#include <algorithm>
#include <set>

namespace GameFlow {
namespace {

const DateTime Moment(2021, 3, 5, 14, 7, 9, DateTime::Kind::Utc);
// This is the binary form of Moment as text: 637505500290000000 ticks of 100 nanoseconds, plus 2
// to the power of 62, which marks the time as UTC. The two constants must change together.
constexpr const char* SavedMoment = "5249191518717387904";

/// The values that players have stored on their devices. If a key or a format changes, every player loses
/// something, unless the game still reads the old one. So add lines to this list, but never change them.
class SavedValuesTest : public GameRunTest {
protected:
    // One entry of the list. The check must be false while the key is missing and true once the
    // raw value is stored, so the value has to differ from what the game assumes by default.
    struct OldValue {
        std::string key;
        // The type held here decides how the value is written: 7 goes through SetInt, 7.5f through
        // SetFloat, and quoted text through SetText.
        engine::StoreFile::Value saved;
        std::function<bool()> isRead;
    };

    /// Adds several saved fields of one type, all with the same value.
    template<typename T>
    void Add(const T& value, const engine::StoreFile::Value& saved,
             std::initializer_list<std::pair<const char*, Saved<T>*>> fields) {
        // The lambda keeps copies of the value and of the pointer, because it runs long after this
        // call. The field itself isn't copied and must still exist then.
        for (const auto& [key, field] : fields)
            values.push_back({key, saved, [=, field = field] { return field->Get() == value; }});
    }

    // The entries refer to managers of the running game, so a Run must exist before this is called
    // and for as long as the checks are used.
    void ListValues() {
        ProgressManager& progress = ProgressManager::Instance();
        AchivementsManager& missions = AchivementsManager::Instance();
        NotificationManager& notices = NotificationManager::Instance();
        CustomAdvertisingManager& ads = CustomAdvertisingManager::Instance();
        CardsManager& cards = CardsManager::Instance();
        using Event = EventBase;

        // Seven serves as a number that none of these fields has on an empty store. A field whose
        // default were 7 would need another value.
        Add(7, 7,
            {{"coins", &progress.Coins},
             {"gems", &progress.Gems},
             {"played_tanks", &progress.LastSelectTank},
             {"story_mode_tank", &progress.StoryModeTank},
             {"opened_tanks_count", &progress.TotalUnlockedTanksCount},
             {"BattlesWin", &progress.BattleWinCount},
             {"battles_count_between_offset", &progress.BattlesCountBetweenOffset},
             {"Battles_with_suscribtion", &progress.BattleCountWithSubscribtion},
             {"tournament_count", &progress.TournamentBattleCountTries},
             {"hotseat_count", &progress.HotseatBattleCountTries},
             {"single_count", &progress.SingleBattleCountTries},
             {"Map_level", &progress.MapLevel},
             {"MainStoryLevel", &progress.MainStoryLevel},
             {"index_last_level", &progress.IndexLastLevel},
             {"StoryChapter", &progress.StoryChapter},
             {"GeneralStoryLevel", &progress.GeneralStoryLevel},
             {"LocalStoryLevel", &progress.LocalStoryLevel},
             {"CountLoopStory", &progress.CountLoopStory},
             {"last_free_chest_number", &progress.LastTimerChestNumber},
             {"is_timer_available_by_ads", &progress.VideoChestAvailabilityByAds},
             {"number_of_result_chests_purchased", &progress.NumberOfResultChest},
             {"invites_count", &progress.InvitesCount},
             {"Settings_view_count", &progress.SettinsViewCount},
             {"Arsenal_view_count", &progress.ArsenalViewCount},
             {"total_sessions_count", &progress.TotalSessionsCount},
             {"last_sended_retention_day", &progress.LastSendedRetentionDay},
             {"current_day_return_count", &progress.CurrentDayReturnCount},
             {"day_for_current_day_return_count", &progress.DayForCurrentDayReturnCount},
             {"daily_mission_claim_count", &missions.DailyMissionsClaimCount},
             {"notify_daily_text_number", &notices.DailyTextNumber},
             {"notify_daily_gift_text_number", &notices.DailyGiftTextNumber},
             {"video_start_count", &ads.VideoStartCount},
             {"video_watch_count", &ads.VideoWatchCount},
             {"interstitial_start_count", &ads.InterstitialStartCount},
             {"interstitial_watch_count", &ads.InterstitialWatchCount},
             {"event_currency_0", &Event::EventCurrency},
             {"last_currency_in_progress_bar_4", &Event::LastCurrencyValueInProgressBar},
             {"event_completed_intermediate_rewards_event5", &Event::CompletedIntermediateEventsCount},
             {"_reward_count", &Event::TotalEventRewardCount}});
        Add(7.5f, 7.5f,
            {{"total_earned_coins", &progress.TotalEarnedCoins},
             {"total_spend_coins", &progress.TotalSpendCoins},
             {"total_earned_gems", &progress.TotalEarnedGems},
             {"total_spend_gems", &progress.TotalSpendGems},
             {"Spent_Minutes_InGame", &progress.SavedGameMinutes}});
        // Switches are stored as the whole numbers 1 and 0, so the expected value and the saved
        // one differ in type.
        Add(true, 1,
            {{"free_chest_added", &progress.IsFreeChestAdded},
             {"is_need_show_video_chest", &progress.IsNeedShowVideoChest},
             {"CompletedFreeChest", &progress.IsCompletedFreeChest},
             {"CompletedFirstAdsChest", &progress.IsCompletedShowAdsChest},
             {"CompletedFreeCards", &progress.IsCompletedFreeCards},
             {"first_gift_received", &progress.IsFirstGiftReceived},
             {"first_instagram_subscribed", &progress.IsSubscribedFirstInstagram},
             {"second_instagram_subscribed", &progress.IsSubscribedSecondInstagram},
             {"was_player_rate_us", &progress.WasPlayerRate},
             {"notify_purchased", &progress.IsNotificationsPurchased},
             {"is_offerwall_type_generated", &progress.IsOfferwallTypeGenerated},
             {"lastFullscreenPopupIsHalf", &progress.IsLastFullscreenPopupIsHalfVideo},
             {"was_super_foolish_popup_closed", &progress.WasSuperFoolishPopupClosed},
             {"passed_tutorial_first_match", &progress.IsPassedFistMatchTutorial},
             {"passed_tutorial_upgrade_weapon", &progress.IsPassedTutorialUpgradeWeapon},
             {"passed_tutorial_upgrade_tank", &progress.IsPassedTutorialFirstUpgradeTank},
             {"passed_tutorial_buy_tank", &progress.IsPassedTutorialBuyTank},
             {"is_fist_select_weapon", &progress.TutorIsFistSelectWeapon},
             {"is_ai_shot_loop", &progress.IsAIShotLoop},
             {"appsflyer_id_was_sended", &progress.WasSentAppsflyerID},
             {"is_need_send_retention_events", &progress.IsNeedSendRetentionEvents},
             {"daily_mission_chest_claim", &missions.IsClaimedChest},
             {"event_completed_3", &Event::IsEventCompleted},
             {"event_start_notification_registered_6", &Event::IsStartNotificationRegistered}});
        // Vibration is on when nothing is saved, so only a stored 0 proves that the key is read.
        // With 1 the check would already succeed on the empty store.
        Add(false, 0, {{"vibration_enabled", &progress.IsEnabledVibration}});
        // Dates are stored as text. This includes notify_show_count, which sounds like a counter
        // but holds the LastUpdateDate of the notifications.
        Add(Moment, SavedMoment,
            {{"last_free_chest_date", &progress.LastTimerChestDate},
             {"last_instagram_date", &progress.LastInstagramDate},
             {"last_second_instagram_date", &progress.LastSecondInstagramDate},
             {"last_invite_date", &progress.LastInviteDate},
             {"last_popup_rate_us_date", &progress.LastPopupRateUsDate},
             {"last_popup_offerwall_proposal_date", &progress.LastOfferWallProposalDate},
             {"last_register_session", &progress.LastSession},
             {"first_launch_time", &progress.FirstLaunchTime},
             {"first_launch_exact_time", &progress.FirstLaunchExactTime},
             {"last_real_utc_date", &progress.LastRealUtcDate},
             {"daily_mission_generate", &missions.LastMissionGenerateDateTime},
             {"notify_show_count", &notices.LastUpdateDate}});

        // This object ends with the function, while the checks run later, so the two lambdas that
        // use it must capture it by copy. Its name "battles" is also the first part of the keys
        // battles_Completed and battles_Shown.
        const AchievementBase battles(AchivementType::BattleMaster, "battles", 50);
        // Unlike the achievement above, this is a reference, as are the names of the other
        // managers. Lambdas that capture them with & refer to the managers themselves and stay
        // valid after the function has returned.
        const AccountManager& account = AccountManager::Instance();
        const HTTPRequestManager& requests = HTTPRequestManager::Instance();
        // The three tokens are stored in the form that Protect produces, whereas the ids are
        // stored as plain text. The form is made anew in each run, so these entries fix the keys
        // but not the exact protected text.
        const std::string secret = engine::Secrets::Protect("tea");
        const DateTime today(2030, 5, 1, 12, 0, 0, DateTime::Kind::Local);
        // Koalitsia appears as 3 in keys such as tank_level_3, but by name in tank.Koalitsia and
        // in the value of current_tank_type. So players would lose something if either the number
        // or the name changed.
        const GUITank& koalitsia = *ContentManager::Instance().GetTankByType(TankType::Koalitsia);
        // These values need more than a comparison with one field: the key is put together from
        // parts, the text holds several values, or the game must do something before it reads
        // them.
        std::ranges::move(
            std::vector<OldValue>{
                {"Battles", 7, [&] { return progress.GetBattleCount() == 7; }},
                {"level_number", 7, [&] { return progress.GetLevelNumber() == 7; }},
                {"number_of_gold_chests_purchased", 7,
                 [&] { return progress.GetNumberOfGoldChestsPurchased() == 7; }},
                {"rate_us_was_opened", 1, [&] { return progress.IsRateUsWasOpened(); }},
                {"Gold_chest", 7, [&] { return progress.GetChestsCountByType(ChestsType::Gold) == 7; }},
                {"tank.Koalitsia", 1, [&] { return koalitsia.IsBought(); }},
                {"tank_level_3", "3;20",
                 [&] {
                     // The text holds the level first and then the cards, separated by a
                     // semicolon.
                     return progress.GetTankLevel(TankType::Koalitsia) == 3 &&
                            progress.GetTankCardsCount(TankType::Koalitsia) == 20;
                 }},
                {"weapon_level_10", "3;20",
                 [&] {
                     // Weapons use the same form as tanks. The 10 in the key is BigShot, as in
                     // new_open_not_played_weapons.
                     return progress.GetWeaponLevel(WeaponType::BigShot) == 3 &&
                            progress.GetWeaponCardsCount(WeaponType::BigShot) == 20;
                 }},
                {"tank_wins_3", 7, [&] { return progress.GetTankWins(TankType::Koalitsia) == 7; }},
                {"tank_destroys_3", 7, [&] { return progress.GetTankDestroys(TankType::Koalitsia) == 7; }},
                {"tank_achieve_level__33", 7,
                 [&] {
                     return progress.GetTankAchievementLevel(TankAchievementType::Destroy,
                                                             TankType::Koalitsia) == 7;
                 }},
                {"upgrade_tank_notification_3", 1,
                 [&] { return progress.GetTankUpgradeNotification(TankType::Koalitsia); }},
                {"new_open_not_played_weapons", "10",
                 [&] { return progress.GetNewOpenNotPlayedWeapons() == std::vector{WeaponType::BigShot}; }},
                {"tournament_1", SavedMoment, [&] { return progress.GetLastDateTournament(1) == Moment; }},
                {"used_tank_1", "1;3",
                 [&] {
                     // The digit in the key is the argument, and the text lists tanks by number in
                     // a fixed order: 1 is Abrams and 3 is Koalitsia.
                     return progress.GetUsedTank(1) == std::vector{TankType::Abrams, TankType::Koalitsia};
                 }},
                {"last_gift_number", 7, [&] { return progress.NextGiftNumber() == 7; }},
                {"last_gift_date", SavedMoment, [&] { return progress.LastGiftDate().Get() == Moment; }},
                {"last_gift_number_event_1", 7,
                 [] { return Saved<int>(Event::DailyGiftNextNumberKey) == 7; }},
                {"last_gift_date_event_2", SavedMoment,
                 [] { return Saved<DateTime>(Event::DailyGiftLastDateKey).Get() == Moment; }},
                {"last_event_type", 1,
                 [] { return EventsManager::Instance().GetLastEventType() == GameEventType::Halloween; }},
                {"first_open_hangar", 0, [&] { return !progress.IsFirstOpenHangar(); }},
                {"last_offerwall_enter", SavedMoment,
                 [&] { return progress.GetLastOfferwallEnter() == Moment; }},
                {"last_offerwall_proposal", SavedMoment,
                 [&] { return progress.GetOfferWallFirstDate() == Moment; }},
                {"user_nickname", "Earl", [&] { return progress.GetUserNickname() == "Earl"; }},
                {"current_tank_type", "Koalitsia",
                 [&] {
                     // The store holds nothing but current_tank_type at this moment, so the
                     // purchase is made here. It is also made when the check runs without the key,
                     // which shows that buying the tank doesn't yet make it the current one.
                     koalitsia.GetTankStoreItem()->SetBought(true);
                     return LevelManager::Instance().GetCurrentTankType() == TankType::Koalitsia;
                 }},
                {"Notification", 0, [&] { return !notices.IsNotificationsEnabled(); }},
                {"cons", 1, [] { return UserConsentManager::Instance().HasUserConsent(); }},

                {"cards_generation_list", R"([{"upgradeType":1,"cardState":1,"tankType":1,"weaponType":0}])",
                 [&] {
                     // The numbers in the saved text are values of enumerations: upgradeType 1 is
                     // a tank, cardState 1 is ByCoins and tankType 1 is Abrams. If such an
                     // enumeration were reordered, old lists would get another meaning.
                     const std::vector<UpgradeCardInfo> infos = cards.GetUpgradeCardInfos();
                     return infos.size() == 1 && infos[0].IsTank() && infos[0].tankType == TankType::Abrams &&
                            infos[0].cardState == CardState::ByCoins;
                 }},
                {"is_cards_notification_needed", 1, [&] { return cards.IsCardsNotificationNeeded(); }},
                {"daily_mission_claim_0", 1, [&] { return missions.IsClaimedMission(0); }},
                {"daily_mission_should_view", 1, [&] { return missions.IsDailyMissionPopupShouldView(); }},
                {"last_cards_generation_date", std::to_string(today.ToBinary()),
                 [=, &cards] {
                     // The saved date is noon and the clock now shows one o'clock, so at most
                     // three hours may be left. Without the saved date more time must remain, or
                     // the check would succeed on an empty store.
                     DateTime::SetNow(today.AddHours(1));
                     GameEvents::OnGameReturned();
                     return cards.GetCurrentCardsTimerInSeconds() <= 3 * 3600;
                 }},
                {"daily_mission_cell_0", "4",
                 [&] {
                     // The missions count as generated just now, and the call below passes false,
                     // so the saved mission is restored and no new ones are drawn.
                     missions.LastMissionGenerateDateTime = DateTime::Now();
                     // The cell stores only which mission it holds. The mission's progress lies
                     // under a key of its own, which must be written here, because the store has
                     // just been emptied.
                     engine::Store::Get().SetText("daily_mission_PickUpBoxes", "1;2;6;1");
                     // Missions from earlier steps would otherwise stay in memory, and the check
                     // would look at them and not at the stored one.
                     missions.currentMission.clear();
                     missions.CheckMissionGenerator(false);
                     return missions.currentMission.at(0)->GetCurrentValue() == 1;
                 }},
                {"last_daily_bonus_date", SavedMoment,
                 [&] {
                     // Two and a half days after the saved bonus count as 2 days.
                     DateTime::SetNow(Moment.AddDays(2.5));
                     // The first launch lies nine days before the bonus, so that a count that
                     // started from the launch would not give 2 by accident.
                     progress.FirstLaunchExactTime = Moment.AddDays(-9);
                     return DailyBonusManager::Instance().GetRewardDaysCount() == 2;
                 }},
                {"friend_was_shown_fx", 1,
                 [&] {
                     // With 100 battles the mode counts as newly unlocked on an empty store, as
                     // the first call of the check requires. Then only the saved 1 can change the
                     // answer.
                     progress.SetBattleCount(100);
                     return !progress.IsFriendModeUnlockedInFirst();
                 }},
                {"online_was_shown_fx", 1,
                 [&] {
                     progress.SetBattleCount(100);
                     return !progress.IsOnlineModeUnlockedInFirst();
                 }},
                {"tournament_was_shown_fx", 1,
                 [&] {
                     // Tournaments are unlocked by the number of tanks and not of battles. With
                     // the limit at one, the mode counts as newly unlocked even on an empty store.
                     progress.GetInGameAbTestData().TankCountForUnlockFirstTournamentMode = 1;
                     return !progress.IsTournamentModeUnlockedInFirst();
                 }},

                {"battles_Completed", 1, [=] { return battles.IsReached(); }},
                {"battles_Shown", 1, [=] { return battles.IsShown(); }},
                {"facebookId", "tea", [&] { return account.GetFacebookId() == "tea"; }},
                {"gamecenterId", "tea", [&] { return account.GetGamecenterId() == "tea"; }},
                {"database_user_id", "tea", [&] { return requests.GetOwnerPlayerAccountID() == "tea"; }},
                {"anonymousId", "tea", [&] { return requests.GetAnonymousID() == "tea"; }},
                {"x_auth_token", secret, [&] { return requests.GetXAuthToken() == "tea"; }},
                {"refresh_token", secret, [&] { return requests.GetRefreshToken() == "tea"; }},
                {"facebook_token", secret, [&] { return requests.GetFacebookToken() == "tea"; }},
            },
            std::back_inserter(values));
    }

    /// Removes types and numbers from the key of a saved value, so that all keys of a kind become the same.
    static std::string GetFamily(std::string key) {
        const auto leaveOut = [&](const engine::EnumNames& names) {
            // A name is removed only at the start or the end of the key, and the start is tried
            // first. So tank.Koalitsia becomes "tank." and Gold_chest becomes "_chest".
            for (const auto& entry : names.GetEntries())
                if (key.starts_with(entry.name))
                    key.erase(0, entry.name.size());
                else if (key.ends_with(entry.name))
                    key.resize(key.size() - entry.name.size());
        };
        leaveOut(NamesOf(ChestsType()));
        leaveOut(NamesOf(TankType()));
        // This makes daily_mission_PickUpBoxes and daily_mission_DriveMiles the same, so the
        // second test needs to name just one of them.
        leaveOut(NamesOf(DailyMissionType()));
        // Digits go wherever they stand, so tank_level_3 becomes "tank_level_". Keys that differ
        // only in digits therefore count as one family, and one entry covers them all.
        std::erase_if(key, [](char sign) { return sign >= '0' && sign <= '9'; });
        return key;
    }

    std::vector<OldValue> values;
};

TEST_F(SavedValuesTest, ReadsAllValuesThatOlderVersionsHaveSaved) {
    Run run(folder);
    // The list can be made only now, because it takes the addresses of fields in managers that
    // belong to the running game.
    ListValues();
    engine::Store& store = run.game.device.store;
    // All entries are checked in the same game. The store is emptied between them, but the clock
    // that some checks set keeps its time, so a check that depends on the time must set it itself.
    for (const OldValue& value : values) {
        store.DeleteAll();
        // Without this step, an entry whose expected value is also the default would pass even if
        // the game never read the key.
        EXPECT_FALSE(value.isRead()) << value.key;
        // The check may itself have written something, such as a battle count or the progress of a
        // mission, so the store is emptied a second time.
        store.DeleteAll();
        if (const int* number = std::get_if<int>(&value.saved))
            store.SetInt(value.key, *number);
        else if (const float* number = std::get_if<float>(&value.saved))
            store.SetFloat(value.key, *number);
        else
            store.SetText(value.key, std::get<std::string>(value.saved));
        EXPECT_TRUE(value.isRead()) << value.key
                                    << " was renamed, or has another form now. Players would lose it.";
    }
}

TEST_F(SavedValuesTest, TheListContainsAllValuesThatTheGameSaves) {
    // Both rounds use the same folder, so the evening continues from what the morning has saved.
    // The hour is also handed to the newcomer, which gives the two rounds different arguments.
    for (const int hour : {9, 20}) {
        DateTime::SetNow(DateTime(2030, 5, 1, hour, 0, 0, DateTime::Kind::Local));
        Run run(folder);
        run.Start();
        Diary diary;
        Newcomer(run.game, diary, unsigned(hour), {}).PlayMatches(2);
    }
    // The file is read after both games have ended and before the next one starts, so it contains
    // just what the played matches have left.
    const engine::StoreFile::Values saved = engine::StoreFile(folder).OpenForReading();
    // A game is needed again because ListValues asks its managers. Only the keys are used here,
    // and none of the checks is called.
    Run run(folder);
    ListValues();
    // Saved keys are compared by family, so a tank or a day that the list doesn't mention is still
    // recognised.
    std::set<std::string> known;
    for (const OldValue& value : values)
        known.insert(GetFamily(value.key));
    // The list lacks keys that are for reports or other companies, never read, or checked by other tests.
    for (const char* key :
         {"BATTLE_ID", "GAME_IN_PROGRESS", "GAME_LOCATION", "GAME_MODE", "FIRST_LAUNCH", "appsflyer_id",
          "IABTCF_gdprApplies", "device_notices", "device_notice_number", "store_checksum", "sound_key",
          "music_key", "cmpwas", "daily_mission_DriveMiles", "open_tanks_64", "open_weapon_64"})
        known.insert(GetFamily(key));
    for (const auto& [key, value] : saved) {
        const bool isReport = key.starts_with("TrackedEvent:") || key.starts_with("/google/");
        // These keys count how often each joke was shown after a match.
        const bool isJoke = key.starts_with("ui.result.");
        // The comparison goes in one direction: a listed key that these matches didn't save is no
        // failure.
        EXPECT_TRUE(isReport || isJoke || known.contains(GetFamily(key)))
            << key << " is new. Add it to ListValues with a value, and how the game reads it.";
    }
}

}
}
