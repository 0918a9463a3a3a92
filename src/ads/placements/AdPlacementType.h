#pragma once

namespace GameFlow {

/// Placements that every game has. CustomAdPlacementType has those of this game.
struct AdPlacementType {
    static constexpr auto GalleryOpen = "Gallery_Open";
    static constexpr auto GalleryClose = "Gallery_Close";
    static constexpr auto SettingsOpen = "Settings_Open";
    static constexpr auto SettingsClose = "Settings_Close";
    static constexpr auto Background = "Background";  ///< The moment when the player comes back to the game.
    static constexpr auto InactivityMenu = "InactivityMenu";
    static constexpr auto InactivityGame = "InactivityGame";
    static constexpr auto BeforeResult = "Before_Result";
    static constexpr auto AfterResult = "After_Result";
    static constexpr auto InGameRestart = "In_Game_Restart";
    static constexpr auto NineChests = "9_Chest_Interstitial";
    static constexpr auto NextLevelSegment = "Next_Level_Segment";

    // Other placements have these as parents: they also have to meet the conditions of their parent.
    static constexpr auto DefaultPlacement = "Default";
    static constexpr auto DefaultPlacementWithoutTimeAndMinLevelLimit = "Default_WithoutTimeAndMinLevelLimit";
    static constexpr auto DefaultCrossPromoPlacement = "DefaultCrossPromo";
};

}
