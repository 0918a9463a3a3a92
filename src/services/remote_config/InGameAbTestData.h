#pragma once

#include "services/remote_config/RemoteConfigAttribute.h"

#include <string>
#include <vector>

namespace GameFlow {

/// What can be tuned from afar while the game is out: when modes open, how often prompts come, which pauses
/// may show an advertisement. These are the values until something else has been fetched.
struct InGameAbTestData {
    /// What others can tune. The rest stays as it is here.
    std::vector<RemoteConfigAttribute> GetRemoteAttributes();

    // The battles or tanks that it takes until something opens.
    int BattleCountForDailyMissionShow = 3;
    int BattleCountUnlockFriendMode = 5;
    int BattleCountUnlockOnlineMode = 10;
    int BattleCountForShowRateUs = 4;
    int TankCountForUnlockFirstTournamentMode = 2;
    int TankCountForUnlockSecondTournamentMode = 4;
    int TankCountForUnlockThirdTournamentMode = 6;

    // Tournaments: the pause after each, and the gems that end it.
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
    std::string stateStoryModeChapters;  ///< {"0":1,"1":0}: which chapters are open; empty: all.

    // The event of the season, see EventsManager. The first is for the phones for which the game is built.
    std::string gameEventKeyAndroid = "1_221018_291018";
    std::string gameEventKeyTestAndroid = "1_271018_011118";
    std::string gameEventKeyIos = "1_271018_011118";
    std::string gameEventKeyTestIos = "1_221018_291018";

    // A gem from the offer wall is worth (1 - coefficient / 100) / value.
    float tapJoyOfferWallNominalValue = 200;
    float tapJoyOfferWallCoefficient = 15;

    // Where the player may be interrupted by an advertisement.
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
    int minLevelForTurnSwitchInterstitialsShowing = 5;  ///< Only above so many battles.
    bool isNeedShowWeaponSwitchOpenInterstitials = false;
    bool isNeedShowWeaponSwitchCloseInterstitials = false;
    bool isNeedShowPauseOpenInterstitials = false;
    bool isNeedShowPauseCloseInterstitials = true;

    bool isEnableBadgeIcon = true;  ///< For phones that can show a number on the icon of the game.
    bool isEnableFlyWeaponCardsOnStartMatch = false;
    bool isNewMissionsAchievementsAllowed = false;
};

}
