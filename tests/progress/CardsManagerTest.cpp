/*
 * Checks which upgrade cards the shop offers, how long the offers stay, what they cost and when
 * they end. StartAt sets the clock and reports a loaded game, which is how offers are renewed at a
 * start; Advance lets them run out during play instead. The levels and cards of the player decide
 * what is offered, so a test sets them before the moment at which a new list is due.
 */
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "progress/CardsManager.h"

#include "engine/core/Settings.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/DateTime.h"
#include "gameflow/GameManager.h"
#include "tests/progress/ProgressTest.h"

namespace GameFlow {
namespace {

class CardsManagerTest : public ProgressTest {
protected:
    /// Starts the game at this time and returns the shop's offers of cards.
    std::vector<UpgradeCardInfo> StartAt(const DateTime& now) {
        DateTime::SetNow(now);
        GameManager::OnGameLoaded();
        return cards.GetUpgradeCardInfos();
    }

    std::vector<std::string> GetNames(const std::vector<UpgradeCardInfo>& infos) {
        std::vector<std::string> names;
        for (const UpgradeCardInfo& info : infos)
            names.emplace_back(info.IsTank() ? NameOf(info.tankType) : NameOf(info.weaponType));
        // Sorted, so that a comparison checks which cards are offered and not their order.
        std::ranges::sort(names);
        return names;
    }

    // Members are built in the order of their declaration, so the settings exist before Instance()
    // is called for cards.
    engine::Settings settings{folder.path, templates};
    const DateTime noon{2026, 5, 1, 12, 0, 0, DateTime::Kind::Local};
    CardsManager& cards = CardsManager::Instance();
};

TEST_F(CardsManagerTest, OffersNewCardsEveryFourHours) {
    const std::vector<UpgradeCardInfo> first = StartAt(noon);
    ASSERT_EQ(GetNames(first), (std::vector<std::string>{"Abrams", "BigShot"}))
        << "Homing needs a higher level of the tank";
    EXPECT_TRUE(first.front().IsTank());
    EXPECT_EQ(first.front().cardState, CardState::ByVideo);
    EXPECT_TRUE(cards.IsCardsNotificationNeeded());

    SetCoins(1000);
    progress.AddGems(1000, "test", "test");
    // A card in the state ByVideo is paid with gems here, hence the gems added above. The callback
    // may be empty.
    cards.TryGetUpgradeCard(first.front(), {});
    EXPECT_EQ(StartAt(noon.AddHours(3)).front().cardState, CardState::Claimed)
        << "the offers stay for four hours";
    EXPECT_NEAR(cards.GetCurrentCardsTimerInSeconds(), 3600, 1);
    EXPECT_EQ(StartAt(noon.AddHours(4.1)).front().cardState, CardState::ByVideo) << "there are new offers";
}

TEST_F(CardsManagerTest, ReplacesTheOffersWhileTheGameRuns) {
    StartAt(noon);
    progress.SetTankInfo(TankType::Abrams, 1, 0);
    // This is 0.0001 hours or 0.36 seconds before the offers end, so they run out during Advance
    // and not at a start.
    StartAt(noon.AddHours(3.9999));
    Advance(10);
    EXPECT_EQ(GetNames(cards.GetUpgradeCardInfos()),
              (std::vector<std::string>{"Abrams", "BigShot", "Homing"}));
}

TEST_F(CardsManagerTest, OffersOnlyCardsThatThePlayerNeeds) {
    // With 1000 cards Abrams needs no more of them, so its offer disappears, while its level 1
    // lets Homing in.
    progress.SetTankInfo(TankType::Abrams, 1, 1000);
    EXPECT_EQ(GetNames(StartAt(noon)), (std::vector<std::string>{"BigShot", "Homing"}));
    progress.SetWeaponInfo(WeaponType::Homing, 3, 20);
    EXPECT_EQ(GetNames(StartAt(noon.AddHours(5))), std::vector<std::string>{"BigShot"});
}

TEST_F(CardsManagerTest, KeepsTheOldOffersIfNothingIsLeftToUpgrade) {
    StartAt(noon);
    // Level 3 is the highest level of Abrams in these templates. That is enough to keep the old
    // list, although the level of BigShot isn't touched.
    progress.SetTankInfo(TankType::Abrams, 3, 0);
    StartAt(noon.AddHours(3.9999));
    // Cleared, because new offers would set it again.
    cards.SetIsCardsNotificationNeeded(false);
    Advance(10);
    EXPECT_EQ(GetNames(cards.GetUpgradeCardInfos()), (std::vector<std::string>{"Abrams", "BigShot"}));
    EXPECT_FALSE(cards.IsCardsNotificationNeeded());
    EXPECT_EQ(cards.GetCurrentCardsTimerInSeconds(), 0);
}

TEST_F(CardsManagerTest, GivesCardsOnlyIfThePlayerCanPay) {
    cards.tankUpgradePriceInCoins = 120;
    cards.tankUpgradePriceInGems = 6;
    cards.weaponUpgradePriceInCoins = 80;
    cards.weaponUpgradeCardsCount = 10;
    struct Case {
        bool isTank;
        CardState state;
        int price;
    };
    DateTime now = noon;
    for (const Case& test : {Case{true, CardState::ByCoins, 120}, Case{true, CardState::ByGems, 6},
                             Case{true, CardState::ByVideo, 6}, Case{false, CardState::ByCoins, 80},
                             Case{false, CardState::ByGems, 100}}) {
        progress.SetTankInfo(TankType::Abrams, 0, 0);
        progress.SetWeaponInfo(WeaponType::BigShot, 1, 0);
        // Five hours are more than the four that offers last, so each case gets offers that aren't
        // claimed yet.
        now = now.AddHours(5);
        const std::vector<UpgradeCardInfo> offers = StartAt(now);
        UpgradeCardInfo offer = test.isTank ? offers.front() : offers.back();
        // The state of this copy decides the currency and the price. The manager's own offer must
        // still end as Claimed.
        offer.cardState = test.state;
        Saved<int>& money = test.state == CardState::ByCoins ? progress.Coins : progress.Gems;
        progress.Coins = 1000;
        progress.Gems = 1000;
        int calls = 0;
        for (const bool isEnough : {false, true}) {
            // The first round is one short and the second exact: for a price of 120 the player has
            // 119, then 120.
            money = test.price - !isEnough;
            cards.TryGetUpgradeCard(offer, [&](CardState) { ++calls; });
            EXPECT_EQ(calls, isEnough);
            EXPECT_EQ(money, isEnough ? 0 : test.price - 1);
            EXPECT_EQ(progress.Coins + progress.Gems, money + 1000) << "the other currency doesn't change";
            EXPECT_EQ(progress.GetTankCardsCount(TankType::Abrams), test.isTank && isEnough ? 5 : 0);
            EXPECT_EQ(progress.GetWeaponCardsCount(WeaponType::BigShot), !test.isTank && isEnough ? 10 : 0);
        }
        const std::vector<UpgradeCardInfo> left = cards.GetUpgradeCardInfos();
        EXPECT_EQ((test.isTank ? left.front() : left.back()).cardState, CardState::Claimed);
    }
}

TEST_F(CardsManagerTest, EndsOffersThatHaveBecomeUseless) {
    StartAt(noon);
    progress.SetWeaponInfo(WeaponType::BigShot, 4, 0);
    // UpgradeWeapon would report this event. It is raised by hand because the level was set
    // directly.
    ProgressManager::OnWeaponUpgraded(4);
    EXPECT_EQ(cards.GetUpgradeCardInfos().back().cardState, CardState::Claimed);
    EXPECT_EQ(cards.GetUpgradeCardInfos().front().cardState, CardState::ByVideo);
    // Abrams needs 70 cards for all upgrades from level 0, so a further card would be useless.
    progress.SetTankCardsCount(TankType::Abrams, 70, "gift", "tank_card", "open_chest");
    EXPECT_EQ(cards.GetUpgradeCardInfos().front().cardState, CardState::Claimed)
        << "a chest had the last cards";
    // Replaces the saved list with one that names a weapon without a template.
    CustomPlayerPrefs::SetObjectValue("cards_generation_list",
                                      std::vector{UpgradeCardInfo{.weaponType = WeaponType::Railgun}});
    EXPECT_TRUE(cards.GetUpgradeCardInfos().empty()) << "the game doesn't have this weapon any more";
}

}
}
