#include "services/remote_config/InGameAbTestData.h"

#include "engine/core/Log.h"
#include "foundation/extensions/StringExtension.h"

namespace GameFlow {

namespace {

void Read(const std::string& text, int& value) {
    value = StringExtension::ParseInt(text, value);
}

void Read(const std::string& text, bool& value) {
    const std::string answer = StringExtension::ToLower(text);
    if (answer == "true" || answer == "false")
        value = answer == "true";
    else
        engine::Log::Error("Remote settings: \"" + text + "\" is neither true nor false");
}

void Read(const std::string& text, std::string& value) {
    value = text;
}

}

// The service has names of its own for all that can be tuned.
void InGameAbTestData::SetRemoteValues(const std::map<std::string, std::string>& values) {
    const auto read = [&](const char* key, auto& value) {
        if (const auto text = values.find(key); text != values.end())
            Read(text->second, value);
    };
    read("battleCountForDailyMissionShow", BattleCountForDailyMissionShow);
    read("battleCountUnlockFriendMode", BattleCountUnlockFriendMode);
    read("battleCountUnlockOnlineMode", BattleCountUnlockOnlineMode);
    read("battleCountForShowRateUs", BattleCountForShowRateUs);
    read("tankCountForUnlockFirstTournamentMode", TankCountForUnlockFirstTournamentMode);
    read("tankCountForUnlockSecondTournamentMode", TankCountForUnlockSecondTournamentMode);
    read("tankCountForUnlockThirdTournamentMode", TankCountForUnlockThirdTournamentMode);
    read("isEnableResetTournament", IsEnableResetTournament);
    read("tournamentFirstCooldownInHour", tournamentFirstCooldownInHour);
    read("tournamentSecondCooldownInHour", tournamentSecondCooldownInHour);
    read("tournamentThirdCooldownInHour", tournamentThirdCooldownInHour);
    read("tournamentFirstPriceReset", tournamentFirstPriceReset);
    read("tournamentSecondPriceReset", tournamentSecondPriceReset);
    read("tournamentThirdPriceReset", tournamentThirdPriceReset);
    read("hoursNextPopupRateUs", hoursNextPopupRateUs);
    read("minutesBetweenFreeChest", minutesBetweenFreeChest);
    read("hoursToGenerateNewCards", hoursToGenerateNewCards);
    read("stateStoryModeChapters", stateStoryModeChapters);
    read("needShowAfterLoaderInterstitials", isNeedShowAfterLoaderInterstitials);
    read("needShowShopOpenInterstitials", isNeedShowShopOpenInterstitials);
    read("needShowShopCloseInterstitials", isNeedShowShopCloseInterstitials);
    read("needShowShopTabSwitchInterstitials", isNeedShowShopTabSwitchInterstitials);
    read("needShowQuestsOpenInterstitials", isNeedShowQuestsOpenInterstitials);
    read("needShowQuestsCloseInterstitials", isNeedShowQuestsCloseInterstitials);
    read("needShowDailyGiftOpenInterstitials", isNeedShowDailyGiftOpenInterstitials);
    read("needShowDailyGiftCloseInterstitials", isNeedShowDailyGiftCloseInterstitials);
    read("needShowCardsBuyInterstitials", isNeedShowCardsBuyInterstitials);
    read("needShowChestOpenInterstitials", isNeedShowChestOpenInterstitials);
    read("needShowChestCloseInterstitials", isNeedShowChestCloseInterstitials);
    read("needShowModeSelectInterstitials", isNeedShowModeSelectInterstitials);
    read("needShowModeCloseInterstitials", isNeedShowModeCloseInterstitials);
    read("needShowPlayInterstitials", isNeedShowPlayInterstitials);
    read("needShowTankSwitchInterstitials", isNeedShowTankSwitchInterstitials);
    read("needShowTankUpgradeMenuInterstitials", isNeedShowTankUpgradeMenuInterstitials);
    read("needShowTankUpgradeInterstitials", isNeedShowTankUpgradeInterstitials);
    read("needShowTurnSwitchInterstitials", isNeedShowTurnSwitchInterstitials);
    read("needShowWeaponSwitchOpenInterstitials", isNeedShowWeaponSwitchOpenInterstitials);
    read("needShowWeaponSwitchCloseInterstitials", isNeedShowWeaponSwitchCloseInterstitials);
    read("needShowPauseOpenInterstitials", isNeedShowPauseOpenInterstitials);
    read("needShowPauseCloseInterstitials", isNeedShowPauseCloseInterstitials);
}

}
