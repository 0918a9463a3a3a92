/*
 * Uses the shop and opens chests as a player would: the tests set what the player owns, tap
 * buttons and compare gems, coins, cards and chests afterwards. A chest goes from its row in the
 * shop through RouletteManager to the popup with the belt, and from there to coins or to the
 * window that shows cards. Prizes have to be fixed before a chest is opened, or the amounts would
 * depend on chance. Long waits run frames without drawing them, which lets a test cover many
 * seconds.
 */
#include "app/ShowTemplate.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "progress/ChestsType.h"
#include "ui/legacy/popups/GUIPopup.h"
#include "ui/shop/ShopWindow.h"

#include "foundation/DateTime.h"
#include "foundation/windows/animations/UIFadeAnimations.h"
#include "foundation/windows/buttons/ButtonWithText.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GUIScreenManager.h"
#include "progress/CardsManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/RouletteManager.h"
#include "progress/TankStoreItem.h"
#include "tests/GameTest.h"
#include "tutorial/TutorialPopup.h"
#include "ui/chests/BackgroundWidget.h"
#include "ui/chests/GetWeaponPopup.h"
#include "ui/chests/RouletteAnimation.h"
#include "ui/chests/RoulettePopup.h"
#include "ui/chests/RouletteSlot.h"
#include "ui/menu/prompts/NotificationsPopup.h"
#include "ui/shop/ShopCardScrollItem.h"
#include "ui/shop/ShopChestScrollItem.h"
#include "ui/shop/ShopFreeChestScrollItem.h"
#include "ui/tutorial/firstmatch/TutorPopup.h"

namespace GameFlow {
namespace {

class ShopWindowTest : public GameTest {
protected:
    // Creates the screen manager for its effects and starts with a player who has finished the
    // tutorial of the free chest. Tests about new players set the flags back before they open the
    // shop.
    ShopWindowTest() {
        GUIScreenManager::Instance();
        progress.IsCompletedFreeChest = true;
        progress.IsNotificationsPurchased = true;
    }

    ShopWindow& OpenShop() {
        ShopWindow& shop = UiManager::Instance().Get<ShopWindow>();
        shop.ShowChestWindow();
        Advance(30);
        return shop;
    }

    template<typename T>
    void Press(const Ref<T>& button) {
        // Lets one step pass first, so that a button just shown or moved is measured at its
        // present place.
        Advance(1);
        Tap(GetMiddle(button->GetOwner()));
        Play(40);  // Buttons ignore a second press within half a second.
    }

    /// Lets frames pass without drawing them. If KeepWorth was called, the player's possessions must have the
    /// same worth after each frame, because the game may be ended in any frame.
    void Play(int frames) {
        for (int frame = 0; frame < frames; ++frame) {
            game.loop.Advance(1 / 60.0);
            // FAIL leaves Play at the first wrong frame but doesn't end the test that called it.
            if (getWorth && getWorth() != worth)
                FAIL() << getWorth() << " instead of " << worth << " after frame " << frame;
        }
    }
    // Call this after the player's possessions are set up: the worth at this moment becomes the
    // one that Play expects from then on. Setting getWorth to nullptr ends the check.
    void KeepWorth(std::function<int()> count) {
        getWorth = std::move(count);
        worth = getWorth();
    }

    /// Makes this prize the only one that chests can contain.
    void SetPrize(RouletteRewardType prize) {
        RouletteManager& roulette = RouletteManager::Instance();
        // The comparison gives 1 for the wanted prize and 0 for the others, so nothing else can be
        // drawn.
        for (RouletteInfo& info : roulette.infosByType)
            for (std::size_t i = 0; i < info.weights.size(); ++i)
                info.weights[i] = roulette.rewardsTypes[i] == prize;
    }

    ProgressManager& progress = ProgressManager::Instance();
    std::function<int()> getWorth;
    int worth = 0;
};

TEST_F(ShopWindowTest, AKilledGameNeverLosesOrDoublesAChest) {
    SetPrize(RouletteRewardType::Coins3);  // A simple chest pays 300 coins. Five chests cost 60 gems.
    progress.AddGems(60, "test", "test");
    const auto row = OpenShop().chestsParent->FindInChildren<ShopChestScrollItem>();
    // Counts gems and chests as the coins they will become. 60 gems are 60 / 12 * 300 = 1500, five
    // chests are 5 * 300 = 1500, and in the end there are 1500 coins. A frame in which a chest is
    // gone but its coins aren't there yet, or in which both exist, changes the sum.
    KeepWorth([this] {
        return progress.Gems / 12 * 300 + progress.GetChestsCountByType(ChestsType::Simple) * 300 +
               progress.Coins;
    });
    Press(row->buyManyByGemsButton);
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Simple), 5);
    Press(row->getButton);
    Play(500);
    const RoulettePopup& popup = UiManager::Instance().Get<RoulettePopup>();
    // One of the five is on the belt already.
    EXPECT_EQ(popup.skipMultipleButton->text->GetText(), "4 more!");
    Press(popup.skipMultipleButton);
    Press(popup.scrollClaimButton);
    Play(200);
    EXPECT_EQ(progress.Coins, 1500);
    EXPECT_TRUE(row->buyPanel->IsActiveSelf());
    EXPECT_EQ(UiManager::Instance().IsWidgetCreated<BackgroundWidget>(), nullptr);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ShopWindowTest, ChestsAreSoldOnlyForEnoughGems) {
    const auto rows = OpenShop().chestsParent->FindAllInChildren<ShopChestScrollItem>();
    ASSERT_EQ(rows.size(), 3u);
    struct Case {
        ChestsType type;
        int priceOfOne, priceOfFive;
    };
    const Case cases[] = {
        {ChestsType::Simple, 15, 60}, {ChestsType::Gold, 30, 120}, {ChestsType::Crystal, 60, 240}};
    // Rows and cases are paired by index, so the shop has to list the chests in the order simple,
    // gold, crystal.
    for (std::size_t i = 0; i < rows.size(); ++i)
        for (const int count : {1, 5}) {
            const int price = count == 1 ? cases[i].priceOfOne : cases[i].priceOfFive;
            const auto& button = count == 1 ? rows[i]->buyOneByGemsButton : rows[i]->buyManyByGemsButton;
            // One gem short comes first, while no chest is owned. For a simple chest that is 14
            // gems: the press buys nothing and 14 remain. With 15 the chest is bought and 0
            // remain; then 15 are added, and a second press at once has to leave them alone.
            for (const int missing : {1, 0}) {
                progress.Gems = price - missing;
                button->onClick();
                EXPECT_EQ(progress.GetChestsCountByType(cases[i].type), missing ? 0 : count);
                EXPECT_EQ(progress.Gems, missing ? price - 1 : 0);
                progress.Gems += price;
                if (!missing)
                    button->onClick();
                EXPECT_GE(progress.Gems, price) << "a second tap buys nothing";
                // A second passes, so the button takes presses again in the next round.
                Play(60);
            }
            progress.SetChestsCountByType(cases[i].type, 0);
        }
}

TEST_F(ShopWindowTest, AChestThatIsNoLongerSoldCanStillBeOpened) {
    SetPrize(RouletteRewardType::Coins3);
    // Done before the shop opens, since its rows are made then. Of the three kinds only the gold
    // chest gets a row, because the player owns one.
    for (ChestInfo& chest : ContentManager::Instance().allChestsInfo)
        chest.marketable = false;
    progress.SetChestsCountByType(ChestsType::Gold, 1);
    const auto rows = OpenShop().chestsParent->FindAllInChildren<ShopChestScrollItem>();
    ASSERT_EQ(rows.size(), 1u);
    Press(rows.front()->getButton);
    Play(500);
    Press(UiManager::Instance().Get<RoulettePopup>().scrollClaimButton);
    Play(200);
    EXPECT_EQ(progress.Coins, 500);
    EXPECT_FALSE(rows.front()->buyPanel->IsActiveSelf());
}

TEST_F(ShopWindowTest, CardsFromSeveralChestsAreShownOneAfterTheOther) {
    SetPrize(RouletteRewardType::TankUpgrade1);
    progress.SetChestsCountByType(ChestsType::Gold, 2);
    int calls = 0;
    // A gold chest holds 10 cards of this prize, so two chests without cards are worth 20, and so
    // are 20 cards without chests.
    KeepWorth([this] {
        return progress.GetChestsCountByType(ChestsType::Gold) * 10 +
               progress.GetTankCardsCount(TankType::Abrams);
    });
    RouletteManager::Instance().OpenChest(RouletteChestType::Gold, true, [&] {
        ++calls;
        EXPECT_TRUE(UiManager::Instance().IsWidgetCreated<GetWeaponPopup>())
            << "the callback comes with the last cards";
    });
    Play(500);
    const RoulettePopup& popup = UiManager::Instance().Get<RoulettePopup>();
    Press(popup.skipMultipleButton);
    Press(popup.scrollClaimButton);
    Play(60);
    EXPECT_EQ(progress.GetTankCardsCount(TankType::Abrams), 10) << "the player has the cards before they fly";
    // Closes the cards of the first chest; the callback must wait for those of the second.
    Press(UiManager::Instance().IsWidgetCreated<GetWeaponPopup>()->skipButton);
    EXPECT_EQ(calls, 0);
    Play(600);
    EXPECT_EQ(progress.GetTankCardsCount(TankType::Abrams), 20);
    EXPECT_EQ(calls, 1);
    EXPECT_EQ(UiManager::Instance().IsWidgetCreated<GetWeaponPopup>(), nullptr);

    // Cards bought with gems raise the worth, so the check has to end here.
    getWorth = nullptr;
    const CardsManager& cards = CardsManager::Instance();
    progress.AddGems(cards.tankUpgradePriceInGems, "test", "test");
    CardsManager::Instance().TryGetUpgradeCard({.upgradeType = UpgradeLevelType::UpgradeTank,
                                                .cardState = CardState::ByGems,
                                                .tankType = TankType::Abrams},
                                               {});
    Play(30);
    EXPECT_EQ(progress.GetTankCardsCount(TankType::Abrams), 20 + cards.tankUpgradeCardsCount)
        << "cards from the shop don't bring those of the last chest again";
    Press(UiManager::Instance().IsWidgetCreated<GetWeaponPopup>()->skipButton);
    Play(60);
    EXPECT_EQ(calls, 1);

    // The popup fetched for the earlier chests is used again for this one, hence the comparison by
    // address.
    RouletteManager::Instance().OpenChest(RouletteChestType::Free, true);
    Play(20);
    EXPECT_EQ(UiManager::Instance().CurrentWidget(), &popup) << "BackgroundWidget lies behind the chest";
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ShopWindowTest, EachPrizeIsGivenOnceAndTheCallbackComesOnce) {
    SetPrize(RouletteRewardType::Coins3);
    RouletteManager& roulette = RouletteManager::Instance();
    RoulettePopup& popup = UiManager::Instance().Get<RoulettePopup>();
    const auto openAll = [&] {
        Press(popup.skipMultipleButton);
        Play(10);
    };
    // Each way names how many of the three chests it uses up, then how the prizes are taken. The
    // first two take one prize and leave two chests. The others open all three and then claim,
    // show the popup again or collect the reward from outside, which must not pay a second time.
    // So 1 gives 300 coins and leaves 2 chests, 3 gives 900 coins and leaves none.
    const std::pair<int, std::function<void()>> ways[] = {
        {1, [&] { Press(popup.claimMultipleButton); }},
        {1, [&] { popup.Run(popup.CoroutineOpenReward()); }},
        {3, [&] { openAll(), Press(popup.claimSingleButton); }},
        {3, [&] { openAll(), popup.Show("again"), Play(40), Press(popup.scrollClaimButton); }},
        {3, [&] { openAll(), roulette.GetReward(), popup.Show("again"); }},
    };
    for (const auto& [opened, take] : ways) {
        progress.SetChestsCountByType(ChestsType::Simple, 3);
        const int before = progress.Coins;
        int calls = 0;
        roulette.OpenChest(RouletteChestType::Simple, true, [&] { ++calls; });
        EXPECT_TRUE(popup.frame->IsActiveSelf());
        EXPECT_FALSE(popup.yellowShineVfx->IsActiveSelf()) << "nothing is left of the chest before";
        Play(520);
        EXPECT_EQ(popup.contentFadeAnimation->canvasGroup->alpha, 1) << "the belt was shown";
        const auto slots = popup.scrollContent->FindAllInChildren<RouletteSlot>();
        EXPECT_EQ(slots.at(roulette.winnerSlotNumber)->currencyCountLabel->GetText(), "x 300");
        take();
        Play(200);
        EXPECT_EQ(progress.Coins - before, opened * 300);
        EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Simple), 3 - opened);
        EXPECT_EQ(calls, 1);
        // The popup is hidden, not destroyed, so its canvas is checked and the reference serves
        // for the next way too.
        EXPECT_FALSE(popup.canvas->IsEnabled());
        EXPECT_EQ(UiManager::Instance().IsWidgetCreated<BackgroundWidget>(), nullptr);
    }
    EXPECT_EQ(errors, Lines{});
}

// More than three flashes a second can cause seizures, if they fill a quarter of what an eye sees sharply at
// once. A flash is a change of the light by a tenth of white, and back.
TEST_F(ShopWindowTest, PrizesThatRushByAreTooDarkToFlash) {
    progress.SetChestsCountByType(ChestsType::Simple, 1);
    RouletteManager::Instance().OpenChest(RouletteChestType::Simple, false);
    RoulettePopup& popup = UiManager::Instance().Get<RoulettePopup>();
    const RouletteReward coins = {.type = RouletteRewardType::Coins4};
    const RouletteReward cards = {.type = RouletteRewardType::TankUpgrade1,
                                  .tank = ContentManager::Instance().GetTankByType(TankType::Abrams)};
    const auto slots = popup.scrollContent->FindAllInChildren<RouletteSlot>();
    // Coins and cards alternate, which puts two different pictures next to each other all along
    // the belt.
    for (std::size_t i = 0; i < slots.size(); ++i)
        slots[i]->InitSlot(i % 2 == 0 ? coins : cards);

    Play(60);
    // The shade while the prizes rush by, under which the light is measured. Further down, a lower
    // alpha counts as more light.
    const float shade = popup.animation->shade->alpha;
    const Pixels pixels = window.Look(game);
    // Returns the mean light of an area, from 0 for black to 1 for white. Each colour is turned
    // from its stored value into linear light by the power 2.2 and weighted by how bright the eye
    // finds red, green and blue. The pointer moves over those three bytes, and the fourth is left
    // out.
    const auto getLight = [&](int left) {
        constexpr int Width = 78, Height = 140;  // That quarter, a little lower than the belt.
        double sum = 0;
        for (int y = 218; y < 218 + Height; ++y)
            for (int x = left; x < left + Width; ++x) {
                const std::uint8_t* pixel = &pixels.data[(std::size_t(y) * pixels.width + x) * 4];
                for (const double share : {0.2126, 0.7152, 0.0722})
                    sum += share * std::pow(*pixel++ / 255.0, 2.2);
            }
        return sum / (Height * Width);
    };
    double darkest = 1, lightest = 0;
    // Shifts the area in steps of 8 pixels, as the belt would carry prizes past a fixed eye. The
    // last area starts at 312 and ends at 389, so the picture must be at least 390 pixels wide.
    for (int left = 0; left < 320; left += 8) {
        darkest = std::min(darkest, getLight(left));
        lightest = std::max(lightest, getLight(left));
    }
    EXPECT_LT(lightest - darkest, 0.1);
    EXPECT_GT(lightest - darkest, 0.04) << "the belt looks empty";

    std::vector<int> seen;  // The frames in which a prize passed the middle in more light.
    int frame = 0;
    // Notes a prize as lit if the shade is thinner than it was at the measurement. The handler
    // uses local variables, so it is removed after the loop.
    popup.animation->OnSlotPassed.Add(this, [&] {
        if (popup.animation->shade->alpha < shade)
            seen.push_back(frame);
    });
    for (; frame < 200; ++frame)
        Play(1);
    popup.animation->OnSlotPassed.RemoveAll(this);
    EXPECT_EQ(popup.animation->shade->alpha, 0);
    // Compares each entry with the one two places before. Entries at 70, 95 and 131 pass, as 131 -
    // 70 = 61; with 130 instead of 131 they would be too close.
    for (std::size_t i = 2; i < seen.size(); ++i)
        EXPECT_GT(seen[i] - seen[i - 2], 60)
            << "more than two in a second, and the gaps between them flash, too";
}

TEST_F(ShopWindowTest, UpToTenMoreChestsCanBeOpenedAtOnce) {
    SetPrize(RouletteRewardType::Coins3);
    RoulettePopup& popup = UiManager::Instance().Get<RoulettePopup>();
    // One chest is opened first and up to ten follow. Of 30 chests, 1 + 10 are opened and 19 are
    // left, while 11 are used up exactly.
    for (const auto& [owned, label, left] :
         {std::tuple(2, "1 more!", 0), std::tuple(11, "10 more!", 0), std::tuple(30, "10 more!", 19)}) {
        progress.SetChestsCountByType(ChestsType::Simple, owned);
        RouletteManager::Instance().OpenChest(RouletteChestType::Simple, true);
        Play(520);
        EXPECT_EQ(popup.skipMultipleButton->text->GetText(), label);
        Press(popup.skipMultipleButton);
        Press(popup.scrollClaimButton);
        Play(200);
        EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Simple), left);
    }
}

TEST_F(ShopWindowTest, OnlyAChangeOfTabsCreatesTheItemsAnew) {
    ShopWindow& shop = OpenShop();
    // A Ref turns false when its object is destroyed, which tells old rows from new ones that look
    // the same.
    const Ref row = shop.chestsParent->FindInChildren<ShopChestScrollItem>();
    const std::size_t count = shop.chestsParent->GetChildren().size();
    Press(shop.tabsReferences[0].button);
    EXPECT_TRUE(row);
    Press(shop.tabsReferences[1].button);
    EXPECT_FALSE(row);
    EXPECT_EQ(shop.chestsParent->GetChildren().size(), count);
}

TEST_F(ShopWindowTest, TappingThroughFiveChestsBuysNothing) {
    SetPrize(RouletteRewardType::Coins3);
    progress.AddGems(1000, "test", "test");
    const auto row = OpenShop().chestsParent->FindAllInChildren<ShopChestScrollItem>()[1];
    // At 60 frames a second, 8 frames are faster than the half second in which buttons ignore
    // presses, 33 are just beyond it, and 60 are a slow rhythm. Each rhythm runs for about 3000
    // frames, which makes 375, 90 or 50 taps.
    for (const int frames : {8, 33, 60}) {
        progress.SetChestsCountByType(ChestsType::Gold, 5);
        row->RefreshCountOfAvailableChests();
        Advance(1);
        // Read before the popup opens. The taps return to this spot when the popup doesn't ask
        // anything, even if the row has no chest left to open.
        const Vec2 open = GetMiddle(row->getButton->GetOwner());
        for (int tap = 0; tap < 3000 / frames; ++tap, Play(frames)) {
            const RoulettePopup* popup = UiManager::Instance().IsWidgetCreated<RoulettePopup>();
            const bool isAsked = popup && popup->multipleChestPanel->IsActiveSelf();
            // When asked about the other chests, the player takes just the one prize, so the five
            // chests are opened one by one.
            const Vec2 finger = isAsked ? GetMiddle(popup->claimMultipleButton->GetOwner()) : open;
            Send(SDL_FINGERDOWN, finger);
            Send(SDL_FINGERUP, finger);
        }
        EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Gold), 0) << frames;
        EXPECT_EQ(progress.Gems, 1000) << frames;
    }
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ShopWindowTest, TheBackKeyClosesOnlyTheWindowInFront) {
    UiManager& windows = UiManager::Instance();
    // Presses the key, gives closing windows two seconds and lists the widgets that are still
    // visible, in the order of the object tree and not of their depth. Popups of the older
    // interface don't appear in the list.
    const auto getOpenAfter = [&](SDL_Keycode key) {
        PressKey(key);
        Play(120);
        std::string open;
        for (const UiGeneralWidget* window : game.GetRoot().FindAllInChildren<UiGeneralWidget>())
            if (window->canvas->IsEnabled())
                open += window->GetOwner().name + " ";
        return open;
    };
    OpenShop();
    windows.Get("MainMenuSettingsPopup").Show();
    Advance(20);
    // This popup opens after the settings window, but lies behind it.
    windows.Get("SoftCurrencyShopPopup").Show();
    Advance(20);
    app::ShowTemplate(game, "NoNetworkPopup");  // The back key also closes popups of the older interface.
    app::ShowTemplate(game, "TutorPopup");      // The back key doesn't close this popup.
    Advance(60);
    EXPECT_EQ(getOpenAfter(SDLK_ESCAPE), "ShopWindow MainMenuSettingsPopup SoftCurrencyShopPopup ");
    game.GetRoot().FindInChildren<TutorPopup>()->ClosePopup();
    // The settings go before the currency shop, although they were opened earlier, because they
    // lie in front.
    EXPECT_EQ(getOpenAfter(SDLK_ESCAPE), "ShopWindow SoftCurrencyShopPopup ");
    EXPECT_EQ(getOpenAfter(SDLK_BACKSPACE), "ShopWindow SoftCurrencyShopPopup ")
        << "only the shop uses this key";
    // Fetched while it is still open. The list can't show that this popup closes, so its own state
    // is asked.
    const GUIPopup& older = *game.GetRoot().FindInChildren<GUIPopup>();
    EXPECT_EQ(getOpenAfter(SDLK_AC_BACK), "ShopWindow SoftCurrencyShopPopup ");
    EXPECT_FALSE(older.IsActive());
    EXPECT_EQ(getOpenAfter(SDLK_AC_BACK), "ShopWindow ");
    EXPECT_EQ(getOpenAfter(SDLK_BACKSPACE), "");
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ShopWindowTest, ACrystalChestStaysLockedUntilSomethingCanBeUpgraded) {
    // At 6 nothing is left to upgrade. One tank put back to 5 is enough to unlock the chest
    // further down, once the row is refreshed.
    for (const TankType type : progress.GetOpenedTanks())
        progress.SetTankInfo(type, 6, 0);
    for (const WeaponType type : progress.GetOpenedWeapons())
        progress.SetWeaponInfo(type, 6, 0);
    progress.SetChestsCountByType(ChestsType::Crystal, 1);
    const auto row = OpenShop().chestsParent->FindAllInChildren<ShopChestScrollItem>().back();
    EXPECT_TRUE(row->lockPanel->IsActiveInHierarchy());
    EXPECT_FALSE(row->getButton->IsActive());
    EXPECT_FALSE(row->buyPanel->IsActiveInHierarchy());
    // Calls the handler past the inactive button, and it still has to refuse.
    row->getButton->onClick();
    EXPECT_FALSE(UiManager::Instance().IsWidgetCreated<RoulettePopup>());

    progress.SetTankInfo(TankType::Abrams, 5, 0);
    progress.SetTankCardsCount(TankType::Abrams, 0, "", "", "");
    row->RefreshCountOfAvailableChests();
    Press(row->getButton);
    EXPECT_TRUE(UiManager::Instance().IsWidgetCreated<RoulettePopup>());
}

TEST_F(ShopWindowTest, ANewPlayerHasToOpenTheFreeChestFirst) {
    progress.IsCompletedFreeChest = false;
    progress.IsNotificationsPurchased = false;
    // The clock is fixed, so that the seven minutes added further down are exact and bring one
    // more chest.
    DateTime::SetNow({2026, 5, 1, 12, 0, 0, DateTime::Kind::Local});
    const ShopWindow& shop = OpenShop();
    const auto tin = shop.chestsParent->FindInChildren<ShopFreeChestScrollItem>();
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Free), 1);
    Press(shop.backButton);
    Play(60);
    ASSERT_TRUE(UiManager::Instance().IsWidgetCreated<ShopWindow>()) << "the tutorial blocks everything else";

    Press(tin->getButton);
    Play(1100);
    EXPECT_EQ(UiManager::Instance().IsWidgetCreated<TutorialPopup>(), nullptr);
    EXPECT_EQ(progress.GetWeaponCardsCount(WeaponType::BigShot), 8);
    EXPECT_TRUE(UiManager::Instance().IsWidgetCreated<NotificationsPopup>())
        << "the game asks whether it may announce the next chest";
    EXPECT_TRUE(tin->getNowPanel->IsActiveInHierarchy());
    EXPECT_EQ(progress.VideoChestAvailabilityByAds, 0)
        << "otherwise the badge of the shop would never disappear";
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Free), 0);

    DateTime::SetNow({2026, 5, 1, 12, 7, 0, DateTime::Kind::Local});
    Play(2);
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Free), 1);
    EXPECT_TRUE(tin->getButton->IsActive());
    EXPECT_EQ(UiManager::Instance().IsWidgetCreated<TutorialPopup>(), nullptr) << "the player knows it now";
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ShopWindowTest, ANewPlayerWithTwoFreeChestsCanOpenOne) {
    progress.IsCompletedFreeChest = false;
    progress.SetChestsCountByType(ChestsType::Free, 1);
    const ShopWindow& shop = OpenShop();
    // The one set above and the one that opening the shop adds.
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Free), 2);
    Press(shop.chestsParent->FindInChildren<ShopFreeChestScrollItem>()->getButton);
    Play(1100);
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Free), 1);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ShopWindowTest, TheShopShowsTheChestsAfterAllCardsAreSold) {
    CardsManager& cards = CardsManager::Instance();
    cards.GenerateNewCards();
    progress.AddCoins(1000, "test", "test");
    progress.AddGems(1000, "test", "test");
    const ShopWindow& shop = OpenShop();
    Press(shop.tabsReferences[1].button);
    const auto items = shop.cardsParent->GetOwner().FindAllInChildren<ShopCardScrollItem>();
    ASSERT_EQ(items.size(), 5u);
    for (const auto& item : items) {
        // Holds before each purchase, so the shop may leave the tab no earlier than after the last
        // card.
        EXPECT_TRUE(shop.cardsParent->IsActive());
        // Coins and gems are added up because an item costs one or the other; either way the sum
        // falls by the number on the price label.
        const int money = progress.Coins + progress.Gems;
        const std::string price = item->textPrice->GetText();
        item->buttonBuy->OnClickButton();
        EXPECT_EQ(std::to_string(money - progress.Coins - progress.Gems), price);
    }
    EXPECT_TRUE(shop.chestsParent->IsActiveInHierarchy());
    UiManager::Instance().Get<ShopWindow>().ShowCardsWindow();
    EXPECT_TRUE(shop.cardsParent->IsActive()) << "the tab with the sold cards can still be opened";
    EXPECT_EQ(progress.GetTankCardsCount(TankType::Abrams), cards.tankUpgradeCardsCount);
    const int money = progress.Coins + progress.Gems;
    items.front()->buttonBuy->OnClickButton();
    EXPECT_EQ(progress.Coins + progress.Gems, money) << "nothing is sold twice";
    Play(30);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ShopWindowTest, ThePricesOfCardsAreWholeOnPhonesThatKeepTheLowerEdgeFree) {
    // Set before the shop opens, so that the window is laid out with the free edge.
    game.screen.notch.bottom = 30;
    CardsManager::Instance().GenerateNewCards();
    ShopWindow& shop = OpenShop();
    shop.ShowCardsWindow();
    Advance(30);
    const auto getLowerEdge = [](const SceneObject& object) {
        return (object.transform.GetWorldMatrix() * object.Get<Rectangle>().GetArea()).y;
    };
    const auto& card = *shop.cardsParent->GetOwner().FindInChildren<ShopCardScrollItem>();
    // Here y grows upwards, so a greater value means that the button ends above the lower edge of
    // the visible area.
    EXPECT_GT(getLowerEdge(card.buttonBuy->GetOwner()), getLowerEdge(shop.cardsScrollRect->GetOwner()));
}

TEST_F(ShopWindowTest, CardsThatAreOfferedTwiceAreSoldOnce) {
    const UpgradeCardInfo offer = {.cardState = CardState::ByCoins, .weaponType = WeaponType::BigShot};
    // Stored before the shop opens, which then offers the cards of this list instead of new ones.
    CustomPlayerPrefs::SetObjectValue("cards_generation_list", std::vector{offer, offer});
    progress.AddCoins(1000, "test", "test");
    ShopWindow& shop = OpenShop();
    shop.ShowCardsWindow();
    const auto items = shop.cardsParent->GetOwner().FindAllInChildren<ShopCardScrollItem>();
    ASSERT_EQ(items.size(), 2u);
    items[0]->buttonBuy->OnClickButton();
    EXPECT_FALSE(items[1]->buttonBuy->GetOwner().IsActiveSelf());
    const int coins = progress.Coins;
    // The handler of the hidden button must not charge anything either.
    items[1]->buttonBuy->OnClickButton();
    EXPECT_EQ(progress.Coins, coins);
}

TEST_F(ShopWindowTest, ATankBoughtAfterAllOthersAreDoneGetsCards) {
    progress.SetTankInfo(TankType::Abrams, 6, 0);
    // The round without the new tank comes first: Abrams is at 6 and no cards are offered. Then
    // T34 is bought, and cards and clock return.
    for (const bool hasNewTank : {false, true}) {
        const auto& tank = ContentManager::Instance().GetTankByType(TankType::T34);
        tank->GetTankStoreItem()->SetBought(hasNewTank);
        ShopWindow& shop = OpenShop();
        shop.ShowCardsWindow();
        Advance(2);
        EXPECT_EQ(CardsManager::Instance().GetUpgradeCardInfos().empty(), !hasNewTank);
        EXPECT_EQ(shop.cardsTimerLabel->IsActive(), hasNewTank) << "no clock without new cards";
        shop.Hide("close");
        Play(60);
    }
}

TEST_F(ShopWindowTest, ACardThatIsTooExpensiveOpensThePopupOfItsCurrency) {
    OpenShop();
    for (const auto& [state, name] : {std::pair(CardState::ByCoins, "SoftCurrencyShopPopup"),
                                      std::pair(CardState::ByGems, "HardCurrencyShopPopup")}) {
        CardsManager::Instance().TryGetUpgradeCard(
            {.upgradeType = UpgradeLevelType::UpgradeTank, .cardState = state, .tankType = TankType::Abrams},
            {});
        Play(30);
        UiGeneralWidget& window = *UiManager::Instance().CurrentWidget();
        EXPECT_EQ(window.GetOwner().name, name);
        // Closes the popup and gives it time to go, so that CurrentWidget is the new one in the
        // next round.
        window.Hide();
        Play(60);
    }
}

TEST_F(ShopWindowTest, OpeningAnExtraFreeChestDoesNotRestartTheTimer) {
    progress.LastTimerChestNumber = 2;
    // Three minutes of the wait are over and about 180 seconds must remain. A timer started anew
    // by opening the chest would lose those three minutes.
    progress.LastTimerChestDate = DateTime::Now().AddMinutes(-3);
    progress.SetChestsCountByType(ChestsType::Free, 1);
    Press(OpenShop().chestsParent->FindInChildren<ShopFreeChestScrollItem>()->getButton);
    Play(60);
    EXPECT_NEAR(ProposalManager::Instance().GetTimerChestTimeNeed(), 180, 30);
}

TEST_F(ShopWindowTest, FreeChestsStillComeAfterTheClockWasPutBack) {
    // A date ahead of now is what a clock that was put back leaves behind, and it gives no chest.
    // The date an hour ago then gives one, while the shop stays open.
    progress.LastTimerChestDate = DateTime::Now().AddHours(1);
    progress.IsFreeChestAdded = true;
    progress.SetChestsCountByType(ChestsType::Free, 0);
    OpenShop();
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Free), 0);
    EXPECT_FALSE(progress.IsFreeChestAdded) << "the badge of the shop goes";
    progress.LastTimerChestDate = DateTime::Now().AddHours(-1);
    Advance(1);
    EXPECT_EQ(progress.GetChestsCountByType(ChestsType::Free), 1);
}

TEST_F(ShopWindowTest, CanBeClosedIfItWasOpenedWithoutATab) {
    // Calls Show alone, without choosing a tab as OpenShop does.
    UiManager::Instance().Get<ShopWindow>().Show();
    Advance(30);
    UiManager::Instance().Get<ShopWindow>().backButton->OnClickButton();
    Advance(120);
    EXPECT_EQ(UiManager::Instance().IsWidgetCreated<ShopWindow>(), nullptr);
}

TEST_F(ShopWindowTest, ClosedWindowsLeaveNothingBehind) {
    SetPrize(RouletteRewardType::TankUpgrade1);
    const auto visit = [this] {
        ShopWindow& shop = OpenShop();
        shop.ShowCardsWindow();
        RouletteManager::Instance().OpenNewChest(RouletteChestType::Gold, false);
        // Twenty seconds in which nobody taps: the chest has to come to its end by itself.
        Play(1200);
        shop.Hide("close");
        Play(120);
        return game.GetRoot().FindAllInChildren<Component>(Inactive::Include).size();
    };
    // The first visit may create objects that stay for good, so its count is dropped and the
    // second one is the measure. The check for more than 1000 makes sure that something was
    // counted at all.
    visit();
    const std::size_t count = visit();
    EXPECT_GT(count, 1000u);
    for (int i = 0; i < 4; ++i)
        EXPECT_EQ(visit(), count);
    EXPECT_EQ(errors, Lines{});
}

}
}
