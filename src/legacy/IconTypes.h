/*
 * Gathers the names of the medal and tournament icons as compile-time strings, so that code can
 * use a constant in place of a literal.
 */
#pragma once

namespace GameFlow {

struct TankIconsType {
    /* The constants say BRONSE but their values say bronze, so a value can't be derived from its
       constant. */
    static constexpr const char* MEDAL_BRONSE_1 = "medal_bronze_1";
    static constexpr const char* MEDAL_BRONSE_2 = "medal_bronze_2";
    static constexpr const char* MEDAL_SILVER_1 = "medal_silver_1";
    static constexpr const char* MEDAL_SILVER_2 = "medal_silver_2";
    static constexpr const char* MEDAL_GOLD_1 = "medal_gold_1";
    static constexpr const char* MEDAL_GOLD_2 = "medal_gold_2";
    /* Unlike the other medals, the value carries no number. */
    static constexpr const char* MEDAL_GRAND_1 = "medal_grand";
};

struct TournamentIconType {
    static constexpr const char* TOURNAMENT_BRONSE = "tournament_bronze";
    static constexpr const char* TOURNAMENT_SILVER = "tournament_silver";
    static constexpr const char* TOURNAMENT_GOLD = "tournament_gold";
};

}
