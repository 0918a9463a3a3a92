/*
 * Checks which rewards the chests of the roulette contain and how they reach the player's coins,
 * gems, cards and stock of chests. The fixture fills the manager with its own table of rewards,
 * weights and amounts. A test then sets the weights, opens a chest, looks at the reward with
 * GetCurrentReward and takes it with GetReward. OpenNewChest also adds the chest to the stock,
 * while tests with OpenChest that check the stock fill it themselves.
 */
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "progress/ChestsType.h"
#include "progress/RouletteManager.h"

#include "tests/progress/ProgressTest.h"
#include "unused/menu/RouletteManagerOld.h"

#include <array>

namespace GameFlow {
namespace {

using enum RouletteRewardType;

/// In these tests all chests contain coins with weight 3 and gems with weight 2.
class RouletteManagerTest : public ProgressTest {
protected:
    RouletteManagerTest() {
        roulette.totalSlots = 10;
        roulette.winnerSlotNumber = 7;
        roulette.rewardsTypes = {Coins2, Gems2, Weapon5, Weapon10, TankUpgrade1};
        // Weights stand in the order of rewardsTypes: 3 belongs to Coins2 and 2 to Gems2. The
        // three kinds of cards have weight 0, so chance doesn't pick them until a test calls
        // SetWeights.
        for (const RouletteChestType type : ValuesOf<RouletteChestType>())
            roulette.infosByType.push_back({.type = type,
                                            .weights = {3, 2, 0, 0, 0},
                                            .coins1 = 7,
                                            .coins2 = 60,
                                            .coins4 = 250,
                                            .gems2 = 6,
                                            .weapons1 = 8,
                                            .weapons2 = 15,
                                            .tankCardCount1 = 3,
                                            .rewardSlotsRatioWeapons = 3,
                                            .rewardSlotsRatioTanks = 2,
                                            .rewardSlotsRatioGems = 2,
                                            .rewardSlotsRatioCoins = 8});
    }

    void SetWeights(std::vector<int> weights) {
        for (RouletteInfo& info : roulette.infosByType)
            info.weights = weights;
    }

    /// Gives the player so many cards and levels that no more cards are needed.
    void FinishAllUpgrades() {
        // Level 4 is the last in the templates for weapons without a rarity, and level 3 the last
        // for tanks. Rain needs nothing here, because it belongs to Koalitsia, which the player
        // doesn't have.
        for (const WeaponType type : {WeaponType::BigShot, WeaponType::Homing})
            progress.SetWeaponInfo(type, 4, 1000);
        progress.SetTankInfo(TankType::Abrams, 3, 0);
        roulette.ClearTanksAndWeaponsLists();
    }

    RouletteManager& roulette = RouletteManager::Instance();
};

TEST_F(RouletteManagerTest, TheRewardsOfTheFirstFiveFreeChestsAreFixed) {
    // WeaponBigShot5, WeaponBigShot10 and Coins4 aren't in the fixture's rewardsTypes, so these
    // rewards can't come from the weighted draw.
    for (const RouletteRewardType expected : {WeaponBigShot5, Coins2, WeaponBigShot10, Coins4, Coins4}) {
        roulette.OpenNewChest(RouletteChestType::Ad, true);
        // A chest that was paid with an advertisement doesn't count among the free ones.
        roulette.GetReward();
        roulette.OpenNewChest(RouletteChestType::Free, true);
        EXPECT_EQ(roulette.GetCurrentReward()->type, expected);
        roulette.GetReward();
    }
    // The amounts come from weapons1 and weapons2 of the chest, not from the 5 and 10 in the names
    // of the rewards.
    EXPECT_EQ(progress.GetWeaponCardsCount(WeaponType::BigShot), 8 + 15);
    EXPECT_EQ(progress.NumberOfResultChest, 5);
}

TEST_F(RouletteManagerTest, TheLastRewardIsLessLikelyThanItsWeight) {
    // Skips the five fixed rewards, so that the free chests below are drawn by weight.
    progress.NumberOfResultChest = 5;
    int coins = 0;
    for (int i = 0; i < 4000; ++i) {
        roulette.OpenChest(RouletteChestType::Free, true);
        coins += roulette.GetCurrentReward()->type == Coins2;
    }
    // By weight alone, coins would have 3 of 5 chances, or 0.6. The expected 0.75 is 3 of 4, as if
    // the last reward had lost one unit of its weight. The tolerance is narrow enough to tell the
    // two apart.
    EXPECT_NEAR(coins / 4000.0, 0.75, 0.04);

    // With one unit less, the last weight of 1 leaves nothing for the gems, so all fifty chests
    // must contain coins.
    SetWeights({1, 1, 0, 0, 0});
    for (int i = 0; i < 50; ++i) {
        roulette.OpenChest(RouletteChestType::Gold, true);
        EXPECT_EQ(roulette.GetCurrentReward()->type, Coins2);
    }
}

TEST_F(RouletteManagerTest, PaysTheAmountsThatAreSetForTheChest) {
    roulette.rewardsTypes = {Coins1, Coins2, Coins3, Coins4, Gems1, Gems2, TankUpgrade1, TankUpgrade2};
    for (RouletteInfo& info : roulette.infosByType) {
        info.coins3 = 120;
        info.gems1 = 2;
        info.tankCardCount2 = 5;
    }
    // Each row holds the gain in coins, gems and Abrams cards for the reward at the same position
    // in rewardsTypes.
    const std::vector<std::array<int, 3>> prizes = {{7, 0, 0}, {60, 0, 0}, {120, 0, 0}, {250, 0, 0},
                                                    {0, 2, 0}, {0, 6, 0},  {0, 0, 3},   {0, 0, 5}};
    for (std::size_t i = 0; i < prizes.size(); ++i) {
        std::vector<int> weights(prizes.size());
        // A single weight among zeros makes the draw certain, even for the last reward.
        weights[i] = 1;
        SetWeights(weights);
        // Balances grow from round to round, so the gains are compared and not the totals.
        const int coins = progress.Coins, gems = progress.Gems,
                  cards = progress.GetTankCardsCount(TankType::Abrams);
        roulette.OpenNewChest(RouletteChestType::Gold, true);
        roulette.GetReward();
        EXPECT_EQ((std::array{progress.Coins - coins, progress.Gems - gems,
                              progress.GetTankCardsCount(TankType::Abrams) - cards}),
                  prizes[i])
            << NameOf(roulette.rewardsTypes[i]);
    }
}

TEST_F(RouletteManagerTest, AChestStaysInTheStockUntilItsRewardIsTaken) {
    for (const RouletteChestType type : {RouletteChestType::Gold, RouletteChestType::Ad}) {
        const ChestsType stock = RouletteManager::GetChestTypeFromRouletteType(type);
        progress.SetChestsCountByType(stock, 1);
        roulette.OpenNewChest(type, true);
        EXPECT_EQ(progress.GetChestsCountByType(stock), 2)
            << "a new chest is added to those that the player has";
        // The draw may give 60 coins or 6 gems, and the sum grows in both cases.
        const int money = progress.Coins + progress.Gems;
        roulette.GetReward();
        EXPECT_EQ(progress.GetChestsCountByType(stock), 1);
        EXPECT_GT(progress.Coins + progress.Gems, money);
    }
}

TEST_F(RouletteManagerTest, GivesManyCardsOnlyIfThePlayerHasFew) {
    SetWeights({0, 0, 0, 1, 0});
    // Both weapons of Abrams hold the same number of cards, so it doesn't matter which one is
    // drawn. Weapon10 is the only possible reward, yet with two cards held it pays the smaller
    // amount, 8, and with one card 15.
    for (const int held : {2, 1}) {
        progress.SetWeaponInfo(WeaponType::BigShot, 3, held);  // Level 3 has cost 10 cards.
        progress.SetWeaponInfo(WeaponType::Homing, 3, held);
        roulette.OpenChest(RouletteChestType::Gold, true);
        EXPECT_EQ(roulette.GetCurrentReward()->cardsCount, held == 2 ? 8 : 15);
    }
}

TEST_F(RouletteManagerTest, CrystalChestsContainCoinsIfNothingIsLeftToUpgrade) {
    SetWeights({1, 0, 0, 0, 100});
    // The tank needs four more cards, and a chest contains three, so only two chests contain cards.
    progress.SetTankInfo(TankType::Abrams, 2, 36);
    for (const WeaponType type : {WeaponType::BigShot, WeaponType::Homing})
        progress.SetWeaponInfo(type, 4, 1000);
    progress.SetChestsCountByType(ChestsType::Crystal, 4);
    roulette.OpenChest(RouletteChestType::Crystal, true);
    roulette.OpenChest(RouletteChestType::Crystal, 3);
    std::vector<RouletteRewardType> prizes;
    while (roulette.HasMoreRewards()) {
        prizes.push_back(roulette.GetCurrentReward()->type);
        roulette.GetReward();
    }
    // The first chest brings the tank to 39 cards, one short of the 40 for level 3, so the second
    // contains cards too. With 42 nothing is missing, and the last two pay coins.
    EXPECT_EQ(prizes, (std::vector{TankUpgrade1, TankUpgrade1, Coins2, Coins2}));
    EXPECT_EQ(progress.GetTankCardsCount(TankType::Abrams), 36 + 6);
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Crystal), 0);
}

TEST_F(RouletteManagerTest, ListsOnlyTanksThatNeedCards) {
    SetWeights({0, 0, 0, 0, 1});
    // The tank needs four more cards, and a chest contains only three.
    progress.SetTankInfo(TankType::Abrams, 2, 36);
    roulette.OpenChest(RouletteChestType::Gold, true);
    roulette.GetReward();
    EXPECT_FALSE(roulette.IsNoTanksForUpgrade());
    // This sets the total and doesn't add to it: the chest has left 39 cards, and 40 are enough
    // for level 3.
    progress.SetTankCardsCount(TankType::Abrams, 40, "buy/cards_shop", "tank_card", "shop");
    EXPECT_TRUE(roulette.IsNoTanksForUpgrade()) << "cards from the shop count too";
}

TEST_F(RouletteManagerTest, PaysCoinsInsteadOfCardsThatAreNotNeeded) {
    FinishAllUpgrades();
    SetWeights({0, 0, 5, 5, 5});
    roulette.OpenChest(RouletteChestType::Gold, true);
    roulette.GetReward();
    // The replacement is the smallest amount, coins1, although Coins1 isn't in rewardsTypes.
    EXPECT_EQ(progress.Coins, 7);
}

TEST_F(RouletteManagerTest, TheOldRouletteFixesTheRewardsForAdvertisements) {
    RouletteManagerOld& old = root.Add<RouletteManagerOld>();
    // Each of the two managers has an Instance of its own, so adding the old one must not displace
    // the other.
    EXPECT_EQ(&RouletteManager::Instance(), &roulette);
    EXPECT_EQ(&RouletteManagerOld::Instance(), &old);
    old.OpenNewChest(RouletteChestType::Ad, true);
    EXPECT_EQ(old.CurrentRewards.size(), 20u);
    // Here a chest for an advertisement gets the first fixed reward and is counted, whereas the
    // other manager does this for free chests.
    EXPECT_EQ(old.GetCurrentReward()->type, WeaponBigShot5);
    old.GetReward();
    EXPECT_EQ(progress.NumberOfResultChest, 1);
    // Capitals become small, the underscores and the space after them shrink to one underscore,
    // and nothing from the carriage return on is kept.
    EXPECT_EQ(RouletteManagerOld::MakeReportedName("Big__ Shot\rof  old"), "big_shot");
}

}
}
