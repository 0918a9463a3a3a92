#pragma once

#include "progress/RouletteManager.h"

namespace GameFlow {

/// The roulette of old: a shorter strip, and the first chests of a player are those for advertisements.
/// Nothing in the game opens chests with it any more.
class RouletteManagerOld : public SingletonComponent<RouletteManagerOld, RouletteManager> {
    FIELDS(RouletteManagerOld, RouletteManager)

public:
    static constexpr int TOTAL_SLOTS = 20;
    static constexpr int WINNER_SLOR_NUMBER = 16;

    // What it once wanted to know of weapons, and how it wrote amounts of coins.
    static constexpr int WEAPON_WITH_HIGHER_CHANCE_PROBABILITY = 67;  ///< Percent.
    static constexpr int WEAPON_MAX_LEVEL = 3;
    static constexpr const char* LABEL_PREFIX_COINS = "x ";

    /// What is in the chests stands with the roulette of today, whose place this one does not take.
    void OnCreate() override;

    /// "Big  Shot" and "Big_Shot" become "big_shot". Only the first line counts.
    static std::string MakeReportedName(const std::string& text);

protected:
    RouletteChestType GetCountedChest() const override { return RouletteChestType::Ad; }
    CardsReport GetCardsReport(const RouletteReward& reward) const override;
    std::string GetReportedName(const GUITank& tank) const override;
    std::string GetReportedName(const GUIWeapon& weapon) const override;
};

}
