#pragma once

#include "progress/RouletteManager.h"

namespace GameFlow {

/// An older RouletteManager with a shorter strip. Its first rewards are fixed for chests from advertisements,
/// not for free ones. The game doesn't use it any more.
class RouletteManagerOld : public SingletonComponent<RouletteManagerOld, RouletteManager> {
    FIELDS(RouletteManagerOld, RouletteManager)

public:
    static constexpr int TOTAL_SLOTS = 20;
    static constexpr int WINNER_SLOR_NUMBER = 16;

    // Values of the older roulette. Not used.
    /// The chance of a more frequent weapon, in percent.
    static constexpr int WEAPON_WITH_HIGHER_CHANCE_PROBABILITY = 67;
    static constexpr int WEAPON_MAX_LEVEL = 3;
    static constexpr const char* LABEL_PREFIX_COINS = "x ";

    /// Copies the contents of chests from RouletteManager, which stays the instance that others use.
    void OnCreate() override;

    /// Returns a name for analytics reports: "Big  Shot" and "Big_Shot" become "big_shot". Uses only the
    /// first line of a text.
    static std::string MakeReportedName(const std::string& text);

protected:
    RouletteChestType GetCountedChest() const override { return RouletteChestType::Ad; }
    CardsReport GetCardsReport(const RouletteReward& reward) const override;
    std::string GetReportedName(const GUITank& tank) const override;
    std::string GetReportedName(const GUIWeapon& weapon) const override;
};

}
