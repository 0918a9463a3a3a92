/*
 * Links the names of remote settings to the fields of one InGameAbTestData object, so that a
 * fetched text can be written into the right field. Each entry holds the field's address rather
 * than its value: RemoteConfigAttribute reads and writes through it. The list therefore belongs to
 * the object it was made from. It must not be used after that object is gone, and a copy of the
 * object needs a list of its own.
 */
#include "services/remote_config/InGameAbTestData.h"

namespace GameFlow {

// Some settings have other names than their fields.
std::vector<RemoteConfigAttribute> InGameAbTestData::GetRemoteAttributes() {
    // The name on the left is the one that remote settings use, so it must stay the same when a
    // field is renamed: "needShowPlayInterstitials" sets isNeedShowPlayInterstitials. The type of
    // the field decides which texts are accepted. For minutesBetweenFreeChest, "7.5" is stored as
    // 7, while stateStoryModeChapters takes any text as it is. A new field stays out of reach of
    // remote settings until it gets a line here, as with
    // minLevelForTurnSwitchInterstitialsShowing.
    return {
        {"battleCountForDailyMissionShow", &BattleCountForDailyMissionShow},
        {"battleCountUnlockFriendMode", &BattleCountUnlockFriendMode},
        {"isEnableResetTournament", &IsEnableResetTournament},
        {"tankCountForUnlockFirstTournamentMode", &TankCountForUnlockFirstTournamentMode},
        {"tankCountForUnlockSecondTournamentMode", &TankCountForUnlockSecondTournamentMode},
        {"tankCountForUnlockThirdTournamentMode", &TankCountForUnlockThirdTournamentMode},
        {"tournamentFirstCooldownInHour", &tournamentFirstCooldownInHour},
        {"tournamentSecondCooldownInHour", &tournamentSecondCooldownInHour},
        {"tournamentThirdCooldownInHour", &tournamentThirdCooldownInHour},
        {"tournamentFirstPriceReset", &tournamentFirstPriceReset},
        {"tournamentSecondPriceReset", &tournamentSecondPriceReset},
        {"tournamentThirdPriceReset", &tournamentThirdPriceReset},
        {"battleCountUnlockOnlineMode", &BattleCountUnlockOnlineMode},
        {"battleCountForShowRateUs", &BattleCountForShowRateUs},
        {"hoursNextPopupRateUs", &hoursNextPopupRateUs},
        {"minutesBetweenFreeChest", &minutesBetweenFreeChest},
        {"hoursToGenerateNewCards", &hoursToGenerateNewCards},
        {"stateStoryModeChapters", &stateStoryModeChapters},
        {"needShowAfterLoaderInterstitials", &isNeedShowAfterLoaderInterstitials},
        {"needShowShopOpenInterstitials", &isNeedShowShopOpenInterstitials},
        {"needShowShopCloseInterstitials", &isNeedShowShopCloseInterstitials},
        {"needShowShopTabSwitchInterstitials", &isNeedShowShopTabSwitchInterstitials},
        {"needShowQuestsOpenInterstitials", &isNeedShowQuestsOpenInterstitials},
        {"needShowQuestsCloseInterstitials", &isNeedShowQuestsCloseInterstitials},
        {"needShowDailyGiftOpenInterstitials", &isNeedShowDailyGiftOpenInterstitials},
        {"needShowDailyGiftCloseInterstitials", &isNeedShowDailyGiftCloseInterstitials},
        {"needShowCardsBuyInterstitials", &isNeedShowCardsBuyInterstitials},
        {"needShowChestOpenInterstitials", &isNeedShowChestOpenInterstitials},
        {"needShowChestCloseInterstitials", &isNeedShowChestCloseInterstitials},
        {"needShowModeSelectInterstitials", &isNeedShowModeSelectInterstitials},
        {"needShowModeCloseInterstitials", &isNeedShowModeCloseInterstitials},
        {"needShowPlayInterstitials", &isNeedShowPlayInterstitials},
        {"needShowTankSwitchInterstitials", &isNeedShowTankSwitchInterstitials},
        {"needShowTankUpgradeMenuInterstitials", &isNeedShowTankUpgradeMenuInterstitials},
        {"needShowTankUpgradeInterstitials", &isNeedShowTankUpgradeInterstitials},
        {"needShowTurnSwitchInterstitials", &isNeedShowTurnSwitchInterstitials},
        {"needShowWeaponSwitchOpenInterstitials", &isNeedShowWeaponSwitchOpenInterstitials},
        {"needShowWeaponSwitchCloseInterstitials", &isNeedShowWeaponSwitchCloseInterstitials},
        {"needShowPauseOpenInterstitials", &isNeedShowPauseOpenInterstitials},
        {"needShowPauseCloseInterstitials", &isNeedShowPauseCloseInterstitials},
    };
}

}
