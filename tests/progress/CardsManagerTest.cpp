#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "progress/CardsManager.h"

#include "engine/core/Settings.h"
#include "foundation/DateTime.h"
#include "gameflow/GameManager.h"
#include "tests/progress/ProgressTest.h"

namespace GameFlow {
namespace {

class CardsManagerTest : public ProgressTest {
protected:
    /// The game is started at such a moment.
    std::vector<UpgradeCardInfo> StartAt(const DateTime& now) {
        DateTime::SetNow(now);
        GameManager::OnGameLoaded();
        return cards.GetUpgradeCardInfos();
    }

    std::vector<std::string> GetNames(const std::vector<UpgradeCardInfo>& infos) {
        std::vector<std::string> names;
        for (const UpgradeCardInfo& info : infos)
            names.emplace_back(info.IsTank() ? NameOf(info.tankType) : NameOf(info.weaponType));
        std::ranges::sort(names);
        return names;
    }

    engine::Settings settings{folder.path, templates};
    const DateTime noon{2026, 5, 1, 12, 0, 0, DateTime::Kind::Local};
    CardsManager& cards = CardsManager::Instance();
};

TEST_F(CardsManagerTest, OffersOtherCardsEveryFourHours) {
    const std::vector<UpgradeCardInfo> first = StartAt(noon);
    ASSERT_EQ(GetNames(first), (std::vector<std::string>{"Abrams", "BigShot"})) << "Homing is closed yet";
    EXPECT_TRUE(first.front().IsTank());
    EXPECT_EQ(first.front().cardState, CardState::ByVideo);
    EXPECT_TRUE(cards.IsCardsNotificationNeeded());

    SetCoins(1000);
    progress.AddGems(1000, "test", "test");
    cards.TryGetUpgradeCard(first.front(), {});
    EXPECT_EQ(StartAt(noon.AddHours(3)).front().cardState, CardState::Claimed) << "the same set";
    EXPECT_NEAR(cards.GetCurrentCardsTimerInSeconds(), 3600, 1);
    EXPECT_EQ(StartAt(noon.AddHours(4.1)).front().cardState, CardState::ByVideo) << "a new one";
}

TEST_F(CardsManagerTest, ASetEndsWhileTheGameRuns) {
    StartAt(noon);
    progress.SetTankInfo(TankType::Abrams, 1, 0);
    StartAt(noon.AddHours(3.9999));
    Advance(10);
    EXPECT_EQ(GetNames(cards.GetUpgradeCardInfos()),
              (std::vector<std::string>{"Abrams", "BigShot", "Homing"}));
}

TEST_F(CardsManagerTest, OffersOnlyWhatStillLacksCards) {
    progress.SetTankInfo(TankType::Abrams, 1, 1000);
    EXPECT_EQ(GetNames(StartAt(noon)), (std::vector<std::string>{"BigShot", "Homing"}));
    progress.SetWeaponInfo(WeaponType::Homing, 1, 35);
    EXPECT_EQ(GetNames(StartAt(noon.AddHours(5))), std::vector<std::string>{"BigShot"});
}

TEST_F(CardsManagerTest, AFinishedTankBringsNoOffersAndTheLastSetStays) {
    StartAt(noon);
    progress.SetTankInfo(TankType::Abrams, 3, 0);
    StartAt(noon.AddHours(3.9999));
    cards.SetIsCardsNotificationNeeded(false);
    Advance(10);
    EXPECT_EQ(GetNames(cards.GetUpgradeCardInfos()), (std::vector<std::string>{"Abrams", "BigShot"}));
    EXPECT_FALSE(cards.IsCardsNotificationNeeded());
    EXPECT_EQ(cards.GetCurrentCardsTimerInSeconds(), 0);
}

TEST_F(CardsManagerTest, PaysAndDeliversAtOnceOrNotAtAll) {
    int calls = 0;
    const auto count = [&](CardState) { ++calls; };
    UpgradeCardInfo info = StartAt(noon).back();
    info.cardState = CardState::ByCoins;
    SetCoins(cards.weaponUpgradePriceInCoins - 1);
    cards.TryGetUpgradeCard(info, count);
    EXPECT_EQ(calls, 0);
    EXPECT_EQ(progress.GetWeaponCardsCount(WeaponType::BigShot), 0);

    SetCoins(cards.weaponUpgradePriceInCoins);
    cards.TryGetUpgradeCard(info, count);
    EXPECT_EQ(progress.Coins, 0);
    EXPECT_EQ(progress.GetWeaponCardsCount(WeaponType::BigShot), cards.weaponUpgradeCardsCount);
    EXPECT_EQ(calls, 1);
    EXPECT_EQ(cards.GetUpgradeCardInfos().back().cardState, CardState::Claimed);
}

TEST_F(CardsManagerTest, ClosesWhatTheLastUpgradeMadeUseless) {
    StartAt(noon);
    progress.SetWeaponInfo(WeaponType::BigShot, 4, 0);
    ProgressManager::OnWeaponUpgraded(4);
    EXPECT_EQ(cards.GetUpgradeCardInfos().back().cardState, CardState::Claimed);
    EXPECT_EQ(cards.GetUpgradeCardInfos().front().cardState, CardState::ByVideo);
}

}
}
