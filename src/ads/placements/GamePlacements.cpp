/*
 * Builds the placements of this game and the conditions they refer to, both from the same two
 * tables. A placement holds only the name of its condition, and GetGameConditions supplies the
 * function under that name, so the two results belong together. Deriving both names through
 * GetFullName keeps them equal. The interstitial functions keep references to the settings and the
 * player and read them at each call.
 */
#include "ads/placements/GamePlacements.h"

#include "ads/AdModule.h"
#include "ads/IAdvertisingNecessaryInfo.h"
#include "ads/placements/AdPlacementType.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "services/remote_config/InGameAbTestData.h"

namespace GameFlow {

namespace {

using Placement = CustomAdPlacementType;
using Switches = InGameAbTestData;

// One row for an interstitial: its name, the switch that allows it and the name of its condition.
struct Interruption {
    const char* placement;
    // A pointer to a member, not a value: it says which switch to read, and the settings object is
    // supplied later.
    bool Switches::*isOn;
    // Taken from the placement's name unless a row gives a third value, as the two pause rows do
    // because their names differ in case.
    const char* condition = placement;
};

// For these the name of the placement serves as the name of the condition too.
constexpr const char* RewardedVideos[] = {
    Placement::CardUpgrade,      Placement::FreeChest,       Placement::ResultChest, Placement::ProposalChest,
    Placement::ReviveTournament, Placement::ResetTournament, Placement::RevivePopup};

// A row here is enough to create both the placement and its condition.
constexpr Interruption Interruptions[] = {
    {Placement::AfterLoader, &Switches::isNeedShowAfterLoaderInterstitials},
    {Placement::QuestsOpen, &Switches::isNeedShowQuestsOpenInterstitials},
    {Placement::QuestsClose, &Switches::isNeedShowQuestsCloseInterstitials},
    {Placement::DailyGiftOpen, &Switches::isNeedShowDailyGiftOpenInterstitials},
    {Placement::DailyGiftClose, &Switches::isNeedShowDailyGiftCloseInterstitials},
    {Placement::ShopOpen, &Switches::isNeedShowShopOpenInterstitials},
    {Placement::ShopClose, &Switches::isNeedShowShopCloseInterstitials},
    {Placement::OfferClose, &Switches::isNeedShowOfferCloseInterstitials},
    {Placement::CurrencyShopOpen, &Switches::isNeedShowCurrencyShopOpenInterstitials},
    {Placement::CurrencyShopClose, &Switches::isNeedShowCurrencyShopCloseInterstitials},
    {Placement::ChestOpen, &Switches::isNeedShowChestOpenInterstitials},
    {Placement::ChestClose, &Switches::isNeedShowChestCloseInterstitials},
    {Placement::ModeSelect, &Switches::isNeedShowModeSelectInterstitials},
    {Placement::ModeClose, &Switches::isNeedShowModeCloseInterstitials},
    {Placement::Play, &Switches::isNeedShowPlayInterstitials},
    {Placement::ShopTabSwitch, &Switches::isNeedShowShopTabSwitchInterstitials},
    {Placement::TurnSwitch, &Switches::isNeedShowTurnSwitchInterstitials},
    {Placement::PauseOpen, &Switches::isNeedShowPauseOpenInterstitials, "Pause_Open"},
    {Placement::PauseClose, &Switches::isNeedShowPauseCloseInterstitials, "Pause_Close"},
    {Placement::CardsBuy, &Switches::isNeedShowCardsBuyInterstitials},
    {Placement::TankSwitch, &Switches::isNeedShowTankSwitchInterstitials},
    {Placement::TankUpgradeMenu, &Switches::isNeedShowTankUpgradeMenuInterstitials},
    {Placement::TankUpgrade, &Switches::isNeedShowTankUpgradeInterstitials},
    {Placement::WeaponSwitchOpen, &Switches::isNeedShowWeaponSwitchOpenInterstitials},
    {Placement::WeaponSwitchClose, &Switches::isNeedShowWeaponSwitchCloseInterstitials},
};

// Turns "Pause_Open" into "CustomAdPlacementType.Pause_Open". Both functions below have to use it,
// or a placement would refer to a condition that doesn't exist.
std::string GetFullName(const char* condition) {
    return std::string("CustomAdPlacementType.") + condition;
}

}

std::vector<AdPlacementModel> GetGamePlacements() {
    std::vector<AdPlacementModel> placements;
    const auto add = [&](AdModule module, const char* name, const char* condition) {
        // Every placement gets "Default" as its parent and exactly one condition of its own.
        placements.push_back({module, name, AdPlacementType::DefaultPlacement, {GetFullName(condition)}});
    };
    for (const char* video : RewardedVideos)
        add(AdModule::Rewarded, video, video);
    for (const Interruption& interruption : Interruptions)
        add(AdModule::Interstitial, interruption.placement, interruption.condition);
    return placements;
}

// Both arguments have to outlive the returned conditions, which hold references to them.
std::vector<AdAvailabilityParameter> GetGameConditions(const InGameAbTestData& data,
                                                       const IAdvertisingNecessaryInfo& player) {
    std::vector<AdAvailabilityParameter> conditions;
    // These conditions always hold, but they must exist because the placements refer to them by
    // name.
    for (const char* video : RewardedVideos)
        conditions.push_back(
            {AdModule::Rewarded, GetFullName(video), [](const std::string&) { return true; }});
    for (const Interruption& interruption : Interruptions)
        conditions.push_back({AdModule::Interstitial, GetFullName(interruption.condition),
                              [&data, &player, isOn = interruption.isOn](const std::string& placement) {
                                  // The switch is read when the condition is asked, so later
                                  // changes to the same settings object count. The argument is
                                  // compared with the plain name of the placement, not with the
                                  // full name of the condition. For a turn switch the level must
                                  // be above the minimum: with a minimum of 5, level 5 is refused
                                  // and level 6 is allowed.
                                  return data.*isOn && (placement != Placement::TurnSwitch ||
                                                        player.GetCurrentPlayerLevel() >
                                                            data.minLevelForTurnSwitchInterstitialsShowing);
                              }});
    return conditions;
}

}
