#pragma once

#include "progress/RouletteManager.h"

namespace GameFlow {

/// An older RouletteManager with fewer slots. It gives fixed prizes in the first chests for a video, instead
/// of the first free chests. The game doesn't use it any more.
class RouletteManagerOld : public SingletonComponent<RouletteManagerOld, RouletteManager> {
    FIELDS(RouletteManagerOld, RouletteManager)

public:
    static constexpr int TOTAL_SLOTS = 20;
    static constexpr int WINNER_SLOR_NUMBER = 16;

    /// Old values for the chances and levels of weapons, and for the text of coin prizes. Not used.
    static constexpr int WEAPON_WITH_HIGHER_CHANCE_PROBABILITY = 67;
    static constexpr int WEAPON_MAX_LEVEL = 3;
    static constexpr const char* LABEL_PREFIX_COINS = "x ";

    /// Copies the contents of chests from the current RouletteManager, without replacing it as the instance.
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
