#include "ads/placements/GamePlacements.h"

#include "ads/IAdvertisingNecessaryInfo.h"
#include "ads/placements/AdPlacementType.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "services/remote_config/InGameAbTestData.h"

namespace GameFlow {

namespace {

using Type = CustomAdPlacementType;
using Data = InGameAbTestData;

struct Interruption {
    const char* placement;
    bool Data::*isOn;
};

constexpr const char* Films[] = {Type::CardUpgrade,   Type::FreeChest,        Type::ResultChest,
                                 Type::ProposalChest, Type::ReviveTournament, Type::ResetTournament,
                                 Type::RevivePopup};

constexpr Interruption Interruptions[] = {
    {Type::AfterLoader, &Data::isNeedShowAfterLoaderInterstitials},
    {Type::QuestsOpen, &Data::isNeedShowQuestsOpenInterstitials},
    {Type::QuestsClose, &Data::isNeedShowQuestsCloseInterstitials},
    {Type::DailyGiftOpen, &Data::isNeedShowDailyGiftOpenInterstitials},
    {Type::DailyGiftClose, &Data::isNeedShowDailyGiftCloseInterstitials},
    {Type::ShopOpen, &Data::isNeedShowShopOpenInterstitials},
    {Type::ShopClose, &Data::isNeedShowShopCloseInterstitials},
    {Type::OfferClose, &Data::isNeedShowOfferCloseInterstitials},
    {Type::CurrencyShopOpen, &Data::isNeedShowCurrencyShopOpenInterstitials},
    {Type::CurrencyShopClose, &Data::isNeedShowCurrencyShopCloseInterstitials},
    {Type::ChestOpen, &Data::isNeedShowChestOpenInterstitials},
    {Type::ChestClose, &Data::isNeedShowChestCloseInterstitials},
    {Type::ModeSelect, &Data::isNeedShowModeSelectInterstitials},
    {Type::ModeClose, &Data::isNeedShowModeCloseInterstitials},
    {Type::Play, &Data::isNeedShowPlayInterstitials},
    {Type::ShopTabSwitch, &Data::isNeedShowShopTabSwitchInterstitials},
    {Type::TurnSwitch, &Data::isNeedShowTurnSwitchInterstitials},
    {Type::PauseOpen, &Data::isNeedShowPauseOpenInterstitials},
    {Type::PauseClose, &Data::isNeedShowPauseCloseInterstitials},
    {Type::CardsBuy, &Data::isNeedShowCardsBuyInterstitials},
    {Type::TankSwitch, &Data::isNeedShowTankSwitchInterstitials},
    {Type::TankUpgradeMenu, &Data::isNeedShowTankUpgradeMenuInterstitials},
    {Type::TankUpgrade, &Data::isNeedShowTankUpgradeInterstitials},
    {Type::WeaponSwitchOpen, &Data::isNeedShowWeaponSwitchOpenInterstitials},
    {Type::WeaponSwitchClose, &Data::isNeedShowWeaponSwitchCloseInterstitials},
};

std::string GetConditionName(const std::string& placement) {
    return "CustomAdPlacementType." + placement;
}

}

std::vector<AdPlacementModel> GetGamePlacements() {
    std::vector<AdPlacementModel> placements;
    const auto add = [&](AdModule module, const char* name) {
        placements.push_back({module, name, AdPlacementType::DefaultPlacement, {GetConditionName(name)}});
    };
    for (const char* film : Films)
        add(AdModule::Rewarded, film);
    for (const Interruption& interruption : Interruptions)
        add(AdModule::Interstitial, interruption.placement);
    return placements;
}

std::vector<AdAvailabilityParameter> GetGameConditions(const InGameAbTestData& data,
                                                       const IAdvertisingNecessaryInfo& player) {
    std::vector<AdAvailabilityParameter> conditions;
    for (const char* film : Films)
        conditions.push_back(
            {AdModule::Rewarded, GetConditionName(film), [](const std::string&) { return true; }});
    for (const Interruption& interruption : Interruptions)
        conditions.push_back({AdModule::Interstitial, GetConditionName(interruption.placement),
                              [&data, &player, isOn = interruption.isOn](const std::string& placement) {
                                  return data.*isOn && (placement != Type::TurnSwitch ||
                                                        player.GetCurrentPlayerLevel() >
                                                            data.minLevelForTurnSwitchInterstitialsShowing);
                              }});
    return conditions;
}

}
