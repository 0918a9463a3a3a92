/*
 * Plays through the hangar, where tanks and weapons are looked at, bought and upgraded. The
 * fixture opens the popup over a fresh game, and the tests give the player coins, cards or levels
 * through the progress manager, press buttons, let time pass, and compare the saved progress with
 * what the popup shows. Some tests call a button's handler, while others tap a place on the screen
 * to include what lies there at that moment. Purchases start animations and celebrations, so many
 * checks depend on how long the test has waited since the last click.
 */
#include "engine/ui/Canvas.h"
#include "engine/ui/List.h"
#include "engine/ui/ScrollView.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/windows/animations/Sway.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GarageChangesHandler.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "tests/GameTest.h"
#include "ui/menu/garage/GarageBackground.h"
#include "ui/menu/garage/GarageTank.h"
#include "ui/menu/hangar/HangarButtonTank.h"
#include "ui/menu/hangar/HangarPopup.h"
#include "ui/menu/hangar/UpgradeTankButton.h"
#include "ui/menu/hangar/UpgradeWeaponItem.h"
#include "ui/menu/hangar/UpgradeWeaponPopup.h"
#include "ui/menu/MainMenuWindow.h"
#include "ui/menu/tanks/HangarButtonTankController.h"
#include "ui/menu/tanks/ScrollViewTanksController.h"
#include "ui/shop/ShopWindow.h"

#include <algorithm>

namespace GameFlow {

class HangarTest : public GameTest {
protected:
    HangarTest() {
        hangar.Show("open_main_menu");
        Advance(30);
    }

    /// Lets time pass without drawing it.
    void Wait(double seconds) {
        // The loop runs in steps of 0.05 until the sum reaches the given time, so a time between
        // two steps is rounded up to the next one.
        for (double passed = 0; passed < seconds; passed += 0.05)
            game.loop.Advance(0.05);
    }

    static std::string GetLook(const NormalButton& button) {
        // The look is read by the name of its field through the type information of the button, so
        // renaming that field breaks the tests that compare "off" and "green".
        return button.button->GetType().FindField("look")->In<std::string>(button.button.Get());
    }

    TankType GetShown() const { return hangar.TanksScrollView().GetCurrentSelectTankType(); }

    void Select(TankType type) {
        ScrollViewTanksController& tanks = hangar.TanksScrollView();
        // Calls the handler of the scroll view directly, so a tank can be chosen even if its
        // button is scrolled out of sight.
        tanks.OnSelectTank(*tanks.TankButtons().at(type), type);
    }

    ProgressManager& progress = ProgressManager::Instance();
    HangarPopup& hangar = UiManager::Instance().Get<HangarPopup>();
};

TEST_F(HangarTest, ABoughtTankIsPaidOnceAndThenUsedInTheStory) {
    EXPECT_EQ(GetShown(), TankType::Koalitsia) << "the first visit shows a tank that can be bought soon";
    EXPECT_EQ(progress.StoryModeTank, int(TankType::Abrams))
        << "looking at a tank doesn't select it for the story";
    const auto isTicked = [&](TankType type) {
        const auto* button =
            dynamic_cast<HangarButtonTankController*>(hangar.TanksScrollView().TankButtons().at(type).Get());
        return button->selectObject->IsActiveSelf();
    };
    EXPECT_FALSE(isTicked(TankType::Koalitsia));
    const NormalButton& price = *hangar.upgradeTankButton->buttonBuyTankForCoins;
    EXPECT_EQ(GetLook(price), "off") << "the player has too few coins";
    // The handler runs although the button looks switched off, so the purchase itself has to
    // refuse a player without enough coins.
    hangar.upgradeTankButton->buttonBuyTankForCoins->OnClickButton();
    EXPECT_FALSE(ScrollViewTanksController::IsOpenTank(TankType::Koalitsia)) << "without coins";

    progress.AddCoins(600, "test", "test");
    EXPECT_EQ(GetLook(price), "green");
    hangar.upgradeTankButton->buttonBuyTankForCoins->OnClickButton();
    // The second click must not take coins again. The tank costs 500, so 600 coins become 100
    // after both clicks.
    hangar.upgradeTankButton->buttonBuyTankForCoins->OnClickButton();
    EXPECT_TRUE(ScrollViewTanksController::IsOpenTank(TankType::Koalitsia));
    EXPECT_TRUE(isTicked(TankType::Koalitsia));
    EXPECT_EQ(progress.Coins, 100);
    EXPECT_TRUE(hangar.panelLockTank->IsActiveSelf()) << "the padlock is opening";
    Wait(2.2);
    // Pinky is still locked and shows the padlock, while the bought tank no longer does. The owned
    // tank has to come last, because the check of StoryModeTank below expects it to be the one in
    // use.
    for (const TankType type : {TankType::Pinky, TankType::Koalitsia}) {
        Select(type);
        EXPECT_EQ(hangar.panelLockTank->IsActiveSelf(), type == TankType::Pinky);
    }
    EXPECT_EQ(progress.StoryModeTank, int(TankType::Koalitsia));
    EXPECT_EQ(errors, Lines{});
}

TEST_F(HangarTest, ADoubleTapOnAdoptDoesNotOpenTheShop) {
    progress.AddCoins(600, "test", "test");
    // The place is computed once, before the purchase. The second tap therefore hits the same spot
    // on the screen, whatever the popup shows there after the tank was bought.
    const Vec2 adopt = GetMiddle(hangar.upgradeTankButton->buttonBuyTankForCoins->GetOwner());
    Tap(adopt);
    Advance(60);
    EXPECT_TRUE(ScrollViewTanksController::IsOpenTank(TankType::Koalitsia));
    Tap(adopt);
    Advance(60);
    EXPECT_FALSE(UiManager::Instance().IsWidgetCreated<ShopWindow>());
}

TEST_F(HangarTest, EachTankHasItsOwnPadlockAndCards) {
    progress.AddCoins(500, "test", "test");
    hangar.upgradeTankButton->buttonBuyTankForCoins->OnClickButton();
    // Moves on to the first tank that is still locked, right after the purchase, while the padlock
    // of the bought tank is still opening. The end of that animation must not hide the padlock of
    // the tank shown now.
    for (const auto& [type, button] : hangar.TanksScrollView().TankButtons())
        if (!ScrollViewTanksController::IsOpenTank(type)) {
            Select(type);
            break;
        }
    Wait(2.2);
    EXPECT_TRUE(hangar.panelLockTank->IsActiveSelf()) << "only the other tank was bought";

    Select(TankType::Abrams);
    const std::string cards = hangar.upgradeTankButton->textAmountCards->GetText();
    // Abrams is on display, so new cards for Koalitsia must leave the text as it was.
    progress.SetTankCardsCount(TankType::Koalitsia, 7, "test", "test", "test");
    EXPECT_EQ(hangar.upgradeTankButton->textAmountCards->GetText(), cards);
}

TEST_F(HangarTest, TanksThatCanBeBoughtOrUpgradedHaveDifferentMarks) {
    GarageChangesHandler::Instance().Initialize();
    progress.AddCoins(600, "test", "test");
    progress.SetTankCardsCount(TankType::Abrams, 10, "", "", "");
    const auto& buttons = hangar.TanksScrollView().TankButtons();
    const auto marks = [&](TankType type) {
        const auto& button = dynamic_cast<const HangarButtonTankController&>(*buttons.at(type));
        // The first value tells that the tank can be bought, and the second that something of it
        // can be upgraded.
        return std::pair(button.notificationObject->IsActiveSelf(), button.upgradeObject->IsActiveSelf());
    };
    EXPECT_EQ(marks(TankType::Koalitsia), std::pair(true, false));
    EXPECT_EQ(marks(TankType::Abrams), std::pair(false, true));
    EXPECT_EQ(marks(TankType::Pinky), std::pair(false, false)) << "the tank is too expensive";

    progress.SetWeaponCardsCount(WeaponType::Frostblast, 10, "", "", "");
    // After the purchase 100 of the 600 coins are left. The tank itself got no cards here, so its
    // upgrade mark comes from the cards of the weapon.
    hangar.upgradeTankButton->buttonBuyTankForCoins->OnClickButton();
    EXPECT_EQ(marks(TankType::Koalitsia), std::pair(false, true)) << "the new tank has this weapon, too";
}

TEST_F(HangarTest, SwipesSelectOnlyTanksThatThePlayerHas) {
    // Starts at Koalitsia, which is shown but not owned. The swipe passes over locked tanks and
    // ends at Abrams, and a second swipe finds no other owned tank and stays there.
    hangar.hangarButtonTank->OnDragButton(true, true);
    EXPECT_EQ(GetShown(), TankType::Abrams) << "the player has no other tank";
    hangar.hangarButtonTank->OnDragButton(true, true);
    EXPECT_EQ(GetShown(), TankType::Abrams);
    progress.AddCoins(500, "test", "test");
    Select(TankType::Koalitsia);
    hangar.upgradeTankButton->buttonBuyTankForCoins->OnClickButton();
    for (const TankType next : {TankType::Abrams, TankType::Koalitsia, TankType::Abrams}) {
        // In this test the second argument is the direction: true leads from Abrams to Koalitsia,
        // and false leads back. The loop starts at Koalitsia, so the arguments are false, true,
        // false.
        hangar.hangarButtonTank->OnDragButton(true, next == TankType::Koalitsia);
        EXPECT_EQ(GetShown(), next);
    }
}

TEST_F(HangarTest, TheRowShowsTheTankThatIsUsed) {
    // Marks the tank as bought without paying, so that a swipe has a second owned tank to go to.
    ContentManager::Instance().GetTankByType(TankType::Dubstep)->GetTankStoreItem()->SetBought(true);
    // A tank is in sight if its position in the world lies inside the rectangle of the scroll view
    // around it. The popup is a parameter, because it is fetched again after it was closed.
    const auto isInSight = [](const HangarPopup& window) {
        const SceneObject& tank = window.TanksScrollView().GetCurrentButtonTank()->GetOwner();
        const SceneObject& row = tank.GetInParents<engine::ScrollView>().GetOwner();
        return row.Get<Rectangle>().Contains(tank.transform.GetWorldPosition().GetFlat());
    };
    hangar.hangarButtonTank->OnDragButton(true, true);
    Advance(2);
    EXPECT_EQ(GetShown(), TankType::Dubstep);
    EXPECT_TRUE(isInSight(hangar)) << "after a swipe";
    hangar.Hide("close");
    Wait(1);
    HangarPopup& next = UiManager::Instance().Get<HangarPopup>();
    next.Show("open_main_menu");
    Advance(30);
    EXPECT_TRUE(isInSight(next)) << "when the garage opens again";
}

TEST_F(HangarTest, ATankStopsOnlyWhileItsUpgradeIsCelebrated) {
    Select(TankType::Abrams);
    const GarageTank& tank =
        LevelManager::Instance().GetGarageBackground()->Find<GarageBackground>()->GetGarageTank();
    progress.AddCoins(9000, "test", "test");
    // The first round lets the celebration run to its end, and the second one closes it early with
    // a tap on the background. The tank has to move again in both cases.
    for (const bool isSkipped : {false, true}) {
        // Going back to level 0 with 4 cards makes the same upgrade possible in both rounds. The
        // 9000 coins are enough for the two of them.
        progress.SetTankInfo(TankType::Abrams, 0, 4);
        hangar.upgradeTankButton->buttonReadyUpgrade->OnClickButton();
        Wait(0.5);
        EXPECT_TRUE(tank.IsTankAnimationStopped());
        if (isSkipped)
            UiManager::Instance().Get<UpgradeWeaponPopup>().backgroundButton->onClick();
        Wait(isSkipped ? 0.5 : 8);
        EXPECT_FALSE(tank.IsTankAnimationStopped());
        // A tank that isn't stopped could still have nothing to play, so track 0 must hold an
        // animation too.
        EXPECT_TRUE(tank.tankAnimation->GetSkeleton().GetTrack(0).GetAnimation());
    }
}

TEST_F(HangarTest, TapsDuringACelebrationBuyNoFurtherUpgrades) {
    Select(TankType::Abrams);
    const UpgradeWeaponItem& weapon = *hangar.upgradeWeaponItems.front();
    progress.SetWeaponInfo(weapon.GetWeaponInfo().weaponType, 1, 90);
    // With 90 cards each and 9000 coins, neither cards nor coins would prevent a second upgrade.
    // Only the running celebration does.
    progress.SetTankInfo(TankType::Abrams, 0, 90);
    progress.AddCoins(9000, "test", "test");
    Advance(60);
    const Vec2 medal = GetMiddle(hangar.upgradeTankButton->buttonReadyUpgrade->GetOwner());
    // The first tap buys level 1 of the tank. The second hits the same button, and the third the
    // place of the weapon's button, and both come too early to buy anything. The weapon thus stays
    // at level 1, where it began.
    for (const Vec2 place : {medal, medal, GetMiddle(weapon.buttonReadyUpgrade->GetOwner())}) {
        Tap(place);
        Advance(42);
    }
    EXPECT_EQ(progress.GetTankLevel(TankType::Abrams), 1);
    EXPECT_EQ(progress.GetWeaponLevel(weapon.GetWeaponInfo().weaponType), 1);
}

TEST_F(HangarTest, EachWeaponHasARow) {
    auto& sets = ContentManager::Instance().tankWeaponsInfos;
    // This is a reference into the shared content, so resizing it changes what the hangar reads at
    // the next selection. A copy would have no effect on the rows.
    std::vector<WeaponInfo>& weapons =
        std::ranges::find(sets, TankType::Abrams, &TankWeaponsInfo::TankType)->weaponInfos;
    auto& list = hangar.weaponRows->GetOwner().GetInParents<engine::ScrollView>();
    for (const std::size_t count : {9u, 3u}) {
        weapons.resize(count, weapons.front());
        // The list still has the rows of the previous selection here, because Select comes later.
        // In the second round these are nine rows, so the list can be scrolled although only three
        // weapons are left.
        list.SetScroll(200);
        ASSERT_GT(list.GetScroll(), 0);
        Select(TankType::Abrams);
        EXPECT_EQ(list.GetScroll(), 0) << "another tank's list begins with its first weapon";
        // Counting all rows below the popup also finds rows that were left over when the number
        // fell from 9 to 3.
        EXPECT_EQ(hangar.GetOwner().FindAllInChildren<UpgradeWeaponItem>().size(), count);
        EXPECT_EQ(hangar.upgradeWeaponItems.back()->GetWeaponInfo().weaponType, weapons.back().weaponType);
    }
    EXPECT_EQ(errors, Lines{});
}

TEST_F(HangarTest, UpgradesTakeCardsAndCoinsAndAreCelebrated) {
    Select(TankType::Abrams);
    UpgradeWeaponItem& weapon = *hangar.upgradeWeaponItems.front();
    const WeaponType type = weapon.GetWeaponInfo().weaponType;
    progress.SetWeaponInfo(type, 1, 7);
    progress.SetTankInfo(TankType::Abrams, 0, 4);
    // One coin is too little although there are enough cards, so the button is off. With 1 + 999 =
    // 1000 coins it turns green without a new selection of the tank.
    progress.AddCoins(1, "test", "test");
    EXPECT_EQ(GetLook(*weapon.buttonReadyUpgrade), "off");
    progress.AddCoins(999, "test", "test");
    EXPECT_EQ(GetLook(*weapon.buttonReadyUpgrade), "green");
    EXPECT_TRUE(weapon.buttonReadyUpgrade->GetOwner().IsActiveSelf());
    weapon.buttonReadyUpgrade->OnClickButton();
    Wait(0.5);
    EXPECT_EQ(progress.GetWeaponLevel(type), 2);
    // The upgrade to level 2 uses 5 of the 7 cards, which leaves 2.
    EXPECT_EQ(progress.GetWeaponCardsCount(type), 2);
    EXPECT_TRUE(weapon.buttonCantUpgrade->GetOwner().IsActiveSelf()) << "the next level needs more cards";
    // The celebration of the weapon has to end first, because clicks during it buy nothing.
    Wait(5);

    // Read before the click, since the label belongs to the next upgrade once this one is done.
    const int price = std::stoi(hangar.upgradeTankButton->textPriceUpgrade->GetText());
    const int coins = progress.Coins;
    hangar.upgradeTankButton->buttonReadyUpgrade->OnClickButton();
    Wait(0.5);
    EXPECT_EQ(progress.GetTankLevel(TankType::Abrams), 1);
    EXPECT_EQ(coins - progress.Coins, price);
    UpgradeWeaponPopup& party = UiManager::Instance().Get<UpgradeWeaponPopup>();
    const std::string before = party.hpLabel->GetText();
    Wait(1.4);
    // The label counts up during the celebration, so its number must be larger after 1.4 more
    // seconds than it was at the start.
    EXPECT_LT(std::stoi(before), std::stoi(party.hpLabel->GetText()));
    party.backgroundButton->onClick();
    EXPECT_EQ(UiManager::Instance().CurrentWidget(), &hangar) << "a tap closes the popup";
    Advance(30);
    // The weapon has 2 cards and needs more, so this button is the visible one. It is tapped on
    // the screen to find out whether anything still blocks it after the celebration.
    Tap(GetMiddle(weapon.buttonCantUpgrade->GetOwner()));
    Advance(30);
    EXPECT_NE(UiManager::Instance().CurrentWidget(), &hangar) << "a button without a price works at once";
    EXPECT_EQ(errors, Lines{});
}

// An update of the game may have taken levels away.
TEST_F(HangarTest, NothingIsSoldAboveTheHighestLevel) {
    ContentManager& content = ContentManager::Instance();
    const UpgradeWeaponItem& weapon = *hangar.upgradeWeaponItems.front();
    const auto& tank = *hangar.upgradeTankButton;
    Select(TankType::Abrams);
    const WeaponType type = weapon.GetWeaponInfo().weaponType;
    std::ranges::find(content.allWeapons, type, &GUIWeapon::type)->enoughCardsForLevel.resize(3);
    // The content hands out tanks as const, but the shared entry itself has to change, as the
    // hangar looks up the same one.
    const_cast<GUITank&>(*content.GetTankByType(TankType::Abrams)).enoughCardsForLevel.resize(3);
    for (const int above : {-1, 0, 1}) {
        // Each list holds the cards for three upgrades. Weapons begin at level 1 and end at 4,
        // while tanks begin at 0 and end at 3. The rounds test one level below the end (3 and 2),
        // the end itself (4 and 3), and one level above it (5 and 4), where the lists have no
        // entry.
        progress.SetWeaponInfo(type, 4 + above, 90);
        progress.SetTankInfo(TankType::Abrams, 3 + above, 90);
        Select(TankType::Abrams);
        const bool isForSale = above < 0;
        EXPECT_EQ(weapon.buttonReadyUpgrade->GetOwner().IsActiveInHierarchy(), isForSale) << above;
        EXPECT_EQ(weapon.objectLvlMax->IsActiveInHierarchy(), !isForSale) << above;
        EXPECT_EQ(tank.buttonReadyUpgrade->GetOwner().IsActiveInHierarchy(), isForSale) << above;
        EXPECT_EQ(tank.objectsToEnableOnMaxLvl.front()->IsActiveInHierarchy(), !isForSale) << above;
    }
}

TEST_F(HangarTest, MissingCardsOrCoinsOpenTheRightShop) {
    // Presses a visible button and returns the name of the window that is then on top. The name is
    // copied before the window closes, and the hangar itself is not closed, so the next call
    // starts from the hangar again.
    const auto open = [this](const Ref<NormalButton>& button) {
        EXPECT_TRUE(button->GetOwner().IsActiveInHierarchy());
        button->OnClickButton();
        Wait(2);
        auto& window = dynamic_cast<Popup&>(*UiManager::Instance().CurrentWidget());
        const std::string name = window.GetOwner().name;
        if (&window != &hangar)
            window.Hide("close");
        Wait(1);
        return name;
    };
    const auto& tank = *hangar.upgradeTankButton;
    Select(TankType::Koalitsia);
    EXPECT_EQ(open(tank.buttonBuyTankForCoins), "SoftCurrencyShopPopup");
    Select(TankType::Abrams);
    EXPECT_EQ(open(tank.buttonOpenCardShop), "ShopWindow");
    // With 4 cards only the coins are missing, so the same tank now leads to the shop for coins.
    // Before, without cards, it led to the shop for cards.
    progress.SetTankInfo(TankType::Abrams, 0, 4);
    Select(TankType::Abrams);
    EXPECT_EQ(open(tank.buttonReadyUpgrade), "SoftCurrencyShopPopup");

    const WeaponType weapon = hangar.upgradeWeaponItems.front()->GetWeaponInfo().weaponType;
    EXPECT_EQ(open(hangar.upgradeWeaponItems.front()->buttonCantUpgrade), "ShopWindow");
    progress.SetWeaponInfo(weapon, 1, 7);
    Select(TankType::Abrams);
    EXPECT_EQ(open(hangar.upgradeWeaponItems.front()->buttonReadyUpgrade), "SoftCurrencyShopPopup");
    hangar.Hide("close");
    Wait(1);
    EXPECT_TRUE(UiManager::Instance().Get<MainMenuWindow>().canvas->IsEnabled());
}

// An advertisement delays an upgrade by some frames.
TEST_F(HangarTest, AnUpgradeCostsNothingIfTheHangarWasClosed) {
    Select(TankType::Abrams);
    const WeaponType weapon = hangar.upgradeWeaponItems.front()->GetWeaponInfo().weaponType;
    progress.SetWeaponInfo(weapon, 1, 90);
    progress.SetTankInfo(TankType::Abrams, 0, 90);
    progress.AddCoins(9000, "test", "test");
    hangar.upgradeTankButton->buttonReadyUpgrade->OnClickButton();
    hangar.upgradeWeaponItems.front()->buttonReadyUpgrade->OnClickButton();
    // Destroys the popup before the loop advances again, so both upgrades are still waiting.
    // Neither may be carried out: the tank stays at level 0 and the weapon at 1, which gives the
    // sum of 1 below.
    UiManager::Instance().DestroyWidget<HangarPopup>();
    Wait(1);
    EXPECT_EQ(progress.Coins, 9000);
    EXPECT_EQ(progress.GetTankLevel(TankType::Abrams) + progress.GetWeaponLevel(weapon), 1);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(HangarTest, AWeaponWithALockCanBeUpgradedIfThereAreCards) {
    Select(TankType::Abrams);
    // Takes the first weapon that asks for a tank level above 0, which is therefore locked while
    // Abrams is new.
    const auto row = std::ranges::find_if(
        hangar.upgradeWeaponItems, [](const auto& item) { return item->GetWeaponInfo().minTankLevel > 0; });
    ASSERT_NE(row, hangar.upgradeWeaponItems.end());
    const UpgradeWeaponItem& weapon = **row;
    const WeaponInfo info = weapon.GetWeaponInfo();
    EXPECT_TRUE(weapon.panelWeaponLock->IsActiveSelf());
    progress.AddCoins(1000, "test", "test");
    progress.SetWeaponCardsCount(info.weaponType, 50, "test", "test", "test");
    weapon.buttonReadyUpgrade->OnClickButton();
    Wait(0.5);
    EXPECT_EQ(progress.GetWeaponLevel(info.weaponType), 2) << "cards can always be used";
    Wait(5);

    // Puts the tank one level below the one that the weapon asks for. A single upgrade then
    // reaches exactly minTankLevel, which must be enough to remove the lock.
    progress.SetTankInfo(TankType::Abrams, info.minTankLevel - 1, 50);
    hangar.upgradeTankButton->UpgradeTankClicked();
    Wait(0.5);
    EXPECT_FALSE(weapon.panelWeaponLock->IsActiveSelf());
    EXPECT_EQ(errors, Lines{});
}

// Each sign appears after the step before it, and stays visible when the player looks at another tank.
TEST_F(HangarTest, TutorialsLeadToTheFirstTankAndTheFirstUpgrades) {
    // A sign is recognised by the swaying object below a button. Without one the search finds
    // nothing, which counts as false.
    const auto isShown = [](const Component& button) { return button.GetOwner().FindInChildren<Sway>(); };
    const auto isAtTank = [&](TankType type) {
        return isShown(*hangar.TanksScrollView().TankButtons().at(type));
    };
    progress.SetTankInfo(TankType::Abrams, 0, 4);
    Select(TankType::Abrams);
    EXPECT_FALSE(isAtTank(TankType::Koalitsia)) << "without coins";
    progress.AddCoins(5000, "test", "test");
    Select(TankType::Abrams);
    EXPECT_TRUE(isAtTank(TankType::Koalitsia));
    const auto getArea = [](const SceneObject& object) {
        return object.transform.GetWorldMatrix() * object.Get<Rectangle>().GetArea();
    };
    const SceneObject& tank = hangar.TanksScrollView().TankButtons().at(TankType::Koalitsia)->GetOwner();
    const SceneObject* sign = tank.FindInChildren<Sway>()->GetOwner().FindChild("Arrow");
    // The arrow sways, so one look could miss the moment when it leaves the row. At ten moments
    // the part of it inside the row must be as high as the whole arrow.
    for (int i = 0; i < 10; ++i) {
        Advance(5);
        const Rect area = getArea(*sign);
        const Rect row = getArea(tank.GetInParents<engine::ScrollView>().GetOwner());
        EXPECT_NEAR(area.GetCommon(row).height, area.height, 0.1) << "cut off by the row";
    }
    // Following the sign removes it from the row and brings up the effect for the purchase, which
    // goes away once the tank is bought.
    Select(TankType::Koalitsia);
    EXPECT_FALSE(isAtTank(TankType::Koalitsia));
    EXPECT_TRUE(hangar.tutorialVfx->IsActiveSelf());
    hangar.upgradeTankButton->buttonBuyTankForCoins->OnClickButton();
    Wait(3);
    EXPECT_FALSE(hangar.tutorialVfx->IsActiveSelf());

    EXPECT_TRUE(isAtTank(TankType::Abrams));
    Select(TankType::Abrams);
    const UpgradeWeaponItem& weapon = *hangar.upgradeWeaponItems.front();
    // The weapon gets its cards before the tank is upgraded, so the next sign has a button to
    // point at as soon as that step is done.
    progress.SetWeaponInfo(weapon.GetWeaponInfo().weaponType, 1, 7);
    hangar.upgradeTankButton->buttonReadyUpgrade->OnClickButton();
    Wait(5);
    EXPECT_FALSE(isAtTank(TankType::Abrams));
    EXPECT_TRUE(isShown(*weapon.buttonReadyUpgrade));

    Select(TankType::Koalitsia);
    Wait(1);
    // The step at the weapon is still open. While another tank is shown, the sign therefore moves
    // to the button of Abrams, which leads back to the weapon.
    EXPECT_TRUE(isAtTank(TankType::Abrams));
    EXPECT_FALSE(isShown(*weapon.buttonReadyUpgrade)) << "the row now shows a weapon of another tank";
    Select(TankType::Abrams);
    weapon.buttonReadyUpgrade->OnClickButton();
    Wait(5);
    Select(TankType::Koalitsia);
    Wait(1);
    EXPECT_FALSE(isAtTank(TankType::Abrams)) << "the player has followed all signs";
    EXPECT_EQ(errors, Lines{});
}

}
