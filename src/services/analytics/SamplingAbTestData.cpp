/*
 * Builds tables that say, for each analytics service, which share of which events could be
 * dropped. Two lists of event names are the source: Advertising fills the default record and the
 * attribution entries, and Playing fills the backend entry of the custom table. The base class and
 * its override return the same two keys, so a caller gets either table in the same shape, with its
 * own copies of the names.
 */
#include "services/analytics/SamplingAbTestData.h"

namespace GameFlow {

namespace {

// Keys of both tables. They are plain text, not derived from a C++ type, so renaming a class
// doesn't change them.
constexpr const char* Attribution = "Modules.AppsFlyer.AppsFlyerAnalyticsServiceImplementor";
constexpr const char* Backend = "Modules.Firebase.FirebaseAnalyticsServiceImplementor";

// The last ones belong to a store in which this game is not sold.
const std::vector<std::string> Advertising = {
    "mopub_interstitial_availability_check", "level_finish", "sublevel_finish", "level_start",
    "sublevel_start", "mopub_interstitial_request", "mopub_interstitial_answer", "mopub_video_request",
    "mopub_video_answer", "mopub_interstitial_show", "mopub_video_show", "mopub_video_availability_check",
    "mopub_interstitial_click", "mopub_video_click", "mopub_banner_availability_check", "mopub_banner_show",
    "mopub_banner_click", "af_mopub_video_reward_placement_show", "af_mopub_video_reward", "matches_count_1",
    "matches_count_3", "matches_count_7", "matches_count_15", "matches_count_30", "sessions_count_3",
    "matches_count_60", "matches_count_80", "matches_count_100", "sessions_count_10", "sessions_count_15",
    "sessions_count_20", "sessions_count_30", "chests9_finish", "chest_finish", "lottery_finish",
    "upgrade_purchased", "collection_open_by_button", "collection_item_selected", "piggy_bank_finish",
    "mopub_interstitial_try_show", "mopub_interstitial_close", "mopub_video_try_show", "mopub_video_close",
    "mopub_interstitial_expire", "mopub_video_expire", "max_interstitial_availability_check",
    "max_interstitial_request", "max_interstitial_answer", "max_video_request", "max_video_answer",
    "max_interstitial_show", "max_video_show", "max_video_availability_check", "max_interstitial_click",
    "max_video_click", "max_banner_availability_check", "max_banner_show", "max_banner_click",
    "af_max_video_reward_placement_show", "af_max_video_reward", "max_interstitial_try_show",
    "max_interstitial_close", "max_video_try_show", "max_video_close",
    "huawei_interstitial_availability_check", "huawei_interstitial_request", "huawei_interstitial_answer",
    "huawei_video_request", "huawei_video_answer", "huawei_interstitial_show", "huawei_video_show",
    "huawei_video_availability_check", "huawei_interstitial_click", "huawei_video_click",
    "huawei_banner_availability_check", "huawei_banner_show", "huawei_banner_click",
    "af_huawei_video_reward_placement_show", "af_huawei_video_reward", "huawei_interstitial_close",
    "huawei_video_close"};
// Counts the names before the first huawei one: index 63 is max_video_close and index 64 is
// huawei_interstitial_availability_check. Adding or removing a name before that point must change
// this number too.
constexpr int OfOurStores = 64;

const std::vector<std::string> Playing = {
    "shot_made", "game_values_change", "video_time", "video_request", "interstitial_request",
    "interstitial_time", "offerwall_popup_show", "offerwall_popup_skip", "offerwall_popup_click",
    "offerwall_button_click", "offerwall_get_reward", "offerwall_enter", "tutorial_step_completed",
    "tutorial_start", "tutorial_finish", "match_start", "match_finish", "match_alternative_finish",
    "match_alternative_start", "unlock_content", "upgrade_content", "earn_ingame_currency",
    "social_popup_try", "social_popup_show", "social_popup_skip", "social_popup_completed", "revive_used",
    "revive_decline", "tournament_revive_accept", "tournament_revive_decline", "easy", "normal", "legendary",
    "daily_gift_claimed", "daily_mission_complete", "daily_mission_claimed", "daily_chest_complited",
    "daily_chest_claimed", "daily_mission_popup_show", "cards_menu", "session", "coins_bank_enter",
    "gems_bank_enter", "settings_enter", "chest_menu_enter", "get_inmatch_chest", "weapon_change",
    "movement_fact", "movement_distance", "notification_popup", "rate_us_popup"};

}

// Leaves SamplingDropPercent at the 95 of its initializer and copies all 81 names. Advertising is
// filled at program start, so no static object in another source file may rely on this
// constructor.
SamplingAbTestData::SamplingAbTestData() : SamplingDropEvents(Advertising) {}

std::map<std::string, SamplingAbTestData> ModulesSamplingAbTestData::GetSamplingTestDataPerModule() const {
    // The empty braces call the default constructor, so attribution gets 95 percent and all of
    // Advertising. The backend's braces hold two values and call the other constructor, which
    // gives 0 percent and no names.
    return {{Attribution, {}}, {Backend, {0, {}}}};
}

std::map<std::string, SamplingAbTestData> CustomModulesSamplingAbTestData::GetSamplingTestDataPerModule()
    const {
    // The two iterators copy a half-open range, so attribution gets the first 64 of the 81 names.
    // The backend gets 95 percent and Playing, where the base table has 0 and an empty list.
    return {{Attribution, {95, {Advertising.begin(), Advertising.begin() + OfOurStores}}},
            {Backend, {95, Playing}}};
}

}
