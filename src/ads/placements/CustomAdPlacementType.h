/*
 * Names the moments of this game as constant strings, which GamePlacements.cpp turns into
 * placements and into the names of their conditions. The strings are the keys by which a placement
 * is found, so a changed spelling has to match wherever the text itself is used.
 */
#pragma once

namespace GameFlow {

/// Placements of this game: the moments at which it asks for an advertisement.
///
///     CustomAdvertisingManager::Instance().ShowVideo(CustomAdPlacementType::FreeChest, ...);
struct CustomAdPlacementType {
    // Rewarded videos.
    static constexpr auto CardUpgrade = "cards_ads";
    // A new rewarded name also has to be listed in RewardedVideos in GamePlacements.cpp, from
    // which both its placement and its condition are made.
    static constexpr auto FreeChest = "Free_Chest";
    static constexpr auto ResultChest = "Result_Chest";
    static constexpr auto ProposalChest = "Proposal_Chest";
    static constexpr auto ReviveTournament = "Revive_Tournament";
    static constexpr auto ResetTournament = "Reset_Tournament";
    static constexpr auto RevivePopup = "Revive_Popup";

    // Interstitials. The game asks for them but never shows them.
    static constexpr auto AfterLoader = "After_Loader";
    // A new interstitial needs an entry in Interruptions in GamePlacements.cpp, together with the
    // switch that it obeys.
    static constexpr auto QuestsOpen = "Quests_Open";
    static constexpr auto QuestsClose = "Quests_Close";
    static constexpr auto DailyGiftOpen = "Daily_Gift_Open";
    static constexpr auto DailyGiftClose = "Daily_Gift_Close";
    static constexpr auto ShopOpen = "Shop_Open";
    static constexpr auto ShopClose = "Shop_Close";
    static constexpr auto OfferClose = "Offer_Close";
    static constexpr auto CurrencyShopOpen = "Currency_Shop_Open";
    static constexpr auto CurrencyShopClose = "Currency_Shop_Close";
    static constexpr auto ChestOpen = "Chest_Open";
    static constexpr auto ChestClose = "Chest_Close";
    static constexpr auto ModeSelect = "Mode_Select";
    static constexpr auto ModeClose = "Mode_Close";
    static constexpr auto Play = "Play";
    static constexpr auto ShopTabSwitch = "Shop_Tab_Switch";
    // The one interstitial whose condition also looks at the player's level, besides its switch.
    static constexpr auto TurnSwitch = "Turn_Switch";
    // Lower case, unlike its condition "Pause_Open"; the table in GamePlacements.cpp therefore
    // names that condition separately.
    static constexpr auto PauseOpen = "pause_open";
    static constexpr auto PauseClose = "pause_close";
    static constexpr auto CardsBuy = "Cards_Buy";
    static constexpr auto TankSwitch = "Tank_Switch";
    static constexpr auto TankUpgradeMenu = "Tank_Upgrade_Menu";
    static constexpr auto TankUpgrade = "Tank_Upgrade";
    static constexpr auto WeaponSwitchOpen = "Weapon_Switch_Open";
    static constexpr auto WeaponSwitchClose = "Weapon_Switch_Close";
};

}
