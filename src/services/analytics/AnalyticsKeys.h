/*
 * Gathers the texts that analytics reports are made of, without any logic. The outer struct holds
 * mainly event names and values, ParametersKeys the names of the fields inside an event, and the
 * smaller structs the values that one field can take. AnalyticsManager uses these constants both
 * as event names and as keys of the parameters it fills in before sending. Each text constant is a
 * plain pointer to characters, so == between two of them compares addresses; compare the texts
 * instead. Several constants share one text on purpose or by overlap, and reports can't tell those
 * apart.
 */
#pragma once

#include <array>

namespace GameFlow {

/// Names of events, parameters and values in analytics reports. Don't correct the misspelled ones: later
/// reports wouldn't match earlier ones any more.
struct AnalyticsKeys {
    // The trailing underscore makes this a prefix: with a level number behind it, it reads like
    // "complete_level_25". AppsFlyerAnalyticsServiceImplementor::NeedToSendLevelComplete tells
    // which level numbers count.
    static constexpr auto LEVEL_FINISHED_APPSFLYER = "complete_level_";

    static constexpr auto SHOT_MADE = "shot_made";
    static constexpr auto GAME_VALUES_CHANGE = "game_values_change";

    static constexpr auto VIDEO_TIME = "video_time";
    static constexpr auto VIDEO_REQUEST = "video_request";
    static constexpr auto INTERSTITIAL_REQUEST = "interstitial_request";
    static constexpr auto INTERSTITIAL_TIME = "interstitial_time";

    static constexpr auto OFFERWALL_POPUP_SHOW = "offerwall_popup_show";
    static constexpr auto OFFERWALL_POPUP_SKIP = "offerwall_popup_skip";
    static constexpr auto OFFERWALL_POPUP_CLICK = "offerwall_popup_click";
    static constexpr auto OFFERWALL_BUTTON_CLICK = "offerwall_button_click";
    static constexpr auto OFFERWALL_GET_REWARD = "offerwall_get_reward";
    static constexpr auto OFFERWALL_ENTER = "offerwall_enter";

    static constexpr auto HARD_CURRENCY = "hard_currency";
    // UnlockTypes::COINS below carries the same text, so "soft_currency" in a report can stand for
    // an event's currency or for a way to unlock something, depending on the field.
    static constexpr auto SOFT_CURRENCY = "soft_currency";
    static constexpr auto AMOUNT = "amount";

    static constexpr auto TUTORIAL_STEP_COMPLETED = "tutorial_step_completed";
    static constexpr auto TUTORIAL_START = "tutorial_start";
    static constexpr auto TUTORIAL_FINISH = "tutorial_finish";
    static constexpr auto MATCH_START = "match_start";
    static constexpr auto MATCH_FINISH = "match_finish";
    static constexpr auto MATCH_ALTERNATIVE_FINISH = "match_alternative_finish";
    static constexpr auto MATCH_ALTERNATIVE_START = "match_alternative_start";
    // These two say level in code but battle in reports. Search the reports for
    // "player_battle_start" and "player_battle_finish", not for the constants' names.
    static constexpr auto LEVEL_START = "player_battle_start";
    static constexpr auto LEVEL_FINISH = "player_battle_finish";
    static constexpr auto TurnOver = "turn_over";

    static constexpr auto UNLOCK_CONTENT = "unlock_content";
    static constexpr auto MODE_UNLOCK = "mode_unlock";
    // Shorter in reports than in code: the content itself isn't part of this text, so it has to
    // come from the parameters.
    static constexpr auto UPGRADE_CONTENT = "upgrade";
    static constexpr auto EARN_INGAME_CURRENCY = "earn_ingame_currency";

    static constexpr auto SOCIAL_POPUP_TRY = "social_popup_try";
    static constexpr auto SOCIAL_POPUP_SHOW = "social_popup_show";
    static constexpr auto SOCIAL_POPUP_SKIP = "social_popup_skip";
    static constexpr auto SOCIAL_POPUP_COMPLETED = "social_popup_completed";

    // The texts begin with "sessions", in the plural, while Marketing::SESSION_COUNT begins with
    // "session". Joining that prefix with 3 gives "session_count_3", which is another name than
    // this one.
    static constexpr auto SESSION_COUNT_3 = "sessions_count_3";
    static constexpr auto SESSION_COUNT_10 = "sessions_count_10";
    static constexpr auto SESSION_COUNT_15 = "sessions_count_15";
    static constexpr auto SESSION_COUNT_20 = "sessions_count_20";
    static constexpr auto SESSION_COUNT_30 = "sessions_count_30";
    // Here prefix and full names agree: Marketing::MATCHES_COUNT joined with 7 gives exactly
    // "matches_count_7". The steps differ from those of the sessions, so the two groups can't
    // share one list of numbers.
    static constexpr auto MATCHES_COUNT_1 = "matches_count_1";
    static constexpr auto MATCHES_COUNT_3 = "matches_count_3";
    static constexpr auto MATCHES_COUNT_7 = "matches_count_7";
    static constexpr auto MATCHES_COUNT_15 = "matches_count_15";
    static constexpr auto MATCHES_COUNT_30 = "matches_count_30";
    static constexpr auto MATCHES_COUNT_60 = "matches_count_60";
    static constexpr auto MATCHES_COUNT_80 = "matches_count_80";
    static constexpr auto MATCHES_COUNT_100 = "matches_count_100";

    static constexpr auto REVIVE_USED = "revive_used";
    static constexpr auto REVIVE_DECLINE = "revive_decline";
    static constexpr auto TOURNAMENT_REVIVE_ACCEPT = "tournament_revive_accept";
    static constexpr auto TOURNAMENT_REVIVE_DECLINE = "tournament_revive_decline";
    // The texts are names of difficulties and mention neither a wave nor that it was cleared. Wave
    // 1 is reported as "easy", wave 2 as "normal" and wave 3 as "legendary".
    static constexpr auto WAVE_1_CLEAR = "easy";
    static constexpr auto WAVE_2_CLEAR = "normal";
    static constexpr auto WAVE_3_CLEAR = "legendary";

    static constexpr auto DAILY_GIFT_CLAIMED = "daily_gift_claimed";
    // ActivityType::DAILY_MISSION and ItemFlowSource::DailyMission repeat this text. A change here
    // alone would split one activity into two names.
    static constexpr auto DAILY_MISSION = "daily_mission";
    // The constant speaks of a quest, the report of a mission, which keeps it next to
    // "daily_mission" when names are sorted.
    static constexpr auto DAILY_QEST_CLAIMED = "daily_mission_claimed";
    static constexpr auto DAILY_CHEST_COMPLITED = "daily_chest_complited";
    static constexpr auto DAILY_CHEST_CLAIMED = "daily_chest_claimed";
    static constexpr auto DAILY_MISSION_POPUP_SHOW = "daily_mission_popup_show";

    static constexpr auto CARDS_MENU = "cards_menu";
    static constexpr auto CARDS_SHOP = "cards_shop";
    static constexpr auto CHESTS_SHOP = "chests_shop";
    static constexpr auto SESSION = "session";
    static constexpr auto SETTINGS = "settings";
    static constexpr auto BUY = "buy";
    static constexpr auto AD = "ad";
    static constexpr auto USE = "use";
    static constexpr auto GIFT = "gift";

    // AnalyticsManager::SendItemFlowEvent sends this event. Its fields are ItemID, Category,
    // Source, Value, Screen and Action from ParametersKeys.
    static constexpr auto ITEM_FLOW = "item_flow";
    // AnalyticsManager::SendTechData uses this as the event's name, but remembers that it was sent
    // under a text of its own. Renaming the event here therefore doesn't make a device that has
    // already reported send it again.
    static constexpr auto TechData = "tech_data";
    // Another prefix, as the trailing underscore shows: with day 1 from
    // RETENTION_DAYS_EVENT_NUMBERS behind it, it reads "retention_1".
    static constexpr auto RETENTION_PREFIX = "retention_";

    static constexpr auto COINS_BANK_ENTER = "coins_bank_enter";
    static constexpr auto GEMS_BANK_ENTER = "gems_bank_enter";
    static constexpr auto SETTINGS_ENTER = "settings_enter";
    static constexpr auto CHEST_MENU_ENTER = "chest_menu_enter";
    // Verb and noun swap places between constant and text. ItemFlowSource::ChestOpen has the same
    // text, there as the origin of an item rather than as an event.
    static constexpr auto CHEST_OPEN = "open_chest";
    static constexpr auto CHEST_OPEN_ADS = "open_chest_ads";
    static constexpr auto GET_INMATCH_CHEST = "get_inmatch_chest";

    static constexpr auto WEAPON_CHANGE = "weapon_change";
    static constexpr auto MOVEMENT_FACT = "movement_fact";
    static constexpr auto MOVEMENT_DISTANCE = "movement_distance";

    static constexpr auto NOTIFICATION_POPUP = "notification_popup";
    // The text leaves out the popup and equals ActivityType::RATE_US.
    static constexpr auto RATE_US_POPUP = "rate_us";

    static constexpr auto VIDEO_ADS_AVAILABLE = "video_ads_available";
    static constexpr auto VIDEO_ADS_STARTED = "video_ads_started";
    static constexpr auto VIDEO_ADS_WATCH = "video_ads_watch";
    // The same text as ParametersKeys::FB_AD_TYPE; likewise PLACEMENT below equals
    // ParametersKeys::PLACEMENT. Either constant reaches the same field.
    static constexpr auto AD_TYPE = "ad_type";
    static constexpr auto PLACEMENT = "placement";
    // Not interchangeable with ParametersKeys::RESULT, whose text is "player_result".
    // AnalyticsManager::SendPopup reports how a popup ended under "result", the text of this one.
    static constexpr auto RESULT = "result";

    static constexpr auto CONNECTION = "connection";
    static constexpr auto NETWORK = "network";
    static constexpr auto CREOID = "creo_id";
    static constexpr auto MATCHMAKING = "matchmaking";
    // The same text as ParametersKeys::LevelNumber, which AnalyticsManager writes into every
    // event. A value that a caller stores under this name is replaced there.
    static constexpr auto LEVEL_NUMBER = "level_number";

    // Reasons why a popup opened, and results with which it closed.
    static constexpr auto PopupShowReasonInternetNotReachable = "internet_not_reachable";
    static constexpr auto PopupShowReasonAdsNoVideo = "ads_no_video";
    static constexpr auto PopupShowReasonOpenMainMenu = "open_main_menu";
    // The text has "open" in front although the constant doesn't, in line with the neighbouring
    // reasons for the main menu, the hangar and the shop.
    static constexpr auto PopupShowReasonGameWindow = "open_game_window";
    static constexpr auto PopupShowReasonOpenHangar = "open_hangar";
    static constexpr auto PopupShowReasonOpenShop = "open_shop";
    static constexpr auto PopupShowReasonProposal = "show_proposal";
    static constexpr auto PopupShowReasonTutorAim = "show_tutor_aim";
    static constexpr auto PopupShowReasonTutorMove = "show_tutor_move";
    static constexpr auto PopupShowReasonBreakMultiplayerGame = "break_multiplayer_game";
    static constexpr auto PopupShowReasonDeathInGame = "death_in_game";
    static constexpr auto PopupShowReasonUpgradeWeapon = "upgrade_weapon";
    static constexpr auto PopupShowReasonUpgradeTank = "upgrade_tank";
    static constexpr auto PopupShowReasonBuyTank = "buy_tank";
    static constexpr auto PopupShowReasonClaimGift = "claim_gift";
    static constexpr auto PopupShowReasonOpenAdsChest = "open_ads_chest";
    static constexpr auto PopupShowReasonStartGame = "start_game";
    static constexpr auto PopupShowReasonLeaveGame = "leave_game";
    static constexpr auto PopupShowReasonFindGame = "find_game";
    static constexpr auto PopupShowReasonChangeGameState = "change_game_state";

    // AnalyticsManager reports an opening popup with this same word as its result. Rows with
    // "show" thus count openings, while the other results below belong to closings; a popup that
    // closes with "show" would be counted as one more opening.
    static constexpr auto PopupResultHideShow = "show";
    static constexpr auto PopupResultHideClickClose = "close";
    static constexpr auto PopupResultHideClickAccept = "accept";
    static constexpr auto PopupResultHideClickGet = "get";

    /// Days after the first start. PlayTime saves the last one on which the player has played.
    static constexpr std::array RETENTION_DAYS_EVENT_NUMBERS = {1, 2};

    // Never read: days and visits after which an event could report that the player has come back.
    static constexpr std::array RETURN_DAYS_EVENT_NUMBERS = {1};
    // An array like the ones above although it has a single entry, so that code can loop over it
    // and more numbers can be added without changing its form.
    static constexpr std::array RETURN_COUNT_EVENT_NUMBERS = {5};

    // Names of the fields inside an event, together with some of the values they take. Constants
    // in capitals and in mixed case overlap: SOURCE and Source, VALUE and Value, HP and Hp,
    // STEP_NAME and StepName have equal texts in pairs. Before adding a field, search by its text,
    // not by the constant's name.
    struct ParametersKeys {
        static constexpr auto STRING_VALUE = "string_value";
        // Three separate fields: "currency", "currency_type" and "currency_amount". The first
        // isn't a short form of the second, so a report that filters on one misses the other.
        static constexpr auto CURRENCY_KEY = "currency";
        static constexpr auto CURRENCY_TYPE = "currency_type";
        static constexpr auto CURRENCY_AMOUNT = "currency_amount";
        static constexpr auto CONTENT_TYPE = "content_type";
        static constexpr auto CONTENT_CLASS = "content_class";
        static constexpr auto UNLOCK_TYPE = "unlock_type";
        static constexpr auto UPGRADE_VALUE = "upgrade_value";
        static constexpr auto MINUTES_GAME = "minutes_in_game";
        static constexpr auto PLACEMENT = "placement";
        static constexpr auto SIZE = "size";
        static constexpr auto MODE_TYPE = "mode_type";
        static constexpr auto ACTIVITY_TYPE = "activity_type";
        static constexpr auto POSITIVE = "positive";
        static constexpr auto NEGATIVE = "negative";
        static constexpr auto WEAPON_TYPE = "weapon_type";
        static constexpr auto WEAPON_LEVEL = "weapon_level";
        static constexpr auto APPSFLYER_ID = "appsflyer_id";
        static constexpr auto MEDIA = "media";
        static constexpr auto INTERNET = "internet";
        static constexpr auto SOURCE = "source";
        static constexpr auto TUTORIAL_ID = "tutorial_id";
        static constexpr auto STATE = "state";
        static constexpr auto SLOT_NUMBER = "slot_number";
        static constexpr auto MISSION_ID = "mission_id";
        // The two rewards drop the mission from their texts, while the identifier above keeps it.
        static constexpr auto MISSION_REWARD = "reward";
        static constexpr auto MISSION_REWARD_TYPE = "reward_type";
        static constexpr auto ACTION_NAME = "action_name";

        // Parameters that are sent with every event.
        static constexpr auto ClientTime = "client_time";
        // AnalyticsManager::AddCommonParameters assigns these after the caller has filled the
        // event, so a value that the caller stored under one of these names is lost. Don't reuse
        // them for something specific to one event.
        static constexpr auto SoftBalance = "soft_balance";
        static constexpr auto HardBalance = "hard_balance";
        static constexpr auto PlayerID = "player_id";
        static constexpr auto SoundSettings = "sound_settings";
        static constexpr auto MusicSettings = "music_settings";
        static constexpr auto BattleCnt = "battle_cnt";
        static constexpr auto PlayTime = "play_time";
        static constexpr auto AbGroup = "ab_group";

        // Parameters of turns and matches.
        static constexpr auto Bullet = "bullet";
        static constexpr auto Dmg = "dmg";
        static constexpr auto Drop = "drop";
        static constexpr auto Fuel = "fuel";
        static constexpr auto PerfectShoot = "perfect_shoot";
        static constexpr auto BattleID = "battle_id";
        static constexpr auto MatchType = "match_type";
        static constexpr auto Time = "time";
        // Belongs to the common parameters too: AnalyticsManager sets it to the map level during
        // the story and its tutorial, and to an empty text in other modes.
        static constexpr auto LevelNumber = "level_number";
        static constexpr auto FromDrop = "from_drop";
        static constexpr auto TurnNumber = "turn_number";
        static constexpr auto PlayerType = "player_type";

        // Parameters that describe the device.
        static constexpr auto Ram = "ram";
        static constexpr auto GPUName = "gpu_name";
        static constexpr auto CPUName = "cpu_name";
        static constexpr auto CPUCores = "cpu_cores";
        // Filled in megahertz by AnalyticsManager::SendTechData; memory goes out in megabytes in
        // the same event.
        static constexpr auto CPUFreq = "cpu_freq";
        static constexpr auto Resolution = "resolution";
        // Dots per inch, as AnalyticsManager::SendTechData fills it.
        static constexpr auto Density = "density";

        // Sent as a pair by AnalyticsManager::SendTutorialEvent: step 3 gives the name
        // "3_targeting" and the number 3. STEP_NAME and STEP_NUMBER further down have the same
        // texts.
        static constexpr auto StepName = "step_name";
        static constexpr auto StepNumber = "step_number";

        static constexpr auto ItemID = "item_id";
        static constexpr auto Category = "category";
        static constexpr auto Source = "source";
        static constexpr auto Value = "value";
        static constexpr auto Screen = "screen";
        static constexpr auto Action = "action";

        static constexpr auto TournamentDifficulty = "tournament_difficulty";
        static constexpr auto TournamentWave = "tournament_wave";
        static constexpr auto Duration = "duration";
        static constexpr auto FinishReason = "finish_reason";
        // The mixed-case names say "foe_tank" and "player_tank_level" where the ones in capitals
        // say "enemy_tank" and "player_tank_lvl". These are different fields in reports, so
        // replacing one style by the other would break a series of data.
        static constexpr auto FoeTank = "foe_tank";
        static constexpr auto PlayerTankLevel = "player_tank_level";
        static constexpr auto FoeTankLevel = "foe_tank_level";
        // TURNS below has the same text. One event can't carry both a number of shots and a number
        // of turns, as they would meet in one field.
        static constexpr auto Shots = "shots";
        static constexpr auto ChestDrop = "chest_drop";
        static constexpr auto ChestLoot = "chest_loot";
        static constexpr auto Hp = "hp";
        static constexpr auto ReviveType = "revive_type";
        static constexpr auto Hits = "hits";
        static constexpr auto LevelRandom = "level_random";
        // The constant speaks of joining a game, the text of a time; the reported field is
        // "join_time".
        static constexpr auto JoinGame = "join_time";

        static constexpr auto ANGLE = "angle";
        static constexpr auto POWER = "power";
        static constexpr auto WEAPON_ID = "weapon_id";
        static constexpr auto DAMAGE_DONE_ENEMY = "damage_done_enemy";
        static constexpr auto DAMAGE_DONE_PLAYER = "damage_done_player";

        static constexpr auto GAME_VALUES_EVENT = "game_values_event";
        static constexpr auto PAID_VALUES_SPEND = "paid_values_spend";
        static constexpr auto PAID_VALUES_RECEIVE = "paid_values_receive";
        static constexpr auto VALUE_TYPE = "value_type";
        static constexpr auto FREE_VALUES_SPEND = "free_values_spend";
        static constexpr auto FREE_VALUES_RECEIVE = "free_values_receive";
        static constexpr auto UPGRADE_LVL = "upgrade_lvl";
        static constexpr auto CONTENT = "content";
        static constexpr auto COINS = "coins";
        static constexpr auto GEMS = "gems";

        static constexpr auto FIRST_TANK = "first_tank";
        static constexpr auto FIRST_TANK_LVL = "first_tank_lvl";
        static constexpr auto SECOND_TANK = "second_tank";
        static constexpr auto SECOND_TANK_LVL = "second_tank_lvl";
        static constexpr auto BOXES_FETCHED = "boxes_fetched";
        static constexpr auto HP = "hp";
        static constexpr auto REVIVE = "revive";
        // Reported as "shots", just like Shots above.
        static constexpr auto TURNS = "shots";
        // The prefix keeps it apart from the "result" of popups and from "result_type" below.
        static constexpr auto RESULT = "player_result";
        static constexpr auto FIRST_STEP = "first_step";
        static constexpr auto ENEMY_TANK_LVL = "enemy_tank_lvl";
        static constexpr auto ENEMY_TANK = "enemy_tank";
        static constexpr auto PLAYER_TANK_LVL = "player_tank_lvl";
        static constexpr auto PLAYER_TANK = "player_tank";
        // Reports call the location "terrain"; no field named after the constant goes out through
        // it.
        static constexpr auto LOCATION_ID = "terrain";
        static constexpr auto MATCHES_COUNT = "matches_count";
        static constexpr auto MATCH_TYPE = "match_type";
        static constexpr auto RESULT_TYPE = "result_type";
        // One value is in capitals and the other isn't. Filters that heed case need "WIN" and
        // "lose" exactly as written.
        static constexpr auto WIN = "WIN";
        static constexpr auto DEFEAT = "lose";
        static constexpr auto REVIVE_TYPE = "revive_type";
        // This text isn't ASCII, and UnlockTypes::FREE repeats it. Saving the file in another
        // encoding would change the reported bytes and so the value.
        static constexpr auto FREE = "免费";

        static constexpr auto NAME = "name";
        static constexpr auto REVENUE = "revenue";
        static constexpr auto VIDEO = "video";
        static constexpr auto VALUE = "value";
        // AnalyticsManager::SendPopup fills it on opening and on closing alike, so both rows of
        // one popup can be grouped by their reason.
        static constexpr auto SHOW_REASON = "show_reason";
        static constexpr auto RATE_RESULT = "rate_result";
        static constexpr auto RATE_MODE = "rate_mode";

        static constexpr auto TOURNAMENT = "tournament";
        static constexpr auto TOURNAMENT_LEVEL = "tournament_lvl";
        static constexpr auto WAVE_LEVEL = "wave_lvl";
        static constexpr auto TOURNAMENT_RESET_TYPE = "tournament_reset_type";
        static constexpr auto ONE = "one";
        static constexpr auto MANY = "many";
        static constexpr auto REWARD_COUNT = "revard_count";
        static constexpr auto IVITES_COUNT = "invites_count";
        static constexpr auto INSTAGRAM_TYPE = "instagram_type";

        static constexpr auto STEP_NAME = "step_name";
        static constexpr auto STEP_NUMBER = "step_number";
        // The number follows directly in "tank1" and "content_type_lvl1", but after an underscore
        // in "content_type_1". Take these constants instead of building the texts with one common
        // rule.
        static constexpr auto TANK_1 = "tank1";
        static constexpr auto TANK_1_LEVEL = "tank1_level";
        static constexpr auto TANK_2 = "tank2";
        static constexpr auto TANK_2_LEVEL = "tank2_level";
        static constexpr auto CONTENT_TYPE_1 = "content_type_1";
        static constexpr auto CONTENT_TYPE_2 = "content_type_2";
        static constexpr auto CONTENT_TYPE_LEVEL = "content_type_lvl";
        static constexpr auto CONTENT_TYPE_LEVEL_1 = "content_type_lvl1";
        static constexpr auto CONTENT_TYPE_LEVEL_2 = "content_type_lvl2";

        static constexpr auto VS_FRIENDS_MODE = "vs_friend_mode";
        // This text and MODE_NAME_MULTIPLAYER differ in spelling as well as in the ending, so
        // neither can be derived from the other.
        static constexpr auto MULTIPLAYER_MODE = "mulitplayer_mode";
        static constexpr auto TOURNAMENT_MODE = "tournament_mode";
        static constexpr auto DAY = "day";

        static constexpr auto FB_AD_TYPE = "ad_type";
        static constexpr auto FB_BANNER = "banner";
        static constexpr auto FB_INTERSTITIAL = "interstitial";
        // More specific than VIDEO above, whose text is just "video".
        static constexpr auto FB_VIDEO = "rewarded_video";
        static constexpr auto FB_NATIVE = "native";

        // The field's name; the three constants after it are its values. They lack the "_mode"
        // ending of VS_FRIENDS_MODE and TOURNAMENT_MODE, which are texts of their own.
        static constexpr auto MODE_NAME = "mode_name";
        static constexpr auto MODE_NAME_VS_FRIEND = "vs_friend";
        static constexpr auto MODE_NAME_MULTIPLAYER = "multiplayer";
        static constexpr auto MODE_NAME_TOURNAMENT = "tournament";

        // Ways to unlock content. COINS means "soft_currency" here but "coins" in CurrencyType and
        // in ParametersKeys itself, so the struct in front of the name decides what is reported.
        // GEMS is "gems" in all three.
        struct UnlockTypes {
            static constexpr auto INGAME_PURCHASE = "ingame_purchase";
            static constexpr auto FREE = "免费";
            static constexpr auto COINS = "soft_currency";
            static constexpr auto GEMS = "gems";
        };

        struct CurrencyType {
            static constexpr auto COINS = "coins";
            static constexpr auto GEMS = "gems";
            static constexpr auto PUMPKINS = "pumpkins";
        };

        // What the player did. The values are plain texts, so nothing at compile time stops one
        // from being passed for another field.
        struct ActivityType {
            static constexpr auto MATCH = "match";
            static constexpr auto MISSION = "mission";
            static constexpr auto DAILY_MISSION = "daily_mission";
            static constexpr auto DAILY_REWARD = "daily_reward";
            static constexpr auto FREE_CHEST = "free_chest_for_timer";
            static constexpr auto HEROIC_CHEST = "heroic_chest";
            static constexpr auto EPIC_CHEST = "epic_chest";
            static constexpr auto LEGENDARY_CHEST = "legendary_chest";
            static constexpr auto SHOP = "shop";
            static constexpr auto OFFERWALL = "offerwall";
            static constexpr auto TANK_ACHIEVEMENT = "tank_achievement";
            static constexpr auto RATE_US = "rate_us";
            // Spelled differently from ItemFlowSource::Tournament; the two can't be joined by
            // comparing texts.
            static constexpr auto TOURNAMENT_REWARD = "tournament_reward";
            static constexpr auto TOURNAMENT_RESET = "tournament_reset";
        };

        struct ContentClass {
            static constexpr auto TANK = "tank";
            static constexpr auto WEAPON = "weapon";
        };

        struct SocialSourceType {
            static constexpr auto INVITE = "invite";
            static constexpr auto INSTAGRAM = "instagram";
        };

        // Names the switch alone, while SettingsAction joins switch and state. Vibration is
        // "taptic" here and "vibration_on" or "vibration_off" there.
        struct SettingsType {
            static constexpr auto SOUND = "sound";
            static constexpr auto MUSIC = "music";
            static constexpr auto TAPTIC = "taptic";
        };

        // Texts, not booleans: AnalyticsManager reports its sound and music settings as 0 or 1
        // instead. A macro named TRUE, FALSE, YES or NO that is defined before this header would
        // replace the names and break the build, so mind the order of includes.
        struct DefaultParametersValues {
            static constexpr auto FALSE = "false";
            static constexpr auto TRUE = "true";
            static constexpr auto NONE = "none";
            static constexpr auto YES = "yes";
            static constexpr auto NO = "no";
        };
    };

    // The first two are prefixes that need a number behind them. MATCHES_COUNT here ends in an
    // underscore, unlike ParametersKeys::MATCHES_COUNT, which is a complete field name.
    struct Marketing {
        static constexpr auto SESSION_COUNT = "session_count_";
        static constexpr auto MATCHES_COUNT = "matches_count_";
        static constexpr auto FB_AD_CLICK = "AdClick";
        static constexpr auto FB_AD_IMPRESSION = "AdImpression";
    };

    struct Events {
        static constexpr auto HALLOWEEN_QUEST_COMPLETED = "halloween_quest_completed";
        static constexpr auto EVENT_BAR = "bar";
        static constexpr auto EVENT_PERCENT = "percent";
        static constexpr auto HALLOWEEN_MENU_ENTER = "halloween_menu_enter";
    };

    // Values for the Source field of "item_flow". AnalyticsManager::SendItemFlowEvent takes them
    // as plain strings and passes them on unchecked.
    struct ItemFlowSource {
        static constexpr auto DailyMission = "daily_mission";
        static constexpr auto ChestOpen = "open_chest";
        static constexpr auto Battle = "battle";
        static constexpr auto Shop = "shop";
        static constexpr auto Tournament = "tournamebt_reward";
    };

    // Values for the Category field of the same event. For cards the words swap places: CardTank
    // is "tank_card", whereas Tank alone is the vehicle itself.
    struct ItemFlowCategory {
        static constexpr auto Chest = "chest";
        static constexpr auto CardTank = "tank_card";
        static constexpr auto CardWeapon = "weapon_card";
        static constexpr auto Tank = "tank";
    };

    // Switch and new state in one text, so each direction is a value of its own. The last two name
    // no state.
    struct SettingsAction {
        static constexpr auto MusicOn = "music_on";
        static constexpr auto MusicOff = "music_off";
        static constexpr auto SoundOn = "sound_on";
        static constexpr auto SoundOff = "sound_off";
        static constexpr auto VibrationOn = "vibration_on";
        static constexpr auto VibrationOff = "vibration_off";
        static constexpr auto NotificationOn = "notification_on";
        static constexpr auto NotificationOff = "notification_off";
        static constexpr auto GDPR = "gdpr";
        static constexpr auto CMP = "cmp";
    };
};

/// Names of user properties: facts about the player that analytics services store apart from events.
struct UserPropertyKeys {
    // Reports say "rewarded" where the code says video. AnalyticsManager::SetUserProperty takes
    // values as text, so these counts have to be converted before they are passed.
    static constexpr auto VIDEO_WATCH_COUNT = "rewarded_watch_count";
    static constexpr auto VIDEO_START_COUNT = "rewarded_start_count";
    static constexpr auto INTERSTITIAL_WATCH_COUNT = "interstitial_watch_count";
    // Firebase accepts names of user properties up to 24 characters long, and this one has exactly
    // 24; a longer name would be refused.
    static constexpr auto INTERSTITIAL_START_COUNT = "interstitial_start_count";
    static constexpr auto TOTAL_SPEND_GEMS = "total_spend_gems";
    static constexpr auto TOTAL_SPEND_COINS = "total_spend_coins";
    static constexpr auto TOTAL_EARNED_GEMS = "total_earned_gems";
    static constexpr auto TOTAL_EARNED_COINS = "total_earned_coins";
    // Counted in minutes, unlike the "playtime" property that AnalyticsManager sets in whole
    // seconds.
    static constexpr auto TOTAL_MINUTES_IN_GAME = "total_minutes_in_game";
    static constexpr auto SESSIONS_COUNT = "sessions_count";
    static constexpr auto MATCHES_COUNT = "matches_count";
    static constexpr auto CHEATERS = "cheaters";
    static constexpr auto COINS_ACCOUNT = "coins_account";
    static constexpr auto GEMS_ACCOUNT = "gems_account";
    static constexpr auto MINUTES_CURRENT_SESSION = "minutes_current_session";
    static constexpr auto HALLOWEEN_REWARD_COUNT = "halloween_reward_count";
};

}
