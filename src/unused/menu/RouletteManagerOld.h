#pragma once

#include "progress/RouletteManager.h"

namespace GameFlow {

/// An older RouletteManager with fewer slots. Fixed prizes are in the first chests for a video, instead of
/// the first free ones.
class RouletteManagerOld : public SingletonComponent<RouletteManagerOld, RouletteManager> {
    FIELDS(RouletteManagerOld, RouletteManager)

public:
    static constexpr int TOTAL_SLOTS = 20;
    static constexpr int WINNER_SLOR_NUMBER = 16;

    /// Never read: chances and levels of weapons, and the text of coin prizes.
    static constexpr int WEAPON_WITH_HIGHER_CHANCE_PROBABILITY = 67;
    static constexpr int WEAPON_MAX_LEVEL = 3;
    static constexpr const char* LABEL_PREFIX_COINS = "x ";

    /// Copies the contents of chests from the current RouletteManager, without replacing it as the instance.
    void OnCreate() override;

    /// A name for reports, from the first line of a text: "Big  Shot" and "Big_Shot" become "big_shot".
    static std::string MakeReportedName(const std::string& text);

protected:
    RouletteChestType GetCountedChest() const override { return RouletteChestType::Ad; }
    CardsReport GetCardsReport(const RouletteReward& reward) const override;
    std::string GetReportedName(const GUITank& tank) const override;
    std::string GetReportedName(const GUIWeapon& weapon) const override;
};

}
