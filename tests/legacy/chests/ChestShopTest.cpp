/*
 * Plays through the chest shop, the popup of a garage box and the single weapon card: buying,
 * opening, waiting and closing. Windows come from Show of the base class, and the shared progress
 * and card managers are prepared before a window that reads them opens. Calling onClick directly
 * skips the input system, while Tap goes through it, so tests about blocked input use Tap.
 * Animations are waited for in frames, 60 to a second.
 */
#include "engine/render/ParticleEffect.h"
#include "foundation/CustomDebug.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/GameState.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/GUIManager.h"
#include "progress/CardsManager.h"
#include "progress/ChestsType.h"
#include "progress/ContentManager.h"
#include "progress/gifts/GarageBoxManager.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "tests/legacy/OldWindowTest.h"
#include "ui/legacy/popups/chests/BoxPopup.h"
#include "ui/legacy/screens/chests/ChestShopScreen.h"
#include "ui/legacy/widgets/chests/CardShopScrollItem.h"
#include "ui/legacy/widgets/chests/ChestScrollItem.h"
#include "ui/legacy/widgets/chests/ChestWeaponCard.h"
#include "ui/legacy/widgets/chests/FreeChestScrollItem.h"

namespace GameFlow {
namespace {

class ChestShopTest : public OldWindowTest {
protected:
    // The shop can open on its page of cards, so this presses the button for chests and gives the
    // page one frame.
    ChestShopScreen& ShowChests() {
        auto& shop = Show<ChestShopScreen>();
        shop.chestsButton->onClick();
        Advance(1);
        return shop;
    }

    // Read while the fixture is built, before a test changes the gems, so that tests can compare
    // with it.
    const int gemsAtFirst = progress.Gems;
};

TEST_F(ChestShopTest, SellsAPackOnlyIfThePlayerHasEnoughGems) {
    auto& shop = ShowChests();
    auto& row = *shop.GetOwner().FindInChildren<ChestScrollItem>();
    // A copy, so the prices below apply to this row and leave the shared chest list as it is.
    ChestInfo chest = *ContentManager::Instance().GetChestByType(ChestsType::Gold);
    chest.gemPriceForOne = 100;
    chest.gemPriceForMany = 450;
    chest.countInPack = 5;
    row.Init(chest);
    // Adds the difference, which can be negative, so that the player has exactly the 450 gems of
    // one pack.
    progress.AddGems(450 - progress.Gems, "test", "test");

    // With these prices the button sells the pack of 5, whatever its name says: 450 gems go and
    // five chests come.
    row.buyOneByGemsButton->onClick();
    EXPECT_EQ(progress.Gems, 0);
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Gold), 5);
    EXPECT_EQ(row.openTextMesh->GetText(), "x5 chests");
    EXPECT_FALSE(GUIManager::Instance().IsInputEnabled());
    // Input is locked right after a purchase and must be back within 20 frames. The second press
    // then finds 0 gems and must not add chests.
    Advance(20);
    EXPECT_TRUE(GUIManager::Instance().IsInputEnabled());
    row.buyOneByGemsButton->onClick();
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Gold), 5);

    row.getButton->onClick();
    Advance(240);
    EXPECT_EQ(RouletteManager::Instance().ChestType, RouletteChestType::Gold);
    // The count is set to 0 before the event is sent, because the row answers the event by showing
    // what the player can do now: with no chest left, that is buying again.
    progress.SetChestsCountByType(ChestsType::Gold, 0);
    EventsDispatcher::Instance().CallWeaponMultipleChestsOpenedEvent();
    EXPECT_TRUE(row.buyForGemsLayouter->IsActiveSelf()) << "The last chest contained cards.";
    EXPECT_EQ(errors, Lines{});
}

// Real taps are needed here, since onClick would work even while input is locked. The gems are
// added so that a purchase can't fail for lack of money; the total must still be untouched.
TEST_F(ChestShopTest, WhileAChestOpensNothingElseCanBePressed) {
    auto& shop = Show<ChestShopScreen>();
    Tap(GetMiddle(shop.chestsButton->GetOwner()));
    Advance(40);
    shop.GetOwner().FindInChildren<FreeChestScrollItem>()->getButton->onClick();
    Advance(2);
    progress.AddGems(1000, "test", "test");
    const auto& other = *shop.GetOwner().FindAllInChildren<ChestScrollItem>().at(1);
    for (const auto& button : {other.buyManyByGemsButton, shop.backButton})
        Tap(GetMiddle(button->GetOwner()));
    EXPECT_EQ(progress.Gems, 1000 + gemsAtFirst);
    EXPECT_TRUE(shop.IsOpen());
    // The close button doesn't work now, but other code can leave the shop. Touches must then work again.
    shop.Leave(GameState::Menu);
    Advance(1);
    EXPECT_TRUE(GUIManager::Instance().IsInputEnabled());
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ChestShopTest, ShowsChestsOnceTheLastCardIsSold) {
    // Without fresh cards before the shop opens, it might not start on the page of cards, which
    // the test requires.
    CardsManager::Instance().GenerateNewCards();
    auto& shop = Show<ChestShopScreen>();
    ASSERT_TRUE(shop.cardsScrollLayouter->IsActiveSelf());
    progress.AddGems(1000, "test", "test");
    progress.AddCoins(10000, "test", "test");
    // The rows are collected once, before the first sale. The page of cards must still be there
    // ahead of each purchase and give way to the chests after the last.
    for (const auto* row : shop.GetOwner().FindAllInChildren<CardShopScrollItem>()) {
        EXPECT_TRUE(shop.cardsScrollLayouter->IsActiveSelf());
        row->getButton->onClick();
    }
    EXPECT_TRUE(shop.chestsScrollLayouter->IsActiveSelf());
    EXPECT_FALSE(shop.cardsScrollLayouter->IsActiveSelf());
}

TEST_F(ChestShopTest, ACardThatLacksAPictureStillShowsItsPrice) {
    CardsManager::Instance().GenerateNewCards();
    auto& row = *Show<ChestShopScreen>().GetOwner().FindInChildren<CardShopScrollItem>();
    // Takes the picture away, so that Init has to complain and yet go on to set the price.
    row.cardWeaponSprite = nullptr;
    Lines complaints;
    CustomDebug::onMessage = [&](const std::string&, const std::string& text) { complaints.push_back(text); };
    for (const CardState state : {CardState::ByCoins, CardState::ByGems}) {
        row.Init({.cardState = state, .weaponType = ContentManager::Instance().allWeapons[0].type});
        EXPECT_EQ(row.coinsGO->IsActiveSelf(), state == CardState::ByCoins);
    }
    // The handler refers to a local list and is static, so it is removed before the ASSERT, which
    // could leave the function early. Two calls of Init give two complaints.
    CustomDebug::onMessage = {};
    ASSERT_EQ(complaints.size(), 2u);
    EXPECT_NE(complaints[0].find("[Cards error] for current info {"), std::string::npos);
}

// Opening the chest doesn't reduce the count; GetReward does. A player who leaves during the
// roulette therefore still has the chest.
TEST_F(ChestShopTest, AFreeChestIsOwnedUntilItsPrizeIsTaken) {
    auto& shop = ShowChests();
    auto& row = *shop.GetOwner().FindInChildren<FreeChestScrollItem>();
    const int before = progress.GetChestsCountByType(ChestsType::Free);
    ASSERT_GT(before, 0) << "The clock has brought one.";
    row.getButton->onClick();
    Advance(240);
    RouletteManager& roulette = RouletteManager::Instance();
    EXPECT_EQ(roulette.ChestType, RouletteChestType::Free);
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Free), before);
    roulette.GetReward();
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Free), before - 1);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ChestShopTest, WithoutAFreeChestTheClockIsShown) {
    // Both values are set before the shop is shown: no chest is left, and the free one counts as
    // already added. The row then has the text of the clock but no button.
    progress.SetChestsCountByType(ChestsType::Free, 0);
    progress.IsFreeChestAdded = true;
    const auto& row = *ShowChests().GetOwner().FindInChildren<FreeChestScrollItem>();
    EXPECT_FALSE(row.openLayouter->IsActiveSelf());
    EXPECT_TRUE(row.getNowTextMesh->IsActive());
    EXPECT_FALSE(row.getNowButton->IsActive());
}

TEST_F(ChestShopTest, ABoxOpensWhenItsClockHasRunOutAndNotBefore) {
    GarageBoxManager& boxes = GarageBoxManager::Instance();
    auto& popup = Show<BoxPopup>();
    // The box isn't opening yet, so the popup offers to start it. The press leads to the part for
    // skipping the wait.
    popup.ShowBox({GarageBoxState::Waiting, boxes.availableBoxInfos.front()}, 0);
    EXPECT_TRUE(popup.openRoot->IsActiveSelf());
    popup.openButton->onClick();
    Advance(5);
    EXPECT_TRUE(popup.skipRoot->IsActiveSelf());
    // Starts the time until the box can be opened. In the game, an answer of the server does that.
    boxes.GetTimer().InitializeTimer(3600, true);
    Advance(5);
    EXPECT_TRUE(popup.skipRoot->IsActiveSelf());
    // Skips the full 3600 seconds. The popup must change without a further frame.
    boxes.SkipTime(3600);
    EXPECT_TRUE(popup.tapToOpenRoot->IsActiveSelf());
}

// Each card is compared with the one before it: None must not lie above 0, Rare must lie higher
// than None, and Epic must not lie higher than Rare. The sprite is active for both Rare and Epic,
// but the raised name belongs to Rare. The weapon list needs one weapon of each priority, as the
// search result is used unchecked.
TEST_F(ChestShopTest, OnlyRareCardsHaveAMarkBelowTheirNames) {
    auto& card = Show<ChestWeaponCard>(1);
    float height = 0;
    for (const WeaponPriority priority : {WeaponPriority::None, WeaponPriority::Rare, WeaponPriority::Epic}) {
        card.InitAndShow(
            *std::ranges::find(ContentManager::Instance().allWeapons, priority, &GUIWeapon::priority), {}, 0,
            false);
        Advance(1);
        // Stores the new height and returns the old one, so the next round compares with this
        // card.
        const float before = std::exchange(height, card.weaponNameLabel->GetTransform().GetPosition().y);
        EXPECT_EQ(card.rareSprite->GetOwner().IsActiveSelf(), priority != WeaponPriority::None);
        EXPECT_EQ(height > before, priority == WeaponPriority::Rare) << NameOf(priority);
    }
}

TEST_F(ChestShopTest, ABoxClosesOnlyWhenAllItsCardsWereSeen) {
    auto& popup = Show<BoxPopup>();
    popup.claimRewardForAdsButton->onClick();
    Advance(150);
    const auto cards = popup.GetOwner().FindAllInChildren<ChestWeaponCard>();
    ASSERT_EQ(cards.size(), 9);
    EXPECT_TRUE(cards[0]->GetOwner().FindInChildren<ParticleEffect>()) << "It leaves a trail.";
    // After 240 frames in all, the ninth card is still closed.
    Advance(90);
    EXPECT_FALSE(cards[8]->IsOpened());
    // The first press turns the remaining cards over and keeps the popup open; the second one
    // closes it.
    popup.closeButton->onClick();
    Advance(60);
    EXPECT_TRUE(popup.GetOwner().IsActiveSelf());
    EXPECT_TRUE(cards[8]->IsOpened());
    popup.closeButton->onClick();
    Advance(90);  // Waits until the cards have disappeared behind a curtain.
    EXPECT_FALSE(popup.GetOwner().IsActiveSelf());
    EXPECT_EQ(errors, Lines{});
}

}
}
