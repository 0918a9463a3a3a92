/*
 * Plays the main menu and its map of levels through clicks, drags and raw touches, and checks what
 * is shown and which match starts. A test usually sets the shared progress, shows the menu, lets
 * frames pass and then inspects the scene. Waiting times matter: the menu blocks touches for a
 * while after it appears, and some windows open by themselves. Where a window may be missing,
 * IsWidgetCreated asks for it, since Get would create it.
 */
#include "engine/device/Journal.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Rectangle.h"
#include "engine/ui/ScrollView.h"
#include "foundation/DateTime.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/TankType.h"
#include "foundation/windows/buttons/ButtonWithText.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/buttons/NotificationObject.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/views/UIManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/CardsManager.h"
#include "progress/gifts/GiftManager.h"
#include "progress/GlobalMapConfigurations.h"
#include "progress/GUITank.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteChestType.h"
#include "progress/StoryManager.h"
#include "samples/TeaPopup.h"
#include "services/analytics/AnalyticsKeys.h"
#include "tests/GameTest.h"
#include "ui/menu/cups/FriendBattlePopup.h"
#include "ui/menu/currency/CurrenciesPopup.h"
#include "ui/menu/currency/HardCurrencyController.h"
#include "ui/menu/currency/HardCurrencyShopPopup.h"
#include "ui/menu/currency/SoftCurrencyController.h"
#include "ui/menu/currency/SoftCurrencyShopPopup.h"
#include "ui/menu/gifts/DailyBonusPopup.h"
#include "ui/menu/gifts/DailyRewardWindow.h"
#include "ui/menu/gifts/GiftPopup.h"
#include "ui/menu/hangar/HangarPopup.h"
#include "ui/menu/MainMenuWindow.h"
#include "ui/menu/map/ChunkView.h"
#include "ui/menu/map/GlobalMap.h"
#include "ui/menu/map/GlobalMapView.h"
#include "ui/menu/map/LevelMarker.h"
#include "ui/menu/map/MapTank.h"
#include "ui/menu/map/PathView.h"
#include "ui/menu/OpensPopup.h"
#include "ui/menu/settings/MainMenuSettingsPopup.h"
#include "ui/menu/VXWrapper.h"
#include "ui/shop/ShopWindow.h"

namespace GameFlow {
namespace {

class MainMenuTest : public GameTest {
protected:
    // Progress is written before the window is shown, so the menu appears with the new numbers.
    // The ten frames count towards later waits: after Advance(30) the menu has been open for 40
    // frames. Tests keep the reference while they hide the menu and call this again, so it must
    // stay the same window.
    MainMenuWindow& Show(int level, int battles) {
        progress.MapLevel = level;
        progress.SetBattleCount(battles);
        MainMenuWindow& menu = UiManager::Instance().Get<MainMenuWindow>();
        menu.Show("change_game_state");
        Advance(10);
        return menu;
    }

    /// Returns the states of all levels on the map, by their numbers.
    std::map<int, LevelMarkerState> GetMarkers(const MainMenuWindow& menu) const {
        // A marker holds one face per state; the active one gives both the state and the number.
        // Markers with equal numbers would share an entry, so the size counts different levels. A
        // text that is no number makes std::stoi throw.
        std::map<int, LevelMarkerState> states;
        for (const LevelMarker* marker : menu.GetOwner().FindAllInChildren<LevelMarker>())
            for (const auto& [state, face] : marker->buttonStateRefs)
                if (face->IsActiveSelf())
                    states[std::stoi(face->FindChild("Number")->Find<Text>()->GetText())] = state;
        return states;
    }

    // Only active faces count, so the number on a hidden face can't match. Throwing instead of
    // returning null lets callers use the reference unchecked.
    static const LevelMarker& FindMarker(const MainMenuWindow& menu, const std::string& number) {
        for (const LevelMarker* marker : menu.GetOwner().FindAllInChildren<LevelMarker>())
            for (const auto& [state, face] : marker->buttonStateRefs)
                if (face->IsActiveSelf() && face->FindChild("Number")->Find<Text>()->GetText() == number)
                    return *marker;
        throw std::out_of_range("There is no level " + number);
    }

    ProgressManager& progress = ProgressManager::Instance();
};

TEST_F(MainMenuTest, TheMapShowsTheLandOfTheNextLevelAndTheOneBefore) {
    MainMenuWindow& menu = Show(8, 8);
    EXPECT_EQ(menu.textNextLevel->GetText(), "8");
    const auto markers = GetMarkers(menu);
    EXPECT_EQ(markers.size(), 10);
    EXPECT_EQ(markers.at(7), LevelMarkerState::Completed);
    EXPECT_EQ(markers.at(8), LevelMarkerState::Selected);
    EXPECT_EQ(markers.at(9), LevelMarkerState::Upcoming);

    menu.Hide("change_game_state");
    Show(22, 22);
    int roads = 0;
    for (const ChunkView* land : menu.GetOwner().FindAllInChildren<ChunkView>())
        for (int i = 0; i < int(land->pathsParent->FindAllInChildren<PathView>().size()); ++i, ++roads)
            EXPECT_EQ(land->GetPathTo(i)->GetPoint(1), land->GetCheckPoint(i)) << "a road of the other lands";
    // There has to be one road for each level shown, so a leftover or absent road is noticed even
    // if the points compared above agree.
    EXPECT_EQ(roads, int(GetMarkers(menu).size()));
    EXPECT_EQ(errors, Lines{});
}

// Remote settings may close a chapter. After the story, opponents are random, so the map shows none.
TEST_F(MainMenuTest, TheMapShowsTheNextOpponent) {
    StoryManager& story = StoryManager::Instance();
    progress.SetBattleCount(30);
    for (const char* chapters : {"", "{\"0\": 1, \"1\": 0, \"2\": 1}"}) {
        progress.GetInGameAbTestData().stateStoryModeChapters = chapters;
        story.OnStart();
        // The tutorial was the first level of the map, so the story begins with the second one.
        progress.MapLevel = 2;
        // MapLevel stays two ahead of MainStoryLevel: map level 2 is compared with story level 0,
        // then 3 with 1. The loop ends at the first random level, and the map must have no
        // opponent for exactly that one.
        progress.MainStoryLevel = 0;
        for (; !story.IsRandomStoryLevel(); progress.MapLevel += 1, progress.MainStoryLevel += 1)
            EXPECT_EQ(GlobalMap::GetOpponent(progress.MapLevel)->type, story.GetLevelSetup()->EnemyTankType);
        EXPECT_FALSE(GlobalMap::GetOpponent(progress.MapLevel));
    }
}

TEST_F(MainMenuTest, TheTankDrivesOnAfterAWinAlsoIntoANewLand) {
    MainMenuWindow& menu = Show(5, 5);
    MapTank& tank = *menu.GetOwner().FindInChildren<MapTank>();
    for (const int level : {6, 7}) {
        menu.Hide("change_game_state");
        Advance(30);
        // Set between hiding and showing, so that the menu finds a finished level when it appears:
        // with 5 here and 6 as the next level, the tank has a way to drive.
        progress.PreviousStoryModeLevelNumber = level - 1;
        Show(level, level);
        EXPECT_EQ(GetMarkers(menu).at(level), LevelMarkerState::Selected) << "before the tank drives";
        const Vec3 before = tank.GetTransform().GetWorldPosition();
        Advance(130);
        EXPECT_EQ(GetMarkers(menu).at(level), LevelMarkerState::Selected);
        EXPECT_EQ(GetMarkers(menu).at(level - 1), LevelMarkerState::Completed);
        EXPECT_GT(tank.GetTransform().GetWorldPosition().x, before.x + 100);
    }

    // Opens another window while the tank drives.
    for (const bool isDriving : {true, false}) {
        menu.Hide("change_game_state");
        Advance(2);
        if (isDriving)
            progress.PreviousStoryModeLevelNumber = 7;
        // Both rounds show level 8, but only the first sets the previous level. Its drive is cut
        // short after twelve frames, ten in Show and two after the next Hide. The second round
        // expects a tank at rest, so a broken drive must not be taken up again.
        Show(8, 8);
        EXPECT_EQ(tank.arrow->IsActiveSelf(), !isDriving);
        EXPECT_EQ(tank.body->GetOffset().y > 0, isDriving) << "the tank hops only while it drives";
    }
    EXPECT_EQ(errors, Lines{});
}

// PreviousStoryModeLevelNumber is set as after any match, so that the tank drives to the next level.
TEST_F(MainMenuTest, ALevelShowsItsChestUntilItIsWon) {
    using enum LevelMarkerAdditionalState;
    // Completed is the LevelMarkerAdditionalState that using enum brings in, not the
    // LevelMarkerState of the same name. Only the marker of level 5 is watched: its chest is still
    // ahead at level 4, selected at 5 and done at 6.
    for (const auto& [level, shown] :
         {std::pair(4, Reward), std::pair(5, SelectedReward), std::pair(6, Completed)}) {
        progress.PreviousStoryModeLevelNumber = level - 1;
        MainMenuWindow& menu = Show(level, level);
        // Checks the map before the tank drives, and when the tank has arrived.
        for (const int frames : {0, 130}) {
            Advance(frames);
            const LevelMarker& marker = FindMarker(menu, "5");
            for (const auto& [state, object] : marker.additionalStateRefs)
                EXPECT_EQ(object->IsActiveInHierarchy(), state == shown)
                    << NameOf(state) << " at level " << level;
            // Looks at the selected face even when another one is active, so its number must stay
            // hidden at levels 4 and 6.
            const SceneObject& face = *marker.buttonStateRefs.at(LevelMarkerState::Selected);
            EXPECT_EQ(face.FindChild("Number")->IsActiveInHierarchy(), level == 5);
        }
        menu.Hide("change_game_state");
        Advance(30);
    }
    EXPECT_EQ(errors, Lines{});
}

TEST_F(MainMenuTest, TheTankOnTheMapNeedsTheSameTimeForSeveralWaypoints) {
    const MainMenuWindow& menu = Show(2, 2);
    MapTank& tank = *menu.GetOwner().FindInChildren<MapTank>();
    tank.Stand(*tank.GetOwner().GetParent(), {});
    const std::vector<Vec2> way = {{300, 0}, {300, 100}};
    // The lengths are squares: 300 * 300 = 90000 and 100 * 100 = 10000. The time is shared out by
    // them, so the first stretch gets 90000 / 100000, nine tenths, although it is only three
    // quarters of the way.
    EXPECT_EQ(tank.CalculatePathLenght(way), (std::vector<float>{90000, 10000}));
    const auto getPlace = [&] { return tank.GetOwner().Find<Rectangle>()->GetOffset() - tank.place; };
    tank.Run(tank.Move(way));
    EXPECT_FALSE(tank.arrow->IsActiveSelf());
    Advance(int(60 * 0.9f * tank.moveAnimationLenght));
    EXPECT_NEAR(getPlace().x, 300, 1);
    EXPECT_LT(getPlace().y, 50);
    // The last tenth takes 6 * moveAnimationLenght frames, so ten frames are enough up to a length
    // of about 1.6 seconds. A longer animation needs a longer wait here.
    Advance(10);
    EXPECT_EQ(getPlace(), way.back());
    EXPECT_TRUE(tank.arrow->IsActiveSelf());
}

TEST_F(MainMenuTest, TheMapCanBePulledBeyondItsRightEndAndSpringsBack) {
    const MainMenuWindow& menu = Show(8, 8);
    ScrollView& map = *menu.GetOwner().FindInChildren<GlobalMapView>()->scrollRect;
    // Leaves the finger down, so that the map can be examined while it is held; the caller has to
    // release it. The way is split into equal moves: -1000 becomes 20 steps of -50.
    const auto drag = [&](float way) {
        map.OnPress({});
        for (int i = 0; i < 20; ++i)
            map.OnDrag({{}, {}, {way / 20, 0}});
    };
    map.SetNormalizedPosition(1);
    const float end = map.GetScroll();
    drag(-1000);
    EXPECT_GT(map.GetScroll(), end + 250);
    map.OnRelease({});
    Advance(100);
    EXPECT_NEAR(map.GetScroll(), end, 0.5);

    // Twice the scroll range is enough to reach the beginning. The value must be exactly 0 while
    // the finger still holds the map, so the left end doesn't give way as the right end does.
    drag(2 * end);
    EXPECT_EQ(map.GetScroll(), 0) << "there is no land before the first";

    map.OnRelease({});
    SDL_Event wheel = {};
    wheel.type = SDL_MOUSEWHEEL;
    wheel.wheel.windowID = SDL_GetWindowID(SDL_GL_GetCurrentWindow());
    wheel.wheel.mouseX = 480;
    wheel.wheel.mouseY = 200;
    // Both the whole and the precise amount are set, so the result doesn't depend on which of them
    // the input code reads. One notch must move the map by more than 100 from its beginning.
    wheel.wheel.y = -1;
    wheel.wheel.preciseY = -1;
    SDL_PushEvent(&wheel);
    Advance(60);
    EXPECT_GT(map.GetScroll(), 100);
}

TEST_F(MainMenuTest, LockedModesShowThePlayersProgress) {
    MainMenuWindow& menu = Show(3, 3);
    EXPECT_TRUE(menu.panelDisableButtonFriendBattle->IsActiveSelf());
    EXPECT_EQ(menu.textOpenLevelFriendBattle->GetText(), "3/5 battles");
    EXPECT_EQ(menu.textOpenLevelTournaments->GetText(), "2 tanks");
    progress.SetBattleCount(5);
    // Runs the loop for 40 steps of 0.05, two seconds in all, and keeps the largest scale, because
    // the button may be back at its normal size by the end. Every call therefore also uses up
    // time.
    const auto isCelebrated = [this](const MainMenuWindow& shown) {
        float scale = 1;
        for (int step = 0; step < 40; ++step) {
            game.loop.Advance(0.05);
            scale = std::max(scale, shown.buttonFriendBattle->GetTransform().GetScale().x);
        }
        return scale > 1.05f;
    };
    // The menu is shown before the gift covers it. The celebration must be held back without being
    // lost: hiding the gift is enough to start it, with no further Show.
    menu.Show("change_game_state");
    UIManager::Instance().ShowView<GiftPopup>("open_main_menu");
    EXPECT_FALSE(isCelebrated(menu)) << "nobody would see it behind the gift";
    UIManager::Instance().HideView<GiftPopup>("close");
    EXPECT_TRUE(isCelebrated(menu));
    menu.Show("change_game_state");
    EXPECT_FALSE(isCelebrated(menu)) << "only the first time";
    EXPECT_TRUE(menu.panelEnableButtonFriendBattle->IsActiveSelf());
    EXPECT_TRUE(menu.panelDisableMultiplayer->IsActiveSelf());
    progress.SetBattleCount(10);
    menu.UpdateViewButtons();
    EXPECT_TRUE(menu.panelEnableMultiplayer->IsActiveSelf());
    EXPECT_TRUE(menu.buttonSettings->GetOwner().IsActiveSelf());

    // From here on menu mustn't be used. Show creates a new window, so the last check holds only
    // if the celebration is remembered outside the window.
    UiManager::Instance().DestroyWidget<MainMenuWindow>();
    EXPECT_FALSE(isCelebrated(Show(3, 10))) << "nor at the next start";
}

TEST_F(MainMenuTest, AButtonOpensThePopupThatItsTemplateNames) {
    SceneObject& object = game.GetRoot().AddChild("Tea");
    object.Add<Button>();
    object.Add<NormalButton>();
    // The cast reaches the untyped base of the popup field, so a template found by name can be
    // assigned to it. This happens after OpensPopup was added, and no frame passes before the
    // click, so the component must not rely on a value read when it was created.
    static_cast<engine::AnyTemplate&>(object.Add<OpensPopup>().popup) = game.templates.Find("TeaPopup");
    object.Get<NormalButton>().OnClickButton();
    ASSERT_TRUE(UiManager::Instance().IsWidgetCreated<TeaPopup>());
    EXPECT_EQ(UiManager::Instance().Get<TeaPopup>().ShowReason, AnalyticsKeys::PopupShowReasonOpenMainMenu);
}

TEST_F(MainMenuTest, PlayStartsTheNextLevelOfTheStory) {
    const MainMenuWindow& menu = Show(2, 1);
    progress.MainStoryLevel = 1;
    menu.buttonStoryBattle->OnClickButton();
    Advance(70);
    const LevelManager& match = LevelManager::Instance();
    EXPECT_EQ(match.currentLevelType, LevelType::StoryLevel);
    EXPECT_EQ(match.currentSessionTankTypeLeftPlayer, TankType::Abrams);
    EXPECT_EQ(match.currentSessionTankTypeRightPlayer, match.levelSetup->EnemyTankType);
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Versus);
}

TEST_F(MainMenuTest, TouchesAreBlockedForASecondAndWhileAMatchLoads) {
    // The block has to count from the latest Show. At the first check the first Show is 90 frames
    // back and the second only 40, and touches are still refused. Thirty frames later, 70 after
    // the second Show, they are taken.
    Show(1, 0);
    Advance(40);
    const MainMenuWindow& menu = Show(1, 0);
    CurrenciesPopup& purse = UiManager::Instance().Get<CurrenciesPopup>();
    purse.Show();
    Advance(30);
    EXPECT_FALSE(menu.raycaster->takesTouches);
    Advance(30);
    EXPECT_TRUE(menu.raycaster->takesTouches);
    EventsDispatcher::Instance().StartLoadGame();
    EXPECT_FALSE(menu.raycaster->takesTouches);
    EXPECT_FALSE(purse.raycaster->takesTouches);
    EventsDispatcher::Instance().CancelLoadGame();
    EXPECT_TRUE(menu.raycaster->takesTouches);
    EXPECT_TRUE(purse.raycaster->takesTouches);
}

TEST_F(MainMenuTest, SeveralTapsOnPlayStartOneMatch) {
    const MainMenuWindow& menu = Show(1, 1);
    // The first tap comes 30 frames after the menu appeared, while it still blocks touches, so a
    // later one of the six has to start the match. The taps that follow must not start another.
    Advance(20);
    int starts = 0;
    EventsDispatcher::Instance().OnStartLoadGame.Add(this, [&starts] { ++starts; });
    for (int tap = 0; tap < 6; ++tap) {
        Tap(GetMiddle(menu.buttonStoryBattle->GetOwner()));
        Advance(15);
    }
    EXPECT_EQ(starts, 1);
}

// A second finger can press PLAY while a popup with a button for another match opens.
TEST_F(MainMenuTest, OfTwoMatchesThatAreStartedAtOnceOnlyOneBegins) {
    Show(5, 5);
    Device::Get().options.reachability = Reachability::None;
    const GameManager& manager = GameManager::Instance();
    // Both starts happen in one frame. Without a network the online match finds no opponent, and
    // the story match that was requested first must not begin in its place.
    StoryManager::Instance().PlayGame();
    VXWrapper::StartGame(LevelType::Multiplayer);
    Advance(90);
    EXPECT_NE(manager.GetCurrentGameState(), GameState::Versus) << "there is no opponent";

    // The failed attempt above must leave the game able to start again. This time the online
    // request comes after Versus is reached, and the running match has to keep its type.
    StoryManager::Instance().PlayGame();
    Advance(90);
    ASSERT_EQ(manager.GetCurrentGameState(), GameState::Versus);
    VXWrapper::StartGame(LevelType::Multiplayer);
    EXPECT_EQ(LevelManager::Instance().currentLevelType, LevelType::StoryLevel);
}

// Other fingers can hold buttons while one presses PLAY. The coins react wherever theirs is lifted.
TEST_F(MainMenuTest, NoWindowOpensOverAMatchThatIsLoading) {
    const MainMenuWindow& menu = Show(5, 5);
    CurrenciesPopup& purse = UiManager::Instance().Get<CurrenciesPopup>();
    purse.Show();
    Advance(70);
    const Vec2 garage = GetMiddle(menu.buttonHangar->GetOwner());
    const Vec2 coins = GetMiddle(*purse.GetOwner().FindChild("Safe/Purse/Coins"));
    const Vec2 below = coins + Vec2{0, 100};
    Send(SDL_FINGERDOWN, garage, 1);
    Send(SDL_FINGERDOWN, coins, 2);
    Send(SDL_FINGERMOTION, below, 2);
    Advance(31);
    Tap(GetMiddle(menu.buttonStoryBattle->GetOwner()));
    Advance(31);
    // By now the match is loading. Both fingers let go of buttons that were pressed while touches
    // were still taken, so refusing new presses alone wouldn't keep the windows shut.
    Send(SDL_FINGERUP, garage, 1);
    Send(SDL_FINGERUP, below, 2);
    Advance(60);
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Versus);
    EXPECT_FALSE(UiManager::Instance().IsWidgetCreated<HangarPopup>());
    EXPECT_FALSE(UiManager::Instance().IsWidgetCreated<SoftCurrencyShopPopup>());
}

TEST_F(MainMenuTest, NoMatchStartsWhileAWindowOpens) {
    const MainMenuWindow& menu = Show(5, 5);
    Advance(70);
    const Vec2 level = GetMiddle(FindMarker(menu, "5").GetOwner());
    const Vec2 settings = GetMiddle(menu.buttonSettings->GetOwner());
    Send(SDL_FINGERDOWN, level, 1);
    Advance(31);
    Send(SDL_FINGERDOWN, settings, 2);
    // The settings are released first and the marker directly afterwards, with no frame between.
    // The marker was pressed long before, so the opening window has to stop a touch that is
    // already under way.
    Send(SDL_FINGERUP, settings, 2);
    Send(SDL_FINGERUP, level, 1);
    Advance(90);
    EXPECT_TRUE(UiManager::Instance().IsWidgetCreated<MainMenuSettingsPopup>());
    EXPECT_NE(GameManager::Instance().GetCurrentGameState(), GameState::Versus);
}

// The daily bonus opens by itself. Like every new window, it is invisible for a tenth of a second.
TEST_F(MainMenuTest, ATapDoesNotPassThroughAWindowThatIsAboutToAppear) {
    const MainMenuWindow& menu = Show(5, 5);
    Advance(70);
    // No frame passes between Show and the touch, so the popup can't be seen yet, but it already
    // has to stand between the finger and PLAY.
    UiManager::Instance().Get<DailyBonusPopup>().Show("test");
    const Vec2 play = GetMiddle(menu.buttonStoryBattle->GetOwner());
    Send(SDL_FINGERDOWN, play);
    Send(SDL_FINGERUP, play);
    Advance(90);
    EXPECT_NE(GameManager::Instance().GetCurrentGameState(), GameState::Versus);
}

// The button shrinks under the finger, which is then no longer on it.
TEST_F(MainMenuTest, TheCoinsReactUpToTheirEdge) {
    Show(5, 5);
    CurrenciesPopup& purse = UiManager::Instance().Get<CurrenciesPopup>();
    purse.Show();
    Advance(70);
    const SceneObject& coins = *purse.GetOwner().FindChild("Safe/Purse/Coins");
    Tap(GetMiddle(coins) - Vec2{coins.Find<engine::Rectangle>()->GetSize().x / 4 - 1, 0});
    Advance(30);
    EXPECT_TRUE(UiManager::Instance().IsWidgetCreated<SoftCurrencyShopPopup>());
}

TEST_F(MainMenuTest, OneCurrencyPopupTakesThePlaceOfTheOther) {
    UiManager& windows = UiManager::Instance();
    CurrenciesPopup& purse = windows.Get<CurrenciesPopup>();
    const auto press = [&](auto& controller) {
        controller.ShowPopup();
        Advance(30);
    };
    windows.OnPopupShow.Add(this,
                            [](auto&&...) { ADD_FAILURE() << "the popup must not report its opening"; });
    press(*purse.GetOwner().FindInChildren<SoftCurrencyController>());
    EXPECT_EQ(windows.CurrentWidget(), windows.IsWidgetCreated<SoftCurrencyShopPopup>());
    press(*purse.GetOwner().FindInChildren<HardCurrencyController>());
    EXPECT_FALSE(windows.IsWidgetCreated<SoftCurrencyShopPopup>());
    EXPECT_EQ(windows.CurrentWidget(), windows.IsWidgetCreated<HardCurrencyShopPopup>());
}

TEST_F(MainMenuTest, EveryFifthLevelHasAChestAndTheLandsRepeat) {
    const GlobalMapConfigurations& map = GlobalMapConfigurations::Instance();
    EXPECT_FALSE(map.IsRewardLevel(0));
    EXPECT_TRUE(map.IsRewardLevel(10));
    EXPECT_FALSE(map.IsRewardLevel(7));
    EXPECT_EQ(map.GetChestTypeByLevelNumber(10), RouletteChestType::Gold);
    EXPECT_EQ(map.GetChestTypeByLevelNumber(30), RouletteChestType::Simple);
    // An index before the first land must still give a land. In C++ the remainder of a negative
    // number isn't positive, so -1 needs more than a plain % to become a place in a list.
    EXPECT_EQ(map.GetChunkTypeByIndex(-1), ChunkType::Desert3);
    EXPECT_EQ(map.GetChunkTypeByIndex(10), ChunkType::Night);
}

TEST_F(MainMenuTest, TheBonusForDaysAwayOpensOnceAndTodaysGiftIsMarked) {
    const auto hasBonus = [] { return UiManager::Instance().IsWidgetCreated<DailyBonusPopup>() != nullptr; };
    // Creates the GiftManager, which starts to count the time until the first gift.
    const GiftManager& gifts = GiftManager::Instance();
    // The frame runs before the clock is moved, so that the count begins at the old date and three
    // days really pass for the gift.
    Advance(1);
    DateTime::SetNow(DateTime::Now().AddDays(3));
    const MainMenuWindow& menu = Show(5, 5);
    ASSERT_TRUE(gifts.IsGiftAvailable());
    const SceneObject* badge = menu.buttonDailyReward->GetOwner().FindChild("Badge/Lively");
    EXPECT_TRUE(badge && badge->IsActiveInHierarchy());
    EXPECT_FALSE(hasBonus()) << "the menu is shown alone at first";
    Advance(120);
    ASSERT_TRUE(hasBonus());
    UiManager::Instance().Get<DailyBonusPopup>().Hide("close");
    Advance(90);
    EXPECT_FALSE(hasBonus()) << "a closed bonus doesn't open again";
    EXPECT_EQ(errors, Lines{});
}

TEST_F(MainMenuTest, AModeOpensAfterEnoughBattlesAndTheGiftAfterSixHours) {
    // Taken once, so both rounds set the clock to the same moment. In the second round the 6.1
    // hours have already passed when the menu is shown, which is why the gift button is there at
    // once.
    const DateTime start = DateTime::Now();
    const int needed = progress.GetMatchesToUnlockFriendMode();
    for (const int battles : {needed - 1, needed}) {
        MainMenuWindow& menu = Show(5, battles);
        EXPECT_EQ(menu.buttonDailyReward->GetOwner().IsActiveSelf(), battles == needed);
        Advance(70);
        Tap(GetMiddle(menu.buttonFriendBattle->GetOwner()));
        Advance(60);
        EXPECT_EQ(UiManager::Instance().IsWidgetCreated<FriendBattlePopup>() != nullptr, battles == needed);
        DateTime::SetNow(start.AddHours(6.1));
        Advance(181);
        EXPECT_TRUE(menu.buttonDailyReward->GetOwner().IsActiveSelf()) << "it comes while the menu is open";
    }
}

// If there are both a free chest and new cards, the shop opens at the chests.
TEST_F(MainMenuTest, TheShopHasABadgeAndOpensAtTheTabWithSomethingNew) {
    progress.IsCompletedFreeChest = true;
    progress.LastTimerChestNumber = 2;
    Saved<DateTime>("last_cards_generation_date") = DateTime::Now();  // No new cards come meanwhile.
    // The four rounds differ in the expected tab: a ready chest opens the shop at the chests with
    // or without cards, and cards alone open it at the cards. With neither there is no badge.
    for (const bool hasTin : {false, true})
        for (const bool hasCards : {false, true}) {
            progress.LastTimerChestDate = DateTime::Now();
            progress.IsFreeChestAdded = false;
            progress.VideoChestAvailabilityByAds = 0;
            CardsManager::Instance().SetIsCardsNotificationNeeded(hasCards);
            const MainMenuWindow& menu = Show(5, 5);
            if (hasTin) {  // It becomes ready while the menu is open.
                progress.LastTimerChestDate = DateTime();
                Advance(181);
            }
            const NotificationObject& badge = *menu.notificationShop;
            EXPECT_EQ(badge.staticNotificationObject->IsActiveSelf() || badge.particleObject->IsActiveSelf(),
                      hasTin || hasCards);
            menu.buttonShop->OnClickButton();
            Advance(90);
            ShopWindow& shop = UiManager::Instance().Get<ShopWindow>();
            EXPECT_EQ(shop.cardsParent->IsActive(), hasCards && !hasTin);
            // This holds in the round with both, too, where the shop opens at the chests: opening
            // the shop clears the mark, whichever tab is shown.
            EXPECT_FALSE(CardsManager::Instance().IsCardsNotificationNeeded()) << "the shop was opened";
            shop.Hide("close");
            Advance(90);
        }
}

// The player taps PLAY right after closing another window.
TEST_F(MainMenuTest, NoBonusOpensWhileAMatchStarts) {
    GiftManager::Instance();
    Advance(1);
    DateTime::SetNow(DateTime::Now().AddDays(3));
    MainMenuWindow& menu = Show(5, 5);
    menu.buttonDailyReward->OnClickButton();
    // The reward window lies over the menu for as long as the bonus needed to open in the test for
    // days away. Five frames after it closes, the bonus must not be there yet, so that PLAY is
    // pressed just before it could come.
    Advance(120);
    UiManager::Instance().Get<DailyRewardWindow>().Hide("close");
    Advance(5);
    ASSERT_FALSE(UiManager::Instance().IsWidgetCreated<DailyBonusPopup>());
    menu.buttonStoryBattle->OnClickButton();
    Advance(90);
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Versus);
    EXPECT_FALSE(UiManager::Instance().IsWidgetCreated<DailyBonusPopup>());
}

}
}
