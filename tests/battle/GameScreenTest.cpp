/*
 * Tests the older battle screen, GameScreen, which sits inside the object of the newer GameWindow
 * and shares its touches, buttons and weapon bar. The main fixture starts a match of two players,
 * levels the ground and shows the screen. Its tests then send finger events, call the widgets or
 * raise the game's static events, and read what the screen shows. WholeGameScreenTest leaves the
 * start to its tests, which follow the older windows through a match and its end.
 */
#include "app/ShowTemplate.h"
#include "battle/AchivementInfo.h"
#include "battle/camera/CameraController.h"
#include "battle/tanks/TankOverlays.h"
#include "battle/TrajectoryDrawer.h"
#include "engine/ui/Stick.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIScreenManager.h"
#include "gameflow/LevelManager.h"
#include "tests/battle/MatchTest.h"
#include "ui/battle/BattleStatus.h"
#include "ui/battle/BattleTouches.h"
#include "ui/battle/EmojiPanel.h"
#include "ui/battle/GameWindow.h"
#include "ui/battle/HealthBars.h"
#include "ui/battle/WeaponSlot.h"
#include "ui/legacy/popups/messages/PausePopupOld.h"
#include "ui/legacy/popups/messages/TutorialPopupOld.h"
#include "ui/legacy/screens/battle/GameScreen.h"
#include "ui/legacy/widgets/battle/SharingDamageInfoOld.h"
#include "ui/legacy/widgets/result/TankNavigationArrowOld.h"
#include "ui/legacy/widgets/result/TankOverlaysOld.h"
#include "ui/menu/messages/ConfirmationPopup.h"

namespace GameFlow {
namespace {

class GameScreenTest : public MatchTest {
protected:
    void SetUp() override {
        GUIScreenManager::Instance();
        // Without the timer, no turn runs out while a test lets time pass.
        Start(LevelType::OneVsOneLevel).isTimerEnable = false;
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        // On level ground the tank isn't tilted, so ExpectAim can check plain angles such as 0, 45
        // and 90.
        Flatten(0, -1500, 1500);
        Play(2);
        Advance(2);
        app::ShowTemplate(game, "GameScreen");
        Advance(2);
        hud = UiManager::Instance().Get<GameWindow>();
        // A drag of 200 now means full power, so {100, 0} is half power at 0 degrees.
        hud->GetTouches().aimJoystickSensitivityReduction = 200;
        _touch = GetMiddle(hud->GetTouches().aimJoystick->GetOwner());
        Tank& tank = *GetMatch().GetCurrentTank();
        // A drag continues from the present aim. This is the drag that would have led to that aim,
        // and it is stored as the last stretch so that the first movement starts from it.
        _before = Vec2{tank.GetWeaponDragRatio() * 200, 0}.GetRotated(tank.GetTargetBarrelAngle());
        tank.GetTrajectoryDrawer().lastStretchVector = _before;
    }

    /// Moves the finger until its drag has this length, in 1/640 of the screen's height.
    void Move(Vec2 aim) {
        // The finger moves only by the difference from the starting aim. The y axis is flipped
        // because pixels count downwards, and 540 / 640 turns units into pixels: from {100, 0} to
        // {200, 200} the finger goes by {84.4, -168.8}.
        finger = _touch + (aim - _before) * Vec2{1, -1} * (540 / 640.0f);
        Send(SDL_FINGERMOTION, finger);
    }

    void ExpectAim(float dragRatio, float angle) const {
        EXPECT_NEAR(GetMatch().GetCurrentTank()->GetWeaponDragRatio(), dragRatio, 0.01f);
        // The remainder measures the difference the short way round, so 359 and 0 differ by 1 and
        // not by 359.
        EXPECT_NEAR(std::remainder(GetMatch().GetCurrentTank()->GetTargetBarrelAngle() - angle, 360.0f), 0,
                    1);
    }

    Ref<GameWindow> hud;
    Vec2 finger;

private:
    Vec2 _touch;
    Vec2 _before;
};

TEST_F(GameScreenTest, ASlipOfTheFingerAtItsReleaseDoesNotChangeTheAim) {
    Send(SDL_FINGERDOWN, GetMiddle(hud->GetTouches().aimJoystick->GetOwner()));
    // This drag is 283 long, more than the 200 of full power, so the power is held at 1.
    Move({200, 200});
    Advance(2);
    ExpectAim(1, 45);
    Move({100, 0});
    Advance(18);
    ExpectAim(0.5f, 0);
    const SceneObject& ring =
        hud->GetOwner().FindInChildren<GameScreen>()->controlWeaponSprites[0]->GetOwner();
    const Vec2 gap = GetMiddle(ring) - finger;
    Move({0, 100});
    Advance(1);
    EXPECT_NEAR((GetMiddle(ring) - finger - gap).GetLength(), 0, 1) << "The ring stays with the finger.";
    ExpectAim(0.5f, 90);
    // The last movement came 1 frame earlier, so it counts as a slip. The aim goes back to {100,
    // 0}, which had rested for 18 frames.
    Send(SDL_FINGERUP, finger);
    Advance(2);
    ExpectAim(0.5f, 0);
}

TEST_F(GameScreenTest, TheControlsStayWhileThePlayerLooksAround) {
    const Tank& tank = *GetMatch().GetCurrentTank();
    const float angle = tank.GetTargetBarrelAngle();
    // The tanks stand close together, so they leave the picture on the same side and their two
    // arrows compete for the same place.
    GetRight().GetTransform().SetWorldPosition(tank.GetTransform().GetWorldPosition() + Vec3{100, 0, 0});
    CameraController::Instance().UpdateCameraZoom(-800);
    // Drags until the tank is out of sight, at least once and at most 8 times: the first pass
    // doesn't ask whether the tank is visible.
    for (int i = 0; i < 8 && (i == 0 || hud->IsPlayerTankVisible); ++i) {
        Drag({440, 250}, {-400, 0});
        Play(0.1);
    }
    ASSERT_FALSE(hud->IsPlayerTankVisible);
    EXPECT_EQ(tank.GetTargetBarrelAngle(), angle) << "only the stick aims";
    EXPECT_TRUE(hud->fireButton->GetOwner().IsActiveInHierarchy());
    ASSERT_EQ(hud->GetTankNavigationArrows().size(), 2u);
    auto* arrow = dynamic_cast<TankNavigationArrowOld*>(hud->GetTankNavigationArrows().front().Get());
    ASSERT_TRUE(arrow);
    EXPECT_TRUE(arrow->IsActive());
    EXPECT_TRUE(arrow->IsLeft());
    const auto& other = *hud->GetTankNavigationArrows().back();
    EXPECT_TRUE(other.IsActive() && other.IsLeft());
    const float gap = std::abs(other.GetTransform().GetPosition().y - arrow->GetTransform().GetPosition().y);
    EXPECT_GE(gap, 112) << "The arrows must not overlap.";
    EXPECT_GT(std::abs(arrow->CalculateAngleFromArrowToTank()), 90);
    arrow->CalculateDistance();
    EXPECT_GT(std::stoi(arrow->distanceLabel->GetText()), 10);
}

TEST_F(GameScreenTest, TheBackKeyClosesTheWeaponBarAndThenAsksForTheMenu) {
    int menus = 0;
    GameScreen::OnMenuButtonPressed.Add(this, [&] { ++menus; });
    hud->GetWeaponBar().SetNeedShowWeaponsBar(true);
    Advance(30);
    const auto& slots = hud->GetWeaponBar().WeaponSlots;
    ASSERT_GT(slots.size(), 1u);
    EXPECT_EQ(GetMiddle(slots[0]->GetOwner()).x, GetMiddle(slots[1]->GetOwner()).x) << "one below the other";
    // The open bar uses up the first press, so only the second one reaches the menu event.
    PressKey(SDLK_ESCAPE);
    EXPECT_FALSE(hud->GetWeaponBar().IsNeedShowWeaponsBar());
    EXPECT_EQ(menus, 0);
    PressKey(SDLK_ESCAPE);
    EXPECT_EQ(menus, 1);
    // The event is static, so the listener has to go before the local counter that it refers to.
    GameScreen::OnMenuButtonPressed.RemoveAll(this);
}

TEST_F(GameScreenTest, TheBackButtonOfTheWeaponBarClosesItExceptInTheTutorial) {
    const auto& screen = *hud->GetOwner().FindInChildren<GameScreen>();
    // This is a reference to the manager's own value, so assigning it changes the level type of
    // the running match. The copy in played is there to put the real type back.
    LevelType& type = LevelManager::Instance().currentLevelType;
    const LevelType played = type;
    hud->GetWeaponBar().SetNeedShowWeaponsBar(true);
    type = LevelType::LevelTutorial;
    screen.weaponsBarBackButton->onClick();
    EXPECT_TRUE(hud->GetWeaponBar().IsNeedShowWeaponsBar());
    type = played;
    screen.weaponsBarBackButton->onClick();
    EXPECT_FALSE(hud->GetWeaponBar().IsNeedShowWeaponsBar());
}

TEST_F(GameScreenTest, AnEmojiIsSentOnlyIfTheScreensEventHasListeners) {
    int sent = 0;
    EventsDispatcher::Instance().OnEmojiButtonPressed.Add(
        this, [&](EmojiAnimationType, const std::string&) { ++sent; });
    const EmojiPanel& panel = *hud->GetOwner().Find<EmojiPanel>();
    panel.funEmojiButton->onClick();
    // Sending depends on the listeners of the screen's static event, not on those of the
    // dispatcher. So far only the dispatcher has one, and the click sends nothing.
    EXPECT_EQ(sent, 0);
    int heard = 0;
    GameScreen::OnEmojiButtonPressed.Add(this, [&](EmojiAnimationType, const std::string&) { ++heard; });
    panel.funEmojiButton->onClick();
    EXPECT_EQ(sent, 1);
    EXPECT_EQ(heard, 1);
    GameScreen::OnEmojiButtonPressed.RemoveAll(this);
    EventsDispatcher::Instance().OnEmojiButtonPressed.RemoveAll(this);
}

TEST_F(GameScreenTest, AHitFlashesAndTheDamageTableDisappearsByItself) {
    const SceneObject& bar =
        *hud->GetOwner().Find<HealthBars>()->rightTankProgressBar->GetOwner().GetParent();
    // The flash is found by its place, as the last child of the bar's parent, so a child added
    // after it would break this lookup.
    const Sprite& flash = *bar.GetChildren().back()->Find<Sprite>();
    auto* table = dynamic_cast<SharingDamageInfoOld*>(BattleWindow::Find()->GetSharingDamageInfo());
    ASSERT_TRUE(table);
    AchivementInfo hit;
    hit.damageInfo.ownerTank = GetLeft();
    hit.damagedTank = GetRight();
    // The events are raised by hand, so no shot has to land. The flash must be visible after 0.1
    // and gone by 0.6, and the table must have folded up by 2.6.
    Level::OnApplyHit(hit);
    Tank::OnHealthChanged(GetRight(), true, 0.5f);
    table->HandleRoundDamageInfo();
    Play(0.1);
    EXPECT_GT(flash.color.alpha, 0);
    Play(0.5);
    EXPECT_EQ(flash.color.alpha, 0);
    EXPECT_EQ(table->GetTransform().GetScale().x, 1);
    Play(2);
    EXPECT_EQ(table->GetTransform().GetScale().x, 0);
}

TEST_F(GameScreenTest, LostHealthStaysWhiteForASecondAfterTheLastHit) {
    const Sprite& white = *hud->GetOwner().Find<HealthBars>()->rightTankProgressBarWhite;
    Tank::OnHealthChanged(GetRight(), true, 0.8f);
    Play(0.85);
    Tank::OnHealthChanged(GetRight(), true, 0.5f);
    Play(0.85);
    // This is 1.7 after the first hit but only 0.85 after the second, so the second hit must have
    // started the wait anew. At 1.25 the white part has begun to shrink.
    EXPECT_EQ(white.GetShare(), 1);
    Play(0.4);
    EXPECT_LT(white.GetShare(), 1);
}

TEST_F(GameScreenTest, TheScreenShowsItsOwnNamesAndClock) {
    const auto& screen = *hud->GetOwner().FindInChildren<GameScreen>();
    EXPECT_EQ(screen.leftPlayerNick->GetText(),
              hud->GetOwner().Find<BattleStatus>()->leftPlayerNick->GetText());
    EXPECT_FALSE(screen.rightPlayerNick->GetText().empty());
    EXPECT_FALSE(screen.timerText->GetText().empty());
    for (const SceneObject* part : {&screen.leftPlayerNick->GetOwner(), &screen.timerText->GetOwner()})
        EXPECT_TRUE(part->IsActiveInHierarchy());
    std::size_t names = 0;
    // The newer window has texts for the same names, so a count of 1 means that only one of the
    // two sets is visible.
    for (const Text* text : hud->GetOwner().FindAllInChildren<Text>())
        names +=
            text->GetOwner().IsActiveInHierarchy() && text->GetText() == screen.rightPlayerNick->GetText();
    EXPECT_EQ(names, 1u) << "The newer names are hidden.";
}

TEST_F(GameScreenTest, TheSecondClockShowsTheGivenTime) {
    auto& screen = *hud->GetOwner().FindInChildren<GameScreen>();
    EXPECT_FALSE(screen.timerLayouters[0]->IsActiveSelf());
    screen.SetTimerActive(true);
    screen.SetTimerFillAmount(0.25f, 7);
    EXPECT_TRUE(screen.timerLayouters[0]->IsActiveInHierarchy());
    EXPECT_EQ(screen.timerProgressBars[0]->GetShare(), 0.25f);
    EXPECT_EQ(screen.timerCounters[0]->GetText(), "7");
}

TEST_F(GameScreenTest, TheAimControlIsHiddenDuringAShot) {
    const auto& screen = *hud->GetOwner().FindInChildren<GameScreen>();
    Play(1);
    EXPECT_TRUE(screen.fadeControl->IsShown());
    Fire(45, 0.5f);
    Play(1);
    EXPECT_TRUE(screen.fadeControl->IsHidden());
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting, 30));
    Play(1);
    EXPECT_TRUE(screen.fadeControl->IsShown());
}

TEST_F(GameScreenTest, APointerStaysOverItsTank) {
    const SceneObject& original = game.templates.Get("TankOverlaysOld.TankPointer");
    auto& pointer = *Instantiate(original, hud->GetParentForTankUI()).Find<TankPointerOld>();
    for (const auto& tank : GetMatch().tanks) {
        tank->GetOverlays().HideAll();  // Today's pointer has the same place.
        pointer.Tank = *tank;
        Advance(2);
        const Vec2 there = WorldSpaceUiBase::CalculatePositionFromGameToGUI(
            pointer.GetOwner(), tank->GetTransform().GetWorldPosition().GetFlat());
        EXPECT_NEAR(pointer.GetTransform().GetPosition().x, there.x, 60) << "it is not cut off at the edge";
    }
}

TEST_F(GameScreenTest, AHintHidesTheOtherControls) {
    app::ShowTemplate(game, "TutorialPopupOld");
    auto& hint = *game.GetRoot().FindInChildren<TutorialPopupOld>();
    Advance(60);
    EXPECT_FALSE(hud->moveJoystickRoot->IsActiveSelf());
    EXPECT_FALSE(hud->aimJoystickRoot->IsActiveSelf());
    hint.EnableShootTutorial();
    EXPECT_FALSE(hint.moveAnimation->IsActive());
    hint.EnableMoveTutorial();
    Advance(10);
    EXPECT_TRUE(hint.moveAnimation->IsActive());
    EXPECT_FALSE(hint.shootAnimation->IsActive());
    // At this step the aim stick is back, while the drive stick stays hidden until the hint is
    // closed.
    EXPECT_FALSE(hud->moveJoystickRoot->IsActiveSelf());
    EXPECT_TRUE(hud->aimJoystickRoot->IsActiveSelf());
    hint.Hide();
    Advance(60);
    EXPECT_TRUE(hud->moveJoystickRoot->IsActiveSelf());
    Tap(GetMiddle(hud->fireButton->GetOwner()));
    EXPECT_TRUE(PlayUntil(LevelState::FirstTeamShoot, 5)) << "The player can fire again.";
    EXPECT_EQ(errors, Lines{});
}

TEST_F(GameScreenTest, AnEmojiTakesTheFirstFreePlace) {
    auto& screen = *hud->GetOwner().FindInChildren<GameScreen>();
    SceneObject& first = screen.GetPositionForEmoji(true);
    SceneObject& second = screen.GetPositionForEmoji(false);
    EXPECT_NE(&first, &second);
    // Places are tried in order: the first is taken, so the second is used. When none is free, the
    // first place is given out again rather than nothing.
    screen.emojiPositionInfoLeft = {{first, false}, {second, true}};
    EXPECT_EQ(&screen.GetPositionForEmoji(true), &second);
    screen.emojiPositionInfoLeft[1].isFree = false;
    EXPECT_EQ(&screen.GetPositionForEmoji(true), &first);
}

TEST_F(GameScreenTest, AMatchGoesOnWhenTheScreenCloses) {
    hud->GetOwner().FindInChildren<GameScreen>()->Close();
    Play(1);
    EXPECT_FALSE(BattleWindow::Find());
    Fire(45, 0.5f);
    EXPECT_TRUE(PlayUntil(LevelState::SecondTeamTargeting, 30));
}

// Has no SetUp of its own, so each test chooses its level and the moment at which an older window
// opens.
class WholeGameScreenTest : public MatchTest {};

TEST_F(WholeGameScreenTest, AHintThatEndsInTheOpponentsTurnShowsNoControls) {
    GUIScreenManager::Instance();
    Start(LevelType::VsAILevel);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    Play(1);
    const GameWindow& hud = UiManager::Instance().Get<GameWindow>();
    app::ShowTemplate(game, "TutorialPopupOld");
    auto& hint = *game.GetRoot().FindInChildren<TutorialPopupOld>();
    Play(1);
    // Nobody fires, so the turn passes to the opponent when the time runs out, with the hint still
    // open.
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
    Play(0.2);
    hint.Hide();
    Play(0.3);
    // If the opponent had already fired, hidden controls would say nothing about the targeting
    // turn.
    ASSERT_EQ(GetMatch().GetCurrentLevelState(), LevelState::SecondTeamTargeting);
    EXPECT_FALSE(hud.fireButton->IsActive());
    EXPECT_FALSE(hud.aimJoystickRoot->IsActiveSelf());
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    Play(1);
    EXPECT_TRUE(hud.fireButton->IsActive());
    EXPECT_TRUE(hud.aimJoystickRoot->IsActiveSelf());
}

TEST_F(WholeGameScreenTest, LeavingTheMatchClosesThePauseWindow) {
    GUIScreenManager::Instance();
    Start(LevelType::VsAILevel);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    app::ShowTemplate(game, "PausePopupOld");
    const auto& pause = *game.GetRoot().FindInChildren<PausePopupOld>();
    Play(1);
    pause.menuButton->onClick();
    Play(1);
    // In spite of its name, skipButton goes through with leaving: the game is in the menu
    // afterwards.
    UiManager::Instance().Get<ConfirmationPopup>().skipButton->onClick();
    Play(2);
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu);
    EXPECT_FALSE(pause.IsActive());
}

TEST_F(WholeGameScreenTest, TheScreenPlaysOneMatchAndTheNextUsesTheNewerWindow) {
    // There is no call of Start here: showing the screen is enough to begin a match.
    app::ShowTemplate(game, "GameScreen");
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    EXPECT_TRUE(dynamic_cast<GameScreen*>(BattleWindow::Find()));
    Fire(45, 0.5f);
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    DamageInfo hit;
    hit.hitDamage = 10000;
    GetMatch().ApplyHit(GetRight(), hit, {});
    ASSERT_TRUE(
        PlayUntil([] { return GameManager::Instance().GetCurrentGameState() == GameState::Result; }, 15));
    Play(2);
    // No battle window remains after the match, so the next one has to bring its own, which must
    // be a GameWindow.
    EXPECT_FALSE(BattleWindow::Find());
    Start(LevelType::StoryLevel);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    EXPECT_TRUE(dynamic_cast<GameWindow*>(BattleWindow::Find()));
}

}
}
