/*
 * Checks which tanks and upgrades the garage reports as affordable while coins and cards change.
 * The marks arrive as events that MarkCounter adds up; the cheapest offers are asked from
 * GarageChangesHandler directly and are empty if there is none.
 */
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "tests/progress/ProgressTest.h"

#include "progress/GarageChangesHandler.h"

namespace GameFlow {

/// Counts the tanks that are marked because the player can buy them.
class MarkCounter : public Component {
    FIELDS(MarkCounter, Component)

public:
    // The sum equals the number of marked tanks only if a tank is reported just when its mark
    // changes, so a repeated event shows as a wrong count.
    void OnMark(TankType, bool isShown) { marks += isShown ? 1 : -1; }
    int marks = 0;
};
COMPONENT(MarkCounter)

class GarageChangesHandlerTest : public ProgressTest {
protected:
    GarageChangesHandlerTest() { garage.Initialize(); }

    GarageChangesHandler& garage = GarageChangesHandler::Instance();
};

TEST_F(GarageChangesHandlerTest, MarksWhatCanBeBoughtAndUpgraded) {
    MarkCounter& counter = root.Add<MarkCounter>();
    garage.UpdateStatesNotificationBuyTank.Add(&counter, &MarkCounter::OnMark);
    // Koalitsia costs 512 coins, so this is one too few.
    SetCoins(511);
    EXPECT_FALSE(garage.CheckNotificationBuyAnyTank());
    EXPECT_FALSE(garage.CheckLowCostTank());
    SetCoins(1000);
    EXPECT_EQ(counter.marks, 2);
    EXPECT_EQ(garage.CheckLowCostTank()->tank, TankType::Koalitsia);
    SetCoins(600);
    EXPECT_EQ(counter.marks, 1);
    EXPECT_TRUE(garage.CheckNotificationBuyTank(TankType::Koalitsia));

    EXPECT_FALSE(garage.CheckNotificationUpgradeAnyTank());
    // The first upgrade of Abrams takes 10 cards and 100 coins; the player still has 600 coins.
    progress.SetTankCardsCount(TankType::Abrams, 10, "", "", "");
    EXPECT_TRUE(garage.CheckNotificationUpgradeTank(TankType::Abrams));
    EXPECT_EQ(garage.CheckLowCostTankUpgrade()->cost, 100);
    EXPECT_FALSE(garage.CheckLowCostWeaponUpgrade());
    progress.SetWeaponCardsCount(WeaponType::Homing, 5, "", "", "");
    EXPECT_TRUE(garage.CheckNotificationUpgradeAnyWeapon());
    EXPECT_EQ(garage.CheckLowCostWeaponUpgrade()->weapon, WeaponType::Homing);
}

}
