/*
 * Leads one running game through its windows with taps and the back key, and checks which window
 * or state follows and what the player has gained. SetUp brings the game to the menu, and from
 * there PlayStory or EnterTournament leads to the player's first turn. Kill decides a match at
 * once, while FightToTheEnd plays it with aimed shots. The helpers rely on the state in which the
 * step before has left the game, so their order matters. Progress is read from the shared
 * ProgressManager, which the tests also change directly to skip long preparations.
 */
#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/physics/Physics.h"
#include "engine/ui/List.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/windows/buttons/ButtonWithTextAndImage.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/TankStoreItem.h"
#include "tests/battle/MatchTest.h"
#include "ui/battle/GameWindow.h"
#include "ui/battle/popups/PausePopup.h"
#include "ui/battle/popups/YouDiedPopup.h"
#include "ui/battle/TouchArea.h"
#include "ui/battle/versus/MatrixWeaponCell.h"
#include "ui/battle/versus/VersusScreen.h"
#include "ui/menu/cups/FriendBattlePopup.h"
#include "ui/menu/cups/TournamentPopup.h"
#include "ui/menu/cups/TournamentSelectionPanel.h"
#include "ui/menu/garage/GarageTank.h"
#include "ui/menu/MainMenuWindow.h"
#include "ui/menu/messages/ConfirmationPopup.h"
#include "ui/menu/tanks/BaseButtonTankController.h"
#include "ui/menu/tanks/TournamentScrollViewTanksController.h"
#include "ui/menu/VXWrapper.h"
#include "ui/result/ResultPopup.h"
#include "ui/result/TournamentResultPanel.h"

namespace GameFlow {
namespace {

/// Goes from window to window by touching buttons, like a player.
class JourneyTest : public MatchTest {
protected:
    /// Starts the game of a player who has played the tutorial and opened the first free chest.
    void SetUp() override {
        // The progress is set before Main is created, so that the game already starts with it.
        progress.SetBattleCount(1);
        progress.IsCompletedFreeChest = true;
        game.device.store.SetInt("cons", 1);  // Saves that the player has accepted the terms.
        Instantiate(game.templates.Get("Main"), game.GetRoot());
        ASSERT_TRUE(PlayUntil(GameState::Menu));
        Advance(90);  // The story map ignores touches in its first second.
    }

    using MatchTest::PlayUntil;
    // Without the using-declaration above, this overload would hide those of MatchTest that take a
    // condition or a LevelState. The result tells whether the state was reached in time. Tests
    // also expect false, to show that something doesn't happen too early; the time has passed then
    // all the same.
    bool PlayUntil(GameState state, double longest = 60) {
        return MatchTest::PlayUntil([=] { return GameManager::Instance().GetCurrentGameState() == state; },
                                    longest);
    }

    // Where a window may not exist yet, the tests ask IsWidgetCreated instead.
    template<typename T>
    T& Get() const {
        return UiManager::Instance().Get<T>();
    }

    // Taps on the place on the screen where the button is, instead of calling the button. A window
    // that lies above it therefore gets the tap, as it would with a real finger.
    void Touch(const Component& button) {
        Advance(16);  // Waits, because windows still move while they open.
        Tap(GetMiddle(button.GetOwner()));
        Advance(20);
    }

    void GoBack() {
        PressKey(SDLK_AC_BACK);
        Advance(38);
    }

    // Must be called in the menu. A failed ASSERT leaves just this helper and not the test, so the
    // checks after the call still run.
    void PlayStory() {
        Touch(*Get<MainMenuWindow>().buttonStoryBattle);
        ASSERT_TRUE(PlayUntil(GameState::Versus, 5));
        ASSERT_TRUE(PlayUntil(GameState::Game, 2));
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    }

    void Kill(Tank& tank) {
        DamageInfo hit;
        hit.hitDamage = 100000;
        GetMatch().ApplyHit(tank, hit);
    }

    /// Enters a tournament from the menu, with the first two tanks that haven't fought today.
    void EnterTournament(int number) {
        Advance(90);
        const UiManager& windows = UiManager::Instance();
        // The loop ends as soon as the popup exists, so a first tap that works isn't followed by a
        // second one, which would land on the opened popup.
        for (int tap = 0; tap < 2 && !windows.IsWidgetCreated<TournamentPopup>(); ++tap) {
            // The first tap on the tournament button may only close the window with the new missions.
            Touch(*Get<MainMenuWindow>().buttonTournaments);
            Play(1);
        }
        TournamentPopup& popup = Get<TournamentPopup>();
        // Tournaments are numbered from 1 and the panels from 0.
        Touch(*popup.tournamentPanels[std::size_t(number) - 1]->buttonSelect);
        Play(1);
        Touch(*popup.buttonSelectTank);
        TournamentScrollViewTanksController& tanks = *popup.tournamentScrollViewTanks;
        // Passes over the tank that is already set for the player and those that have been used in
        // a tournament. The tanks are selected by a call and not by a tap, so they needn't be in
        // sight in the scrolled list.
        for (const TankType type : progress.GetOpenedTanks())
            if (type != LevelManager::Instance().currentSessionTankTypeLeftPlayer &&
                !tanks.IsUsedInTournamentTank(type))
                tanks.OnSelectTank(*tanks.TankButtons().at(type), type);
        Touch(*popup.buttonBattle);
        ASSERT_TRUE(PlayUntil(GameState::Game, 7)) << number;
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting)) << number;
    }

    /// Fires at 45 degrees, with the power that hits the opponent.
    void FireAtOpponent() {
        Tank& tank = *GetMatch().GetPlayerTank();
        // Takes the first opponent that is still alive. The result is used without a check, so the
        // caller must make sure that there is one, as FightToTheEnd does.
        const auto opponent =
            std::ranges::find_if(GetMatch().secondTeamTanks, &Tank::IsAlive, &Ref<Tank>::Get);
        const Vec2 way = ((*opponent)->GetCenterPoint() - tank.GetWeaponSpawnPoint()).GetFlat();
        const float distance = std::abs(way.x);
        // At 45 degrees a shot with speed v has the height x - g * x * x / (v * v) at the distance
        // x. Solved for v, this gives x * sqrt(g / (x - y)). With x = 1000 and y = 200 the root is
        // taken of g / 800. For an opponent at 45 degrees or steeper, such as x = 300 and y = 350,
        // the difference would be -50, so the limit of 1 keeps the division and the root valid.
        const float speed = distance * std::sqrt(engine::Physics::Gravity / std::max(distance - way.y, 1.0f));
        // AngleOnChange takes the power as a part of the weapon's highest speed, so that speed
        // must be in the same units as the one above, which SCALE takes care of.
        const float highest = tank.weapons.front()->GetMaxVelocity() * WeaponGeneral::SCALE;
        tank.AngleOnChange(speed / highest, way.x > 0 ? 45 : 135);
        Touch(*Get<GameWindow>().fireButton);
    }

    /// Fires in each turn and pays for each repair of the tank, until the match is over.
    void FightToTheEnd() {
        // The Ref turns false when the match is gone. That can happen while the second is played,
        // so it is checked again before the match is used.
        const Ref<Level> match = GetMatch();
        for (int second = 0; second < 1000 && match; ++second) {
            Play(1);
            const auto* offer = UiManager::Instance().IsWidgetCreated<YouDiedPopup>();
            if (!match)
                return;
            // The window may exist and be hidden, so it must be active as well. The offer comes
            // before the shot, because a destroyed tank has to be repaired before it can fire.
            if (offer && offer->IsActive())
                Touch(*offer->currenciesButtons.front());
            else if (match->GetCurrentLevelState() == LevelState::FirstTeamTargeting &&
                     match->GetPlayerTank()->IsAlive() && match->IsSecondTeamAlive())
                FireAtOpponent();
        }
    }

    ProgressManager& progress = ProgressManager::Instance();
};

TEST_F(JourneyTest, TheMatchBeginsAfterTheWeaponCardsHaveLanded) {
    progress.GetInGameAbTestData().isEnableFlyWeaponCardsOnStartMatch = true;
    Touch(*Get<MainMenuWindow>().buttonStoryBattle);
    ASSERT_TRUE(PlayUntil(GameState::Versus, 5));
    const auto cards = Get<VersusScreen>().GetOwner().FindAllInChildren<MatrixWeaponCell>();
    EXPECT_EQ(cards.size(), LevelManager::Instance().currentSessionWeaponLeftPlayer.size());
    // Together with the next check this means that the match begins between 4 and 10 seconds after
    // the versus screen has appeared. The cards need that time.
    EXPECT_FALSE(PlayUntil(GameState::Game, 4));
    EXPECT_TRUE(PlayUntil(GameState::Game, 6));
    Play(1);
    EXPECT_FALSE(UiManager::Instance().IsWidgetCreated<VersusScreen>());
}

TEST_F(JourneyTest, WithoutCardsTheMatchBeginsAtOnce) {
    Touch(*Get<MainMenuWindow>().buttonStoryBattle);
    ASSERT_TRUE(PlayUntil(GameState::Versus, 5));
    // The match has to begin between 0.5 and 0.7 seconds after the versus screen has appeared.
    EXPECT_FALSE(PlayUntil(GameState::Game, 0.5));
    EXPECT_TRUE(PlayUntil(GameState::Game, 0.2));
    Play(0.1);
    EXPECT_FALSE(UiManager::Instance().IsWidgetCreated<VersusScreen>());
}

TEST_F(JourneyTest, AWonMatchPaysAndLeadsToTheNextLevel) {
    PlayStory();
    // The opponent is destroyed right after the player's shot, so the match has to end properly
    // with a shot on its way.
    Fire(45, 0.1f);
    Kill(GetRight());
    ASSERT_TRUE(PlayUntil(GameState::Result, 30));

    ResultPopup& result = Get<ResultPopup>();
    EXPECT_EQ(result.GetResultScreenType(), ResultScreenType::Win);
    Play(3);
    EXPECT_EQ(result.rewardLabel->GetText(), "Coins        +120");
    // The coins belong to the player at once. CoinsOnTheWay is the part that is still shown as
    // flying, and it falls to 0 within the next second.
    EXPECT_EQ(progress.Coins, 120);
    EXPECT_EQ(progress.CoinsOnTheWay, 120);
    Play(1);
    EXPECT_EQ(progress.CoinsOnTheWay, 0);
    Touch(*result.progressNextButton);
    EXPECT_TRUE(PlayUntil(GameState::Menu, 2));
    EXPECT_EQ(progress.MapLevel, 2);

    Advance(200);  // Waits until the tank on the map has driven on to the next level.
    PlayStory();
    // Still 120, so neither leaving the result nor starting the next match has paid the reward
    // again.
    EXPECT_EQ(progress.Coins, 120);
}

TEST_F(JourneyTest, AGoodAimBeatsTheFirstOpponent) {
    PlayStory();
    FightToTheEnd();
    // A short wait is enough, because FightToTheEnd returns when the match is gone, unless its
    // 1000 seconds run out.
    ASSERT_TRUE(PlayUntil(GameState::Result, 1));
    EXPECT_EQ(Get<ResultPopup>().GetResultScreenType(), ResultScreenType::Win);
}

TEST_F(JourneyTest, ALostMatchPaysHalfEvenIfTheResultIsClosedEarly) {
    PlayStory();
    progress.SetBattleCount(4);
    Fire(45, 0.1f);
    Kill(GetLeft());
    // The long limit leaves time for the repair offer to run out unused.
    ASSERT_TRUE(PlayUntil(GameState::Result, 30)) << "nobody pays for the repair";
    Advance(60);
    ResultPopup& result = Get<ResultPopup>();
    EXPECT_EQ(result.GetResultScreenType(), ResultScreenType::Defeat);
    Touch(*result.progressNextButton);
    EXPECT_TRUE(PlayUntil(GameState::Menu, 2));
    // Half of the 120 coins for a victory. The result was closed before its coins had finished
    // flying, which must neither lose them nor, after the wait below, pay them a second time.
    EXPECT_EQ(progress.Coins, 60);
    Play(4);
    EXPECT_EQ(progress.Coins, 60) << "the coins are paid only once";
    EXPECT_EQ(progress.MapLevel, 1);
}

TEST_F(JourneyTest, ThePauseStopsTheMatchAndLeadsOutOfIt) {
    PlayStory();
    // Opens the pause and compares the timer for equality, since it must not move at all in five
    // seconds. The time is returned so that the test can see it run on afterwards.
    const auto pause = [&] {
        Touch(*Get<GameWindow>().menuButton);
        const float time = GetMatch().GetCurrentTimerTime();
        Play(5);
        EXPECT_EQ(GetMatch().GetCurrentTimerTime(), time);
        return time;
    };
    const float time = pause();
    Touch(*Get<PausePopup>().backButton);
    Play(1);
    EXPECT_GT(GetMatch().GetCurrentTimerTime(), time);

    pause();
    Touch(*Get<PausePopup>().menuButton);
    Touch(*Get<ConfirmationPopup>().skipButton);
    EXPECT_TRUE(PlayUntil(GameState::Menu, 3));
    // A match that is left counts neither as won nor as lost, and the battle count is still the 1
    // from SetUp.
    EXPECT_EQ(LevelManager::Instance().LastLevelResultType, ResultScreenType::None);
    EXPECT_EQ(progress.GetBattleCount(), 1);
    // A pause that left its time scale behind would also stop the menu and the next match.
    EXPECT_EQ(Time::GetScale(), 1);
}

TEST_F(JourneyTest, GoingBackOpensAndClosesThePauseWindow) {
    PlayStory();
    const UiManager& windows = UiManager::Instance();
    // Compares addresses, so a pause window that exists behind another one doesn't count as
    // paused.
    const auto isPaused = [&] { return windows.CurrentWidget() == windows.IsWidgetCreated<PausePopup>(); };
    // The back key opens the pause in both passes, but it closes it in the first one only.
    for (const bool isKey : {true, false}) {
        GoBack();
        EXPECT_TRUE(isPaused());
        if (isKey)
            GoBack();
        else
            Tap({20, 500});  // A tap beside the pause window closes it.
        Advance(40);
        EXPECT_EQ(windows.CurrentWidget(), &Get<GameWindow>());
    }
}

TEST_F(JourneyTest, GoingBackLeadsFromWindowsToTheMenu) {
    MainMenuWindow& menu = Get<MainMenuWindow>();
    for (const auto show : {&MainMenuWindow::ShowHangarPopup, &MainMenuWindow::ShowTournamentPopup,
                            &MainMenuWindow::ShowFriendBattlePopup, &MainMenuWindow::ShowMultiplayerPopup}) {
        (menu.*show)();
        Advance(30);
        // The name is copied before going back, because the window may be gone when a failure has
        // to name it.
        const std::string name(UiManager::Instance().CurrentWidget()->GetType().GetName());
        EXPECT_NE(name, "MainMenuWindow");
        GoBack();
        EXPECT_EQ(UiManager::Instance().CurrentWidget(), &menu) << name;
    }
}

TEST_F(JourneyTest, TwoFriendsTakeTurnsOnOneDevice) {
    progress.SetBattleCount(5);
    ContentManager::Instance().GetTankByType(TankType::Tiger)->GetTankStoreItem()->SetBought(true);
    // The battle count and the tank were changed while the menu was already open, so it is shown
    // again before its buttons are touched.
    Get<MainMenuWindow>().Show("change_game_state");
    Advance(90);
    Touch(*Get<MainMenuWindow>().buttonFriendBattle);
    Play(1);
    Touch(*Get<FriendBattlePopup>().buttonSelectTank);
    Play(1);
    // The second player's tank is set directly, and the popup is used just for the first player.
    LevelManager::Instance().currentSessionTankTypeRightPlayer = TankType::Tiger;
    Touch(*Get<FriendBattlePopup>().buttonBattle);
    ASSERT_TRUE(PlayUntil(GameState::Game, 7));
    EXPECT_NE(GetLeft().GetHealthPoints(), GetRight().GetHealthPoints()) << "each tank has its own health";
    // Turns 0 and 2 belong to the left tank, 1 and 3 to the right one. The same button fires for
    // both, so each turn must hand it over to the other tank.
    for (int turn = 0; turn < 4; ++turn) {
        const LevelState state =
            turn % 2 == 0 ? LevelState::FirstTeamTargeting : LevelState::SecondTeamTargeting;
        ASSERT_TRUE(PlayUntil(state)) << turn;
        Play(2);
        Touch(*Get<GameWindow>().fireButton);
        EXPECT_TRUE(PlayUntil([&] { return GetMatch().GetCurrentLevelState() != state; }, 5)) << turn;
    }

    Kill(GetLeft());
    ASSERT_TRUE(PlayUntil(GameState::Result, 30));
    EXPECT_EQ(Get<ResultPopup>().winner->CachedTankType(), TankType::Tiger);
    GameManager::Instance().SetCurrentGameState(GameState::Menu);
    Play(3);
    // The match between friends has used the tanks of the session, and the choice for the story
    // must have survived that.
    EXPECT_EQ(VXWrapper::GetSelectedTank().type, TankType::Abrams)
        << "the tank that was chosen for the story";
}

// In the first tournament the player pays for each repair and still loses both tanks. The last tank dies
// together with all opponents.
TEST_F(JourneyTest, AllTournamentsCanBeWon) {
    // EnterTournament passes over used tanks, so three tournaments with two tanks each can take up
    // to six.
    for (const TankType type : {TankType::Abrams, TankType::Mark1, TankType::T34, TankType::Mark7,
                                TankType::German, TankType::Pinky}) {
        ContentManager::Instance().GetTankByType(type)->GetTankStoreItem()->SetBought(true);
        progress.SetTankInfo(type, 5, 0);  // Makes the player's tanks so strong that they win in any case.
    }
    VXWrapper::SetStoryModeTank(TankType::Pinky);
    // Just enough for the first attempt: after its four repairs no gems may be left.
    progress.AddGems(40, "test", "test");
    Get<MainMenuWindow>().Show("change_game_state");

    EnterTournament(1);
    for (int tank = 1; tank <= 2; ++tank) {
        // Each tank can be repaired twice. The first one is then destroyed a third time, so that
        // the second takes its place. The second stays alive after its repairs, because it has to
        // die in the blast below.
        for (int offer = 1; offer <= 2; ++offer) {
            Kill(*GetMatch().GetPlayerTank());
            Play(2);
            Touch(*Get<YouDiedPopup>().currenciesButtons.front());
            EXPECT_TRUE(GetMatch().GetPlayerTank()->IsAlive()) << tank << offer;
            Play(3);
        }
        if (tank == 1)
            Kill(*GetMatch().GetPlayerTank());
        Play(9);
    }
    DamageInfo blast;
    // The radius covers the whole battlefield, so the blast reaches both teams in one call. With
    // nobody left the attempt counts as lost, and the game goes to the menu without a result.
    blast.radius = 100000;
    blast.explosionDamage = 100000;
    GetMatch().Explode(blast);
    ASSERT_TRUE(PlayUntil(GameState::Menu, 30)) << "the player can try the tournament again";
    EXPECT_EQ(progress.Gems, 0);

    progress.AddGems(200, "test", "test");
    for (int number = 1; number <= 3; ++number) {
        EnterTournament(number);
        FightToTheEnd();
        ASSERT_TRUE(PlayUntil(GameState::Result, 1)) << number;
        const std::vector<TankType> fought = progress.GetUsedTank(number);
        // The winner's tank must be one that the player has used in this tournament and the
        // loser's must not, which proves that the player and not the opponent has won.
        EXPECT_TRUE(std::ranges::count(fought, Get<ResultPopup>().winner->CachedTankType())) << number;
        EXPECT_FALSE(std::ranges::count(fought, Get<ResultPopup>().loser->CachedTankType())) << number;
        Play(2);
        Touch(*Get<ResultPopup>().tournamentResultPanel->claimButton);
        ASSERT_TRUE(PlayUntil(GameState::Menu, 5)) << number;
        EXPECT_EQ(VXWrapper::GetSelectedTank().type, TankType::Pinky) << "the story keeps its own tank";
    }
}

}
}
