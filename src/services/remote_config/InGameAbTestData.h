#pragma once

#include "services/remote_config/RemoteConfigAttribute.h"

#include <string>
#include <vector>

namespace GameFlow {

/// Settings that can be changed without an update: when modes open, how often popups come, at which moments
/// an advertisement may interrupt. RemoteConfigSettings.yaml replaces the values below at the start.
struct InGameAbTestData {
    /// Returns the fields that remote settings change. All other fields keep the values below.
    std::vector<RemoteConfigAttribute> GetRemoteAttributes();

    // The battles or tanks that the player needs before a mode, a popup or the daily missions appear.
    int BattleCountForDailyMissionShow = 3;
    int BattleCountUnlockFriendMode = 5;
    int BattleCountUnlockOnlineMode = 10;
    int BattleCountForShowRateUs = 4;
    int TankCountForUnlockFirstTournamentMode = 2;
    int TankCountForUnlockSecondTournamentMode = 4;
    int TankCountForUnlockThirdTournamentMode = 6;

    // The pause after a victory in a tournament. If IsEnableResetTournament is true, a video or the price in
    // gems ends it.
    bool IsEnableResetTournament = false;
    int tournamentFirstCooldownInHour = 24;
    int tournamentSecondCooldownInHour = 24;
    int tournamentThirdCooldownInHour = 24;
    int tournamentFirstPriceReset = 10;
    int tournamentSecondPriceReset = 10;
    int tournamentThirdPriceReset = 10;

    int hoursNextPopupRateUs = 24;
    int minutesBetweenFreeChest = 6;
    int hoursToGenerateNewCards = 4;
    /// Says which chapters of the story are open, like {"0":1,"1":0}. If empty, all chapters are open.
    std::string stateStoryModeChapters;

    // The seasonal event, see EventsManager. Developers get the test dates. Those for iOS are never read.
    std::string gameEventKeyAndroid = "1_221018_291018";
    std::string gameEventKeyTestAndroid = "1_271018_011118";
    std::string gameEventKeyIos = "1_271018_011118";
    std::string gameEventKeyTestIos = "1_221018_291018";

    // Offer walls, which offer gems for trying other games. Never read.
    float tapJoyOfferWallNominalValue = 200;
    float tapJoyOfferWallCoefficient = 15;

    // The moments at which interstitials are allowed. This game never shows any.
    bool isNeedShowAfterLoaderInterstitials = false;
    bool isNeedShowShopOpenInterstitials = false;
    bool isNeedShowShopCloseInterstitials = false;
    bool isNeedShowShopTabSwitchInterstitials = false;
    bool isNeedShowCurrencyShopOpenInterstitials = false;
    bool isNeedShowCurrencyShopCloseInterstitials = false;
    bool isNeedShowOfferCloseInterstitials = false;
    bool isNeedShowQuestsOpenInterstitials = false;
    bool isNeedShowQuestsCloseInterstitials = false;
    bool isNeedShowDailyGiftOpenInterstitials = false;
    bool isNeedShowDailyGiftCloseInterstitials = false;
    bool isNeedShowCardsBuyInterstitials = false;
    bool isNeedShowChestOpenInterstitials = false;
    bool isNeedShowChestCloseInterstitials = true;
    bool isNeedShowModeSelectInterstitials = false;
    bool isNeedShowModeCloseInterstitials = false;
    bool isNeedShowPlayInterstitials = true;
    bool isNeedShowTankSwitchInterstitials = false;
    bool isNeedShowTankUpgradeMenuInterstitials = false;
    bool isNeedShowTankUpgradeInterstitials = false;
    bool isNeedShowTurnSwitchInterstitials = true;
    /// The player needs more battles than this before an interstitial may come between two turns.
    int minLevelForTurnSwitchInterstitialsShowing = 5;
    bool isNeedShowWeaponSwitchOpenInterstitials = false;
    bool isNeedShowWeaponSwitchCloseInterstitials = false;
    bool isNeedShowPauseOpenInterstitials = false;
    bool isNeedShowPauseCloseInterstitials = true;

    bool isEnableBadgeIcon = true;  ///< Whether the game's icon may show a number. Never read.
    bool isEnableFlyWeaponCardsOnStartMatch = false;
    bool isNewMissionsAchievementsAllowed = false;
};

}
