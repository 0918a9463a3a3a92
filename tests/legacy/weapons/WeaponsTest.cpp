/*
 * Drives the old weapon windows through their animations and reads back both the widgets and the
 * player's progress. Two tests call plain functions of the windows. The others put state into
 * `progress`, the singletons or public fields, show a window and let frames pass with Advance,
 * because a lock, a prize or the closing of a popup depends on how far an animation has run.
 */
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "progress/ChestsType.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "tests/legacy/OldWindowTest.h"
#include "ui/chests/GetWeaponPopup.h"
#include "ui/legacy/popups/weapons/OpenWeaponPopup.h"
#include "ui/legacy/popups/weapons/UpgradeWeaponPopupOld.h"
#include "ui/legacy/screens/weapons/ArsenalScreen.h"
#include "ui/legacy/widgets/weapons/ArsenaMatrixlWeaponCell.h"
#include "ui/legacy/widgets/weapons/GUIWeaponUpgradeInfo.h"

namespace GameFlow {
namespace {

class WeaponsTest : public OldWindowTest {};

TEST(ArsenalScreenTest, RoundsHalvesToTheEvenNeighbour) {
    EXPECT_EQ(ArsenalScreen::GetPercent({3, 2, 5}, 10), 27);
    EXPECT_EQ(ArsenalScreen::GetPercent({3}, 8), 12);
    EXPECT_EQ(ArsenalScreen::GetPercent({}, 8), 0);
}

TEST(UpgradeWeaponPopupOldTest, MakesLongNamesSmaller) {
    EXPECT_EQ(UpgradeWeaponPopupOld::GetNameScale(5), 1);
    EXPECT_EQ(UpgradeWeaponPopupOld::GetNameScale(13), 1);
    // The values fit a loss of 0.045 for each character beyond 13: 20 characters give 1 - 7 *
    // 0.045 = 0.685. For 36 characters the same sum is 1 - 1.035, below zero, so the scale has to
    // stop at 0.
    EXPECT_NEAR(UpgradeWeaponPopupOld::GetNameScale(20), 0.685f, 0.0001f);
    EXPECT_EQ(UpgradeWeaponPopupOld::GetNameScale(36), 0);
}

TEST_F(WeaponsTest, APanelSellsTheNextLevelOnceThereAreEnoughCards) {
    const WeaponType type = progress.GetOpenedWeapons().front();
    const WeaponUpgradeInfo next =
        ContentManager::Instance().GetWeaponByType(type)->GetWeaponUpgradeInfoByLevel(2);
    auto& panel = Show<GUIWeaponUpgradeInfo>(1);
    using enum GUIWeaponUpgradeInfoState;
    struct Case {
        int level, cards;
        GUIWeaponUpgradeInfoState state;
    };
    // The case with enough cards comes last on purpose, since the panel keeps that state for the
    // lock and the purchase below. At level 6 even 1000 cards must not offer an upgrade.
    for (const auto& [level, cards, state] :
         {Case{1, next.EnoughCardCount - 1, UpgradeIsNotAvailable}, Case{6, 1000, MaxLevel},
          Case{1, next.EnoughCardCount, UpgradeButtonEnable}}) {
        progress.SetWeaponInfo(type, level, cards);
        panel.SetWeaponType(type);
        EXPECT_EQ(panel.CurrentState(), state) << level << " " << cards;
    }

    panel.ChangeClosedMaskCellState(false);
    EXPECT_EQ(panel.CurrentState(), UpgradeLocked);
    // Removing the lock does not change the state at once; the panel stays locked while the lock
    // is still animated.
    panel.ChangeClosedMaskCellState(true);
    EXPECT_EQ(panel.CurrentState(), UpgradeLocked);
    Advance(60);  // Waits until the lock of the weapon has sprung open.
    EXPECT_EQ(panel.CurrentState(), UpgradeButtonEnable);

    // Adds only the difference to the price, so the player owns exactly enough and the purchase
    // must leave 0 coins.
    progress.AddCoins(next.EnoughMoney - progress.Coins, "test", "test");
    panel.upgradeButton->onClick();
    Advance(10);
    EXPECT_EQ(progress.GetWeaponLevel(type), 2);
    EXPECT_EQ(progress.Coins, 0);
    // SetWeaponType is not called again, so the panel has to refresh itself after the purchase.
    EXPECT_EQ(panel.CurrentState(), UpgradeIsNotAvailable);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(WeaponsTest, EachPrizeIsGivenOnceAndTheNextOneFollows) {
    const GUIWeapon& weapon =
        *ContentManager::Instance().GetWeaponByType(progress.GetOpenedWeapons().front());
    const int before = progress.GetWeaponCardsCount(weapon.type);
    RouletteManager& roulette = RouletteManager::Instance();
    roulette.ChestType = RouletteChestType::Simple;
    progress.SetChestsCountByType(ChestsType::Simple, 3);
    const RouletteReward reward = {.type = RouletteRewardType::Weapon5, .weapon = &weapon, .cardsCount = 5};
    // The queue holds a weapon, gems and the same weapon again, with CurrentRewardIndex pointing
    // at the prize to give next.
    roulette.CurrentForGetRewards = {reward, {.type = RouletteRewardType::Gems2}, reward};
    roulette.CurrentRewards.assign(std::size_t(roulette.totalSlots), reward);
    roulette.CurrentRewardIndex = 0;

    auto& popup = Show<OpenWeaponPopup>(1);
    Advance(500);
    // However long the popup stays open, only the first prize is given: 5 cards, one chest less,
    // and the index moves from 0 to 1.
    EXPECT_EQ(progress.GetWeaponCardsCount(weapon.type), before + 5);
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Simple), 2);
    EXPECT_EQ(roulette.CurrentRewardIndex, 1);
    // Hiding the popup is what continues the queue. The gems at index 1 and the weapon at index 2
    // follow, so the index ends at 3 and the cards at 5 + 5 more than before.
    popup.Hide();
    Advance(60);
    EXPECT_EQ(roulette.CurrentRewardIndex, 3) << "None is drawn again.";
    EXPECT_TRUE(UiManager::Instance().IsWidgetCreated<GetWeaponPopup>());
    EXPECT_EQ(progress.GetWeaponCardsCount(weapon.type), before + 10);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(WeaponsTest, APrizeComesSlowlyEachTimeAndWaitsBeforeItFlies) {
    auto& popup = Show<OpenWeaponPopup>(1);
    // Counts only the cells with a scale above 0, as cells may exist before they become visible.
    const auto countCards = [&] {
        return std::ranges::count_if(popup.GetOwner().FindAllInChildren<ArsenaMatrixlWeaponCell>(),
                                     [](const auto* card) { return card->GetTransform().GetScale().x > 0; });
    };
    // Hides the popup in the middle of the flight, so that the second showing has to reset tweens
    // which were still running.
    while (!popup.tweenTransform->IsRun())
        Advance(1);
    popup.Hide();
    Advance(60);
    popup.Show();
    Advance(3);
    EXPECT_LT(popup.weaponSprite->GetTransform().GetScale().x, 0.9f);
    Advance(40);
    EXPECT_EQ(popup.weaponSprite->GetTransform().GetScale().x, 1);
    EXPECT_EQ(popup.tweenScale->GetTransform().GetScale().x, 1) << "It does not go on shrinking.";
    EXPECT_EQ(popup.tweenTransform->GetFactor(), 0);
    EXPECT_EQ(countCards(), 0);
    // Only now, about 100 frames after the second Show, have the cards appeared; after 43 frames
    // there were none.
    Advance(60);
    EXPECT_GT(countCards(), 100);
}

TEST_F(WeaponsTest, TheCelebrationEndsByItselfOrWithATap) {
    auto& popup = Show<UpgradeWeaponPopupOld>(1);
    // The popup has to be closed first, because each pass sets the level and the type before it
    // calls Show.
    popup.HideImmediately();
    for (const UpgradeLevelType type : {UpgradeLevelType::UpgradeWeapon, UpgradeLevelType::UpgradeTank}) {
        progress.SetTankInfo(popup.TankType, 3, 0);
        popup.UpgradeLevel = 4;
        popup.SetUpgradeLevelType(type);
        popup.Show();
        Advance(3);
        const bool isTank = type == UpgradeLevelType::UpgradeTank;
        EXPECT_LT((isTank ? popup.showTankControl : popup.showWeaponControl)->GetTransform().GetScale().x,
                  0.9f);
        Advance(117);
        // Level 4 lights the star at index 1 but not yet the one at index 2.
        EXPECT_EQ(popup.starsSprites[1]->color, popup.enableColor);
        EXPECT_EQ(popup.starsSprites[2]->color, popup.disableColor);
        EXPECT_TRUE(popup.IsActive());
        bool hasArrows = false;
        // The popup was still open after 120 frames and must close by itself within 480 more. The
        // arrows are looked for in each frame because they may be gone by the end.
        for (int frame = 0; frame < 480; ++frame) {
            Advance(1);
            hasArrows = hasArrows || !popup.upgradeTankAnimantion->GetOwner().GetChildren().empty();
        }
        EXPECT_EQ(hasArrows, isTank);
        EXPECT_FALSE(popup.IsActive()) << NameOf(type);

        popup.SetUpgradeLevelType(type);
        popup.Show();
        Advance(60);
        // This tap comes after 60 frames, when the popup would not yet have closed by itself.
        popup.backgroundButton->onClick();
        EXPECT_FALSE(popup.IsActive()) << NameOf(type);
    }
    EXPECT_EQ(errors, Lines{});
}

}
}
