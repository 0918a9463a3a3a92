/*
 * Keeps the names of gift and reward drawings in one place, so that cells share them.
 * DailyMissionCellBase, for example, takes its coin and gem icons from here.
 */
#pragma once

namespace GameFlow {

/// Drawings of gifts and rewards in the older interface.
struct GiftImages {
    static constexpr const char* NONE = "";
    // Differs from the value of GEMS_IMAGE by one letter, so the two are easily confused.
    static constexpr const char* GEMS_ICON = "gem_icon";
    static constexpr const char* GEMS_IMAGE = "gems_icon";  ///< A picture of several gems.
    static constexpr const char* COINS_STROIKE = "coin_stroke";
    static constexpr const char* COINS_IMAGE = "icon_coins_pinch";
    static constexpr const char* CHEST = "crystal_preview";

    static constexpr const char* PUMPKING = "pad_pumpkin";
    static constexpr const char* HALLOWEEN_SPRITE1 = "icon_pumpkin_day1";
    static constexpr const char* HALLOWEEN_SPRITE2 = "icon_pumpkin_day2";
    static constexpr const char* HALLOWEEN_SPRITE3 = "icon_pumpkin_day3";
    static constexpr const char* HALLOWEEN_SPRITE4 = "icon_pumpkin_day4";
    static constexpr const char* HALLOWEEN_SPRITE5 = "icon_pumpkin_day5";
};

}
