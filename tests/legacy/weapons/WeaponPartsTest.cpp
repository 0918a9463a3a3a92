/*
 * Checks the parts of the weapon screens: the scrolling list, the grid, the flying pile of cards,
 * the upgrade bar, the arsenal page and the shining card. A test shows a part through the fixture,
 * feeds it with weapons from the game's content, advances frames until layouts and animations are
 * through, and reads the result from the part's public fields. Most tests end by checking that no
 * error was logged on the way.
 */
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/LevelManager.h"
#include "legacy/toolkit/SpriteProgressBar.h"
#include "progress/CharacterManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "tests/legacy/OldWindowTest.h"
#include "ui/legacy/screens/weapons/ArsenalScreen.h"
#include "ui/legacy/widgets/weapons/ArsenalSlot.h"
#include "ui/legacy/widgets/weapons/ArsenaMatrixlWeaponCell.h"
#include "ui/legacy/widgets/weapons/GUITankNewWeaponCell.h"
#include "ui/legacy/widgets/weapons/GUITankWeaponCell.h"
#include "ui/legacy/widgets/weapons/MatrixWeapon.h"
#include "ui/legacy/widgets/weapons/WeaponCard.h"
#include "ui/legacy/widgets/weapons/WeaponScroll.h"

#include <algorithm>

namespace GameFlow {
namespace {

class WeaponPartsTest : public OldWindowTest {
protected:
    // Gives the first weapon of this priority. The content must have one, since the result of the
    // search is dereferenced unchecked.
    static const GUIWeapon& Find(WeaponPriority priority) {
        return *std::ranges::find(ContentManager::Instance().allWeapons, priority, &GUIWeapon::priority);
    }
};

TEST_F(WeaponPartsTest, AListKnowsWhichOfItsWeaponsIsPressed) {
    auto& list = Show<WeaponScroll>(1);
    // The template from which the list makes its rows; it is not clickable itself.
    const auto& row = *game.templates.Get("WeaponCell").Find<WeaponCell>();
    std::vector<const WeaponGeneral*> weapons;
    for (int i = 0; i < 9; ++i)
        weapons.push_back(
            CharacterManager::Instance().WeaponByType(ContentManager::Instance().allWeapons[i].type));
    int pressed = -1;
    // The callback gets the pressed cell, whose ListIndex tells its present place in the list.
    list.InitializeWeapons([&](WeaponCell& cell) { pressed = cell.ListIndex; }, row, weapons);
    Advance(2);
    EXPECT_GT(list.GetContentLength(), 400);
    list.ScrollTo(list.WeaponCells()[2]->GetOwner());
    Advance(90);
    // Each row takes 130, so the third row is at the top once two have been scrolled past.
    EXPECT_EQ(list.GetContentOffsetValue(), 2 * 130);
    list.WeaponCells()[4]->chooseButton->onClick();
    EXPECT_EQ(pressed, 4);
    EXPECT_EQ(list.WeaponCells()[4]->CurrentWeapon(), weapons[4]);
    // Removing row 1 renumbers those after it: the cell now at 3 was at 4 before and must report
    // 3.
    list.Pop(*list.WeaponCells()[1]);
    list.WeaponCells()[3]->chooseButton->onClick();
    EXPECT_EQ(pressed, 3) << "Those below have moved up.";
    WeaponCell& other = *list.WeaponCells()[0];
    // A cell does not keep a sideways shift: by the check below x is 0 again, while y still has
    // its 20.
    other.GetTransform().SetPosition({50, 20, 0});
    other.SetWeaponNameText("None");
    EXPECT_EQ(other.weaponName->GetText(), "None");
    EXPECT_TRUE(other.CanClick() && !row.CanClick());
    EXPECT_EQ(other.GetTransform().GetPosition().GetFlat(), (Vec2{0, 20}));
    list.Clear();
    Advance(2);
    EXPECT_EQ(list.GetContentLength(), 0);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(WeaponPartsTest, TheLastRowOfTheGridIsCentred) {
    const auto& grid = *Show<ArsenalScreen>().GetOwner().FindInChildren<MatrixWeapon>();
    const auto& cards = grid.GetAllWeapons();
    // The middle of a row is the mean of its first and last card. at() throws if the grid has
    // fewer cards than expected.
    const auto getMiddle = [&](int first, int last) {
        return (cards.at(first)->GetTransform().GetWorldPosition().x +
                cards.at(last)->GetTransform().GetWorldPosition().x) /
               2;
    };
    const int count = int(cards.size());
    // With 11 cards and 4 in a line, for example, 3 are left over: cards 8 to 10. With no
    // remainder there would be no short row to check.
    const int inLastRow = count % grid.itemsInLine;
    ASSERT_GT(inLastRow, 0);
    EXPECT_NEAR(getMiddle(count - inLastRow, count - 1), getMiddle(0, grid.itemsInLine - 1), 50);
}

TEST_F(WeaponPartsTest, APileFliesInAndItsCardsLeave) {
    auto& pile = Show<GUITankNewWeaponCell>(1);
    // The pile holds 3 cards and starts at the given place, 400 below its goal.
    pile.Initialize("weapon-BigShot", "Mister Boom", 3, {0, -400, 0}, false);
    const auto getPlace = [&] { return pile.GetTransform().GetPosition().GetFlat(); };
    EXPECT_EQ(getPlace(), (Vec2{0, -400}));
    pile.MoveCell(0.3f);
    Advance(30);
    EXPECT_EQ(getPlace(), Vec2());
    EXPECT_EQ(pile.GetTransform().GetScale().GetFlat(), pile.mainMoveScale);
    pile.BounceCell(0.1f);
    // Takes one card off the count, from 3 to 2.
    pile.UpdateCounter();
    Advance(15);
    EXPECT_EQ(pile.GetTransform().GetScale().GetFlat(), pile.mainBounceScale);
    EXPECT_EQ(pile.weaponCountText->GetText(), "x 2");

    // From here the object plays a single card, which is hidden until it moves.
    pile.InitializeCard("weapon-BigShot", false);
    EXPECT_FALSE(pile.IsActive());
    pile.MoveCard(0.3f, {300, 0, 0});
    // Checked halfway, to see that the card flies and does not jump; after 15 more frames it has
    // arrived and is hidden again.
    Advance(15);
    EXPECT_GT(getPlace().x, 100);
    Advance(15);
    EXPECT_EQ(getPlace(), (Vec2{300, 0}));
    EXPECT_FALSE(pile.IsActive());
    EXPECT_EQ(errors, Lines{});
}

TEST_F(WeaponPartsTest, ABarTurnsGreenWithTheLastCardThatIsNeeded) {
    const GUIWeapon& weapon =
        *ContentManager::Instance().GetWeaponByType(progress.GetOpenedWeapons().front());
    const int needed = weapon.GetWeaponUpgradeInfoByLevel(2).EnoughCardCount;
    // Three cards short of level 2, so that the bar can be seen just before and just after it is
    // full.
    progress.SetWeaponInfo(weapon.type, 1, needed - 3);
    auto& cell = Show<GUITankWeaponCell>(1);
    cell.Initialize(weapon, {}, true);
    cell.ShowCell(0.2f);
    // The additions add up: 2 cards leave it one short, and the next 3 bring it to needed + 2. The
    // text shows the surplus, but the bar stops at 1.
    EXPECT_FALSE(cell.UpdateProgressBar(2));
    EXPECT_TRUE(cell.UpdateProgressBar(3));
    EXPECT_EQ(cell.weaponProgressTexts[0]->GetText(),
              std::to_string(needed + 2) + " / " + std::to_string(needed));
    EXPECT_EQ(cell.weaponProgressBars[0]->GetFillAmount(), 1);
    cell.ShowGreenBar(0.2f);
    // The green bar takes the place of the blue one, so just one of them is active in the end.
    Advance(20);
    EXPECT_TRUE(cell.weaponProgressBarGreen->IsActiveSelf());
    EXPECT_FALSE(cell.weaponProgressBarBlue->IsActiveSelf());
    EXPECT_EQ(errors, Lines{});
}

TEST_F(WeaponPartsTest, TheFirstPageBeginsWithTheTankAndItsWeapons) {
    const ContentManager& content = ContentManager::Instance();
    const TankType type = LevelManager::Instance().GetCurrentTankType();
    std::vector<const GUIWeapon*> own;
    for (const WeaponType weapon : content.WeaponTypesForTankType(type))
        own.push_back(content.GetWeaponByType(weapon));
    auto& page = Show<ArsenalSlot>(1);
    EXPECT_EQ(page.CardsCount(), 10);
    // A page has room for 10 cards. On the first one the tank's own weapons are taken off that
    // number, so CardsCount tells how many others fit.
    page.SetIsFirstSlot(true);
    EXPECT_EQ(page.CardsCount(), 10 - std::ssize(own));
    page.InitTank(*content.GetTankByType(type));
    page.InitCards(own, {&Find(WeaponPriority::Rare)});
    // Stops the test if the cards are missing, because front and back need a list that is not
    // empty. The tank's own weapons come first, the others after them.
    ASSERT_EQ(std::ssize(page.Cards()), std::ssize(own) + 1);
    EXPECT_EQ(page.Cards().back()->CachedWeaponInfo(), &Find(WeaponPriority::Rare));
    EXPECT_EQ(page.Cards().front()->CachedWeaponInfo(), own.front());
    EXPECT_EQ(errors, Lines{});
}

TEST_F(WeaponPartsTest, OnlyTheRarestCardsGoOnShining) {
    // The numbers are the effects expected while the card is chosen and after it is let go. Only
    // Epic keeps one of them.
    for (const auto& [priority, chosen, rests] : {std::tuple{WeaponPriority::None, 0, 0},
                                                  {WeaponPriority::Rare, 1, 0},
                                                  {WeaponPriority::Epic, 1, 1}}) {
        auto& card = Show<WeaponCard>(1);
        // The card may have children here already, so only the difference is counted.
        const std::size_t before = card.fxTransform->GetChildren().size();
        const auto count = [&] {
            // A frame has to pass before effects that were removed are gone from the children.
            Advance(1);
            return int(card.fxTransform->GetChildren().size() - before);
        };
        card.Init(Find(priority));
        // Letting go of a card that was not chosen must do nothing, and choosing it twice must not
        // add a second effect.
        card.ChooseCard(false);
        card.ChooseCard(true);
        card.ChooseCard(true);
        EXPECT_EQ(count(), chosen) << NameOf(priority);
        card.ChooseCard(false);
        EXPECT_EQ(count(), rests) << NameOf(priority);
        // The card is removed, and a frame passes, before the next case shows its own.
        card.GetOwner().Destroy();
        Advance(1);
    }
    EXPECT_EQ(errors, Lines{});
}

}
}
