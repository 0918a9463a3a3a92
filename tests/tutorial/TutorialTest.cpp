/*
 * Runs the game in memory with simulated time and checks that the first battle leads a new player
 * to a victory. The fixture plays up to the main menu; its helpers then press controls or send
 * finger events, and let time run until the game has reacted. They build on each other: the battle
 * must have started and its hint must be closed before an aim, a shot or a choice of weapon makes
 * sense. Other tests cover rough aims, mistakes, a defeat, the back key, the highlighted shop
 * button and a restart of the game with the same folder.
 */
#include "battle/AchivementInfo.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/tanks/FreezeType.h"
#include "battle/tanks/Tank.h"
#include "battle/TrajectoryDrawer.h"
#include "battle/WeaponOnTerrainType.h"
#include "battle/weapons/base/DamageInfo.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/views/UIManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"
#include "tests/GameRunTest.h"
#include "tutorial/TutorialPopup.h"
#include "ui/battle/BattleTouches.h"
#include "ui/battle/GameWindow.h"
#include "ui/battle/popups/PausePopup.h"
#include "ui/battle/WeaponBar.h"
#include "ui/battle/WeaponSlot.h"
#include "ui/menu/MainMenuWindow.h"
#include "ui/tutorial/firstmatch/LevelTutorial.h"
#include "ui/tutorial/firstmatch/TutorialHand.h"
#include "ui/tutorial/firstmatch/TutorPopup.h"

#include "engine/animation/SkeletonAnimation.h"
#include "engine/device/Journal.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/FingerEvent.h"
#include "engine/ui/Stick.h"

#include <algorithm>

namespace GameFlow {
namespace {

/// Plays the tutorial as a new player would, and touches only what is on the screen.
class TutorialTest : public engine::GameRunTest {
protected:
    void SetUp() override {
        run.Start();
        ASSERT_TRUE(PlayUntil(GameState::Menu));
        run.Play(1.5);
    }

    // Checks the condition before each step, so no time passes if it already holds. With steps of
    // 0.05 seconds, the default limit allows about 60 / 0.05 = 1200 steps. After that the
    // condition is read once more, so a timeout returns false.
    bool PlayUntil(const std::function<bool()>& condition, double longest = 60) {
        for (double time = 0; time < longest && !condition(); time += Frame)
            run.Play(Frame);
        return condition();
    }
    bool PlayUntil(GameState state) {
        return PlayUntil([=] { return GameManager::Instance().GetCurrentGameState() == state; });
    }

    // Asks for the level on each call, because a defeat replaces it with a new one. Works only
    // while the current level is a LevelTutorial.
    static LevelTutorial& GetTutorial() { return *LevelManager::Instance().GetLevel()->As<LevelTutorial>(); }
    static GameWindow& GetWindow() { return UiManager::Instance().Get<GameWindow>(); }
    static bool IsSeen(const Component& control) { return control.GetOwner().IsActiveInHierarchy(); }
    // The turn alone is not enough: the fire button stays hidden during the player's turn while
    // the aim or the weapon is wrong.
    static bool IsAiming() {
        return GetTutorial().GetCurrentLevelState() == LevelState::FirstTeamTargeting &&
               IsSeen(*GetWindow().fireButton);
    }

    void StartTutorial() {
        UiManager::Instance().Get<MainMenuWindow>().buttonStoryBattle->OnClickButton();
        ASSERT_TRUE(PlayUntil(GameState::Versus));
    }

    void CloseHint() {
        // The hint may appear only some time after the previous step, so this waits for it.
        // ASSERT_TRUE leaves only this method; the calling test continues.
        ASSERT_TRUE(PlayUntil([] { return UIManager::Instance().IsViewShown<TutorPopup>(); }));
        run.Play(0.5);
        UIManager::Instance().GetOwner().FindInChildren<TutorPopup>()->buttonClosePopup->OnClickButton();
        run.Play(0.5);
    }

    /// Sends an event of a finger. Positions go from 0 to 1 across the screen.
    void Send(SDL_EventType type, Vec2 place) {
        SDL_Event event = MakeFingerEvent(type, place, {1, 1});
        // SDL copies the event into its queue, from which HandleEvents takes it. The frame that
        // follows gives each event a moment of its own, so a drag arrives as separate moves.
        SDL_PushEvent(&event);
        run.game.HandleEvents();
        run.Advance(Run::Frame);
    }

    /// Aims by dragging, as the tutorial asks. With `more`, the power is too high by this amount.
    void Aim(float angle, float more = 0) {
        // A drag changes the present aim instead of setting a new one. Both aims are therefore
        // written as vectors, with the power as length and the barrel's direction as angle, and
        // the finger travels along their difference.
        const Tank& tank = *GetTutorial().GetPlayerTank();
        const Vec2 now = Vec2{tank.GetWeaponDragRatio(), 0}.GetRotated(tank.GetTargetBarrelAngle());
        const Vec2 wanted = Vec2{GetTutorial().GetDragRatio(angle) + more, 0}.GetRotated(angle);
        // The length of a drag for full power, relative to the height of the screen.
        constexpr float FullPower = 720.0f / 640;
        // The factor 270 / 480 turns a share of the height into a share of the width, and the
        // minus is there because y grows downwards on the screen. A difference of (0, 0.5) gives
        // 0.5 * -1.125 = -0.5625, so the finger moves up from y = 0.78 to y = 0.22.
        const Vec2 way = (wanted - now) * Vec2{FullPower * 270 / 480, -FullPower};
        // Puts the middle of the drag at the middle of the screen, which leaves equal room on both
        // sides.
        const Vec2 from = Vec2{0.5f, 0.5f} - way * 0.5f;
        // Draws a frame, because a control must have been drawn before it can be touched.
        run.Advance(Run::Frame);
        Send(SDL_FINGERDOWN, from);
        // The tenth step already reaches the end of the way, so lifting the finger there doesn't
        // change the aim.
        for (int step = 1; step <= 10; ++step)
            Send(SDL_FINGERMOTION, from + way * (float(step) / 10));
        run.Advance(Run::Frame);
        Send(SDL_FINGERUP, from + way);
        run.Play(0.2);
    }

    static float GetAngle(std::size_t shot) { return GetTutorial().playerHitsInfo[shot].angle; }

    // Fires only if the button has appeared after the drag, which shows that the tutorial accepts
    // this aim.
    void FireAlong(std::size_t shot) {
        Aim(GetAngle(shot));
        ASSERT_TRUE(IsSeen(*GetWindow().fireButton));
        Fire();
    }
    // Calls the click handler directly, without a touch. A hidden button would react as well, so
    // callers check its visibility first where it matters.
    static void Fire() { GetWindow().fireButton->OnClick(*GetWindow().fireButton); }

    void Choose(std::size_t slot) {
        Button& button = *GetWindow().GetWeaponBar().WeaponSlots[slot]->weaponSlotButton;
        button.OnClick(button);
    }

    // Can be called right after a shot, because it waits until the button that opens the bar is
    // shown.
    void OpenBar() {
        const SimpleButton& button = *GetWindow().GetWeaponBar().weaponSelectButton;
        ASSERT_TRUE(PlayUntil([&] { return IsSeen(button); }));
        button.onClick();
        run.Play(0.5);
    }

    void Drive(float way) {
        GetWindow().GetTouches().moveJoystick->OnPress({{}, {way, 0}, {}});
        run.Play(0.5);
    }

    /// Plays from the first shot to the second choice of a weapon.
    void Learn() {
        // The order is that of the lesson: a shot, another weapon, a second shot, a drive, and a
        // weapon again. It returns right after the third shot is fired, so the caller has to wait
        // for its outcome.
        CloseHint();
        FireAlong(0);
        OpenBar();
        Choose(1);
        run.Play(0.2);
        FireAlong(1);
        CloseHint();
        Drive(10000);
        OpenBar();
        Choose(1);
        run.Play(0.2);
        FireAlong(2);
    }

    static std::vector<int> GetReportedSteps() {
        constexpr std::string_view Field = "\"step_number\":";
        std::vector<int> steps;
        for (const std::string& line : engine::Journal::GetLines())
            if (const std::size_t place = line.find(Field);
                place != line.npos && line.starts_with(R"({"service":"analytics")"))
                steps.push_back(std::stoi(line.substr(place + Field.size())));
        return steps;
    }
    static std::string GetOpponentsAnimation() {
        const Tank& opponent = *GetTutorial().secondTeamTanks.front();
        return opponent.GetOwner()
            .GetInChildren<engine::SkeletonAnimation>()
            .GetSkeleton()
            .GetTrack(0)
            .GetAnimation()
            ->name;
    }

    // The step of PlayUntil in seconds. Send and Aim advance by Run::Frame instead.
    static constexpr double Frame = 0.05;
    Run run{folder};
    ProgressManager& progress = ProgressManager::Instance();
};

TEST_F(TutorialTest, LeadsFromTheFirstTouchToTheFirstVictory) {
    EXPECT_TRUE(UiManager::Instance().IsWidgetCreated<TutorialPopup>());
    StartTutorial();
    EXPECT_FALSE(UiManager::Instance().IsWidgetCreated<TutorialPopup>());
    int ownGoals = 0;
    // Counts a hit only if it costs health and the damaged tank is both the player's and the one
    // that fired.
    Level::OnApplyHit.Add(this, [&](const AchivementInfo& hit) {
        ownGoals += hit.damageHealthPoints > 0 && hit.damagedTank == GetTutorial().GetPlayerTank() &&
                    hit.damageInfo.ownerTank == hit.damagedTank;
    });
    Learn();
    // Learn has fired three shots, so this loop begins with the fourth. Each round waits for the
    // result or for the player's next turn, and repeats the third aim. Shots 4, 5 and 6 are
    // allowed; a seventh fails the test.
    for (int shot = 4; PlayUntil([] {
                           return GameManager::Instance().GetCurrentGameState() == GameState::Result ||
                                  IsAiming();
                       }) &&
                       GameManager::Instance().GetCurrentGameState() != GameState::Result;
         ++shot) {
        ASSERT_LT(shot, 7);
        FireAlong(2);
    }
    // The handler holds a reference to the local ownGoals, so it is removed while that variable
    // still exists.
    Level::OnApplyHit.RemoveAll(this);
    // Compares the whole list, so a step that is missing, repeated or out of order fails.
    EXPECT_EQ(GetReportedSteps(), (std::vector{2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16}));
    EXPECT_EQ(ownGoals, 0) << "the player must not hit the own tank";
    EXPECT_EQ(progress.GetBattleCount(), 1);
    EXPECT_EQ(progress.MapLevel, 2);
    EXPECT_EQ(progress.MainStoryLevel, 0);
    EXPECT_TRUE(progress.IsPassedFistMatchTutorial);
    for (const char* weapon : {"BigShot", "Homing", "Nuke"})
        EXPECT_TRUE(std::ranges::any_of(engine::Journal::GetLines(),
                                        [&](const std::string& line) {
                                            return line.find("turn_over") != std::string::npos &&
                                                   line.find(weapon) != std::string::npos;
                                        }))
            << "no report contains " << weapon;
    EXPECT_EQ(errors, Lines{});
}

/// The parameter is the error of the power and of the angle, relative to the highest allowed error.
class NearlyAimedTest : public TutorialTest, public testing::WithParamInterface<Vec2> {};

TEST_P(NearlyAimedTest, TheFirstShotHitsEvenIfItIsAimedOnlyRoughly) {
    StartTutorial();
    CloseHint();
    Tank& player = *GetTutorial().GetPlayerTank();
    const TrajectoryDrawer& dots = player.GetTrajectoryDrawer();
    // A parameter of 0.95 shifts the angle by 95% of the deviation that the dots tolerate. The aim
    // is set directly, since a drag would not hit such a limit exactly.
    const float angle = GetAngle(0) + GetParam().y * dots.tutorDeltaAngle;
    player.AngleOnChange(GetTutorial().GetDragRatio(GetAngle(0)) + GetParam().x * dots.tutorDeltaDragRatio,
                         angle);
    run.Play(0.2);
    ASSERT_TRUE(IsAiming());
    Fire();
    // The shot must keep the player's own angle instead of snapping to the ideal one.
    EXPECT_NEAR(player.WeaponAngle, angle, 0.01f);
    ASSERT_TRUE(
        PlayUntil([] { return GetTutorial().GetCurrentLevelState() == LevelState::SecondTeamTargeting; }));
    const Tank& opponent = *GetTutorial().secondTeamTanks.front();
    // The lost health must reach the promised share: with 200 points at most and 30 percent, at
    // least 60.
    EXPECT_GE(opponent.GetMaxHealthPoints() - opponent.GetHealthPoints(),
              opponent.GetMaxHealthPoints() * GetTutorial().playerHitsInfo[0].damagePercent / 100);
}

INSTANTIATE_TEST_SUITE_P(Corners, NearlyAimedTest,
                         testing::Values(Vec2{-0.95f, -0.95f}, Vec2{-0.95f, 0.95f}, Vec2{0.95f, -0.95f},
                                         Vec2{0.95f, 0.95f}));

TEST_F(TutorialTest, ThePlayerCanFireAtOnceIfTheNextAimIsAlreadyRight) {
    StartTutorial();
    CloseHint();
    const TutorialHand& hand = GetWindow().controlWeaponTutorialAnimation->Get<TutorialHand>();
    // The way of the hand shrinks as the aim gets closer, so it is long before the first drag and
    // nearly zero after it.
    EXPECT_GT(hand.way.GetLength(), 50);
    FireAlong(0);
    EXPECT_LT(hand.way.GetLength(), 5) << "the hand leads to the right aim, and the player has aimed so";
    OpenBar();
    // Sets the second aim before the weapon is chosen, so no drag follows the choice. The fire
    // button must appear nonetheless.
    GetTutorial().GetPlayerTank()->AngleOnChange(GetTutorial().GetDragRatio(GetAngle(1)), GetAngle(1));
    Choose(1);
    run.Play(0.2);
    EXPECT_TRUE(IsSeen(*GetWindow().fireButton));
}

// If saved data was damaged, the number of battles may be 0 although the player has passed the tutorial.
TEST_F(TutorialTest, StartsTheStoryIfThePlayerHasPassedTheTutorial) {
    ProgressManager::Instance().IsPassedFistMatchTutorial = true;
    StartTutorial();
    EXPECT_EQ(LevelManager::Instance().currentLevelType, LevelType::StoryLevel);
}

TEST_F(TutorialTest, TheBackKeyDoesNotCloseTheWeaponBar) {
    StartTutorial();
    CloseHint();
    FireAlong(0);
    OpenBar();
    // The key opens the pause popup while the bar stays wanted. After the popup is hidden, the
    // lesson must go on from the same step.
    GetWindow().OnBack();
    run.Play(0.5);
    EXPECT_TRUE(GetWindow().GetWeaponBar().IsNeedShowWeaponsBar());
    PausePopup* pause = UiManager::Instance().IsWidgetCreated<PausePopup>();
    ASSERT_TRUE(pause);
    pause->Hide("close");
    run.Play(0.5);
    Choose(1);
    run.Play(0.2);
    FireAlong(1);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(TutorialTest, GoesOnAfterEveryMistakeOfThePlayer) {
    StartTutorial();
    CloseHint();
    Aim(GetAngle(0), 0.1f);
    EXPECT_FALSE(IsSeen(*GetWindow().fireButton)) << "the aim is too far from the yellow dots";
    run.Play(60);
    EXPECT_EQ(GetTutorial().GetCurrentLevelState(), LevelState::FirstTeamTargeting)
        << "the tutorial has no time limit";
    FireAlong(0);

    OpenBar();
    // Closes the bar without a choice; the player must be able to open it again.
    GetWindow().GetWeaponBar().SetNeedShowWeaponsBar(false);
    run.Play(0.5);
    OpenBar();
    Choose(0);
    run.Play(0.5);
    EXPECT_FALSE(IsSeen(*GetWindow().fireButton)) << "this is the wrong weapon";
    // Two choices without any time between them, as by a player who taps quickly. The last one
    // counts.
    Choose(3);
    Choose(1);
    run.Play(2.5);
    EXPECT_EQ(GetOpponentsAnimation(), "defeat") << "the opponent points at the weapon no longer";
    Aim(100);
    Fire();

    Tank& player = *GetTutorial().GetPlayerTank();
    ASSERT_TRUE(
        PlayUntil([] { return GetTutorial().GetCurrentLevelState() == LevelState::FirstTeamTargeting; }));
    // As if the opponent's ice had rolled to the tank.
    WeaponOnTerrainInfo ice;
    ice.weaponType = WeaponType::IceOnTerrain;
    ice.weaponOnTerrainType = WeaponOnTerrainType::IceAndFlame;
    ice.roundsCount = 10;
    ice.indexLength = 5;
    EffectsOnTerrainManager::Instance().AddWeapon(player.GetTransform().GetWorldPosition(), ice);
    player.Freeze(FreezeType::CantMove);
    CloseHint();
    const float start = player.GetTransform().GetWorldPosition().x;
    Drive(-10000);
    EXPECT_NEAR(player.GetTransform().GetWorldPosition().x, start, 1);
    Drive(10000);
    // Waits for the button of the bar, and so proves that the lesson continues although the tank
    // was frozen on ice.
    OpenBar();

    DamageInfo hit;
    hit.hitDamage = 1000;
    GetTutorial().ApplyHit(*GetTutorial().GetPlayerTank(), hit);
    // This Ref becomes null when the level is destroyed, which tells that the lost level is gone.
    // Learn then plays its successor without a return to the menu.
    const Ref<Level> lost = GetTutorial();
    ASSERT_TRUE(PlayUntil([&] { return !lost; }));
    EXPECT_EQ(progress.GetBattleCount(), 0);
    Learn();
    EXPECT_TRUE(PlayUntil([] { return IsAiming(); })) << "the second try is like the first";
    EXPECT_EQ(errors, Lines{});
}

TEST_F(TutorialTest, AVictoryStaysOneIfThePlayersTankDiesRightAfterTheOpponent) {
    StartTutorial();
    CloseHint();
    DamageInfo hit;
    hit.hitDamage = 1000;
    GetTutorial().ApplyHit(*GetTutorial().secondTeamTanks.front(), hit);
    // No time passes between the two hits, so the player's tank dies before the game can show the
    // result. A count of 1 means a victory, as a defeat leaves it at 0.
    GetTutorial().ApplyHit(*GetTutorial().GetPlayerTank(), hit);
    EXPECT_TRUE(PlayUntil(GameState::Result));
    EXPECT_EQ(progress.GetBattleCount(), 1);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(TutorialTest, HighlightsTheShopUntilTheFirstFreeChestIsOpened) {
    const UiManager& windows = UiManager::Instance();
    MainMenuWindow& menu = UiManager::Instance().Get<MainMenuWindow>();
    progress.SetBattleCount(2);
    menu.Show("change_game_state");
    run.Play(1.5);
    EXPECT_TRUE(windows.IsWidgetCreated<TutorialPopup>());
    // The button has a Canvas of its own only while it is highlighted, which lifts it above other
    // windows.
    EXPECT_TRUE(menu.buttonShop->GetOwner().Find<engine::Canvas>());
    progress.IsCompletedFreeChest = true;
    menu.Show("change_game_state");
    run.Play(1.5);
    EXPECT_FALSE(windows.IsWidgetCreated<TutorialPopup>());
    EXPECT_FALSE(menu.buttonShop->GetOwner().Find<engine::Canvas>()) << "no longer above other windows";

    progress.IsCompletedFreeChest = false;
    menu.Show("change_game_state");
    // Clicks without letting any time pass after the menu is shown, so the highlight of the menu
    // must not linger over the shop.
    menu.buttonShop->OnClickButton();
    EXPECT_FALSE(windows.IsWidgetCreated<TutorialPopup>());
    ASSERT_TRUE(PlayUntil([&] {
        return windows.CurrentWidget() == windows.IsWidgetCreated<TutorialPopup>();
    })) << "in the shop the chest itself is highlighted";
    EXPECT_EQ(errors, Lines{});
}

class ClosedTutorialTest : public engine::GameRunTest {};

TEST_F(ClosedTutorialTest, StartsAgainIfThePlayerHasClosedTheGame) {
    for (int start = 1; start <= 2; ++start) {
        // Each round destroys its Run at the end, as if the game were closed. Both use the same
        // folder, so the second start finds what the first has saved.
        Run run(folder);
        run.Start();
        run.Play(1.5);
        UiManager& windows = UiManager::Instance();
        EXPECT_TRUE(windows.IsWidgetCreated<TutorialPopup>()) << start;
        windows.Get<MainMenuWindow>().buttonStoryBattle->OnClickButton();
        run.Play(10);
        EXPECT_TRUE(UIManager::Instance().IsViewShown<TutorPopup>()) << start;
    }
    EXPECT_EQ(errors, engine::Lines{});
}

}
}
