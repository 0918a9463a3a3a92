#include "services/remote_config/InGameAbTestData.h"

namespace GameFlow {

// Those who tune the game know its settings by names of their own.
std::vector<RemoteConfigAttribute> InGameAbTestData::GetRemoteAttributes() {
    return {
        {"battleCountForDailyMissionShow", &BattleCountForDailyMissionShow},
        {"battleCountUnlockFriendMode", &BattleCountUnlockFriendMode},
        {"battleCountUnlockOnlineMode", &BattleCountUnlockOnlineMode},
        {"battleCountForShowRateUs", &BattleCountForShowRateUs},
        {"tankCountForUnlockFirstTournamentMode", &TankCountForUnlockFirstTournamentMode},
        {"tankCountForUnlockSecondTournamentMode", &TankCountForUnlockSecondTournamentMode},
        {"tankCountForUnlockThirdTournamentMode", &TankCountForUnlockThirdTournamentMode},
        {"isEnableResetTournament", &IsEnableResetTournament},
        {"tournamentFirstCooldownInHour", &tournamentFirstCooldownInHour},
        {"tournamentSecondCooldownInHour", &tournamentSecondCooldownInHour},
        {"tournamentThirdCooldownInHour", &tournamentThirdCooldownInHour},
        {"tournamentFirstPriceReset", &tournamentFirstPriceReset},
        {"tournamentSecondPriceReset", &tournamentSecondPriceReset},
        {"tournamentThirdPriceReset", &tournamentThirdPriceReset},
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
