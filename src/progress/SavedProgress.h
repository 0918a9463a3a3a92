#pragma once

#include "foundation/Saved.h"

namespace GameFlow {

/// Progress under fixed keys. ProgressManager also stores that of each tank, weapon, chest and tournament.
struct SavedProgress {
    // Changed with AddCoins and AddGems.
    Saved<int> Coins{"coins"};
    Saved<int> Gems{"gems"};
    Saved<float> TotalEarnedCoins{"total_earned_coins"};
    Saved<float> TotalSpendCoins{"total_spend_coins"};  ///< Never read.
    Saved<float> TotalEarnedGems{"total_earned_gems"};  ///< Never read.
    Saved<float> TotalSpendGems{"total_spend_gems"};

    // Tanks that the player has chosen and opened.
    Saved<int> LastSelectTank{"played_tanks", 1};  ///< Never read.
    Saved<int> StoryModeTank{"story_mode_tank", 1};
    Saved<int> TotalUnlockedTanksCount{"opened_tanks_count"};  ///< Never read.

    // Numbers of matches. BattleWinCount includes tournaments only with isNewMissionsAchievementsAllowed.
    Saved<int> BattleWinCount{"BattlesWin"};
    /// Number of battles until a window may interrupt the player again.
    Saved<int> BattlesCountBetweenOffset{"battles_count_between_offset"};
    /// Number of victories since the player got the last chest after a match.
    Saved<int> BattleCountWithSubscribtion{"Battles_with_suscribtion"};
    Saved<int> TournamentBattleCountTries{"tournament_count"};
    Saved<int> HotseatBattleCountTries{"hotseat_count"};
    Saved<int> SingleBattleCountTries{"single_count"};

    // How far the player has come in the story. The last four values are never read.
    Saved<int> MapLevel{"Map_level", 1};  ///< Number of the next level on the map. Level 1 is the tutorial.
    Saved<int> MainStoryLevel{"MainStoryLevel"};  ///< Index of the next level of the story.
    /// MainStoryLevel when the latest match began, for reports. 0 outside of the story.
    Saved<int> IndexLastLevel{"index_last_level"};
    Saved<int> StoryChapter{"StoryChapter"};
    Saved<int> GeneralStoryLevel{"GeneralStoryLevel"};
    Saved<int> LocalStoryLevel{"LocalStoryLevel"};
    Saved<int> CountLoopStory{"CountLoopStory"};

    // Chests and gifts that the player has got, and when.
    Saved<bool> IsFreeChestAdded{"free_chest_added"};
    Saved<int> LastTimerChestNumber{"last_free_chest_number"};
    Saved<DateTime> LastTimerChestDate{"last_free_chest_date"};
    Saved<int> VideoChestAvailabilityByAds{"is_timer_available_by_ads"};
    Saved<bool> IsNeedShowVideoChest{"is_need_show_video_chest"};
    Saved<int> NumberOfResultChest{"number_of_result_chests_purchased"};
    Saved<bool> IsCompletedFreeChest{"CompletedFreeChest"};
    Saved<bool> IsCompletedShowAdsChest{"CompletedFirstAdsChest"};
    Saved<bool> IsCompletedFreeCards{"CompletedFreeCards"};
    Saved<bool> IsFirstGiftReceived{"first_gift_received"};  ///< Never read.

    // When and how often the player was asked to rate, follow or invite, and how often windows were opened.
    Saved<DateTime> LastInstagramDate{"last_instagram_date"};
    Saved<DateTime> LastSecondInstagramDate{"last_second_instagram_date"};
    Saved<DateTime> LastInviteDate{"last_invite_date"};
    Saved<bool> IsSubscribedFirstInstagram{"first_instagram_subscribed"};
    Saved<bool> IsSubscribedSecondInstagram{"second_instagram_subscribed"};
    Saved<int> InvitesCount{"invites_count"};
    Saved<bool> WasPlayerRate{"was_player_rate_us"};  ///< Never read.
    Saved<DateTime> LastPopupRateUsDate{"last_popup_rate_us_date"};
    Saved<bool> IsNotificationsPurchased{"notify_purchased"};
    Saved<int> SettinsViewCount{"Settings_view_count"};  ///< Never read.
    Saved<int> ArsenalViewCount{"Arsenal_view_count"};   ///< Never read.
    Saved<DateTime> LastOfferWallProposalDate{"last_popup_offerwall_proposal_date"};
    Saved<bool> IsOfferwallTypeGenerated{"is_offerwall_type_generated"};        ///< Never read.
    Saved<bool> IsLastFullscreenPopupIsHalfVideo{"lastFullscreenPopupIsHalf"};  ///< Never read.
    /// Whether the player has seen the opening film.
    Saved<bool> WasSuperFoolishPopupClosed{"was_super_foolish_popup_closed"};

    // What the player has done in the tutorials.
    Saved<bool> IsPassedFistMatchTutorial{"passed_tutorial_first_match"};
    Saved<bool> IsPassedTutorialUpgradeWeapon{"passed_tutorial_upgrade_weapon"};
    Saved<bool> IsPassedTutorialFirstUpgradeTank{"passed_tutorial_upgrade_tank"};
    Saved<bool> IsPassedTutorialBuyTank{"passed_tutorial_buy_tank"};
    Saved<bool> TutorIsFistSelectWeapon{"is_fist_select_weapon"};
    Saved<bool> IsAIShotLoop{"is_ai_shot_loop"};

    /// Becomes true a few seconds after the first start. Meant for whether the installation's id was sent.
    Saved<bool> WasSentAppsflyerID{"appsflyer_id_was_sended"};
    Saved<bool> IsEnabledVibration{"vibration_enabled", true};
};

}
