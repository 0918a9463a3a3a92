/*
 * Plays matches through the touches of the battle window and checks aiming, zoom, driving, firing,
 * the pause, the weapon bar, the health bars and the damage table. The fixtures build on each
 * other: the first stops in the player's turn before the window is drawn, the next draws it, and
 * others change the level type or play a whole match. Finger events are given in pixels, mostly of
 * a 960 by 540 screen, and the results are read from tanks, camera and widgets. An aim is kept
 * from one drag to the next, so the order of touches matters.
 */
#include "app/ShowTemplate.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/windows/views/UIManager.h"
#include "ui/battle/GameWindow.h"

#include "battle/BonusBox.h"
#include "battle/camera/CameraController.h"
#include "battle/overlays/TargetInfo.h"
#include "battle/PositiveFeedback.h"
#include "battle/PositiveFeedbackType.h"
#include "battle/tanks/TankEngine.h"
#include "battle/tanks/TankOverlays.h"
#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "devtools/TankSight.h"
#include "engine/core/Random.h"
#include "engine/ui/Button.h"
#include "engine/ui/Rectangle.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIScreenManager.h"
#include "progress/ContentManager.h"
#include "tests/battle/MatchTest.h"
#include "ui/battle/BattleStatus.h"
#include "ui/battle/BattleTouches.h"
#include "ui/battle/HealthBars.h"
#include "ui/battle/popups/PausePopup.h"
#include "ui/battle/TankNavigationArrow.h"
#include "ui/battle/WeaponBar.h"
#include "ui/battle/WeaponSlot.h"
#include "ui/menu/messages/ConfirmationPopup.h"
#include "ui/menu/messages/WaitingPopup.h"
#include "ui/tutorial/firstmatch/TutorPopup.h"

#include <map>
#include <sstream>

namespace GameFlow {
namespace {

/// Begins a match whose window was never drawn.
class NewGameWindowTest : public MatchTest {
protected:
    void SetUp() override {
        GUIScreenManager::Instance();
        // The level type is asked for here and not in the constructor, where the virtual call
        // wouldn't reach a derived fixture.
        Start(GetLevelType());
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        Play(2);
    }

    virtual LevelType GetLevelType() const { return LevelType::StoryLevel; }

    // The path has to exist, because the result is dereferenced without a check.
    SceneObject& Find(const std::string& path) const { return *hud.GetOwner().FindChild("Safe/" + path); }

    SceneObject& FindPlates() const { return *hud.GetOwner().FindChild("Safe/Round/Rows"); }

    using MatchTest::GetMiddle;
    // Without the using line above, this overload would hide those of MatchTest.
    static Vec2 GetMiddle(const Component& component) { return MatchTest::GetMiddle(component.GetOwner()); }

    // Bound while the fixture is constructed, before SetUp starts the match. It has to be declared
    // before fire, whose initializer reads it.
    GameWindow& hud = UiManager::Instance().Get<GameWindow>();
    static Rect GetArea(const SceneObject& object) {
        // The rectangle is turned into world coordinates, so that parts with different parents can
        // be compared.
        return object.transform.GetWorldMatrix() * object.Find<Rectangle>()->GetArea();
    }

    const SceneObject* fire = &hud.fireButton->GetOwner();
};

/// Plays a match only by touching the battle window.
class GameWindowTest : public NewGameWindowTest {
protected:
    void SetUp() override {
        NewGameWindowTest::SetUp();
        Advance(2);
    }
};

TEST_F(NewGameWindowTest, NoArrowToATankLiesInTheMiddleOfTheScreen) {
    const auto arrows = hud.GetOwner().FindAllInChildren<TankNavigationArrow>();
    ASSERT_EQ(arrows.size(), 2);
    for (const TankNavigationArrow* arrow : arrows)
        EXPECT_FALSE(arrow->root->IsActiveInHierarchy());
}

TEST_F(GameWindowTest, TheFirstDragStartsFromHalfPower) {
    EXPECT_EQ(GetLeft().GetWeaponDragRatio(), 0.5f);
    const float angle = GetLeft().GetTargetBarrelAngle();
    // This drag is 1.4 pixels long, about 0.002 of full power: it counts as a drag but hardly
    // moves the aim, and so shows where a drag starts. Other tests use it in the same way.
    Drag({480, 200}, {1, -1});
    EXPECT_NEAR(GetLeft().GetWeaponDragRatio(), 0.5f, 0.01f);
    EXPECT_NEAR(GetLeft().GetTargetBarrelAngle(), angle, 1);
}

TEST_F(GameWindowTest, TheLongestDragGivesFullPower) {
    for (float up = 0; up < 200; up += 10) {
        // Full power takes 607.5 pixels, so 900 go beyond it, and the power must be held at
        // exactly 1 whatever the slope of the drag.
        Drag({20, 200}, {900, -up});
        EXPECT_EQ(GetLeft().GetWeaponDragRatio(), 1);
        EXPECT_EQ(GetLeft().GetOverlays().GetTargetInfo()->powerLabel->GetText(), "100") << up;
    }
}

TEST_F(GameWindowTest, TheAimFollowsADragUntilItsEndEvenIfItComesInOneFrame) {
    const auto send = [](SDL_EventType type, Vec2 pixel) {
        // The events go into SDL's queue and aren't handled yet, so the test decides how many of
        // them one call of HandleEvents gets.
        SDL_Event event = engine::MakeFingerEvent(type, pixel, {960, 540}, 7);
        SDL_PushEvent(&event);
    };
    const auto drag = [&](Vec2 way, bool isSlow) {
        constexpr Vec2 Start = {480, 200};
        send(SDL_FINGERDOWN, Start);
        send(SDL_FINGERMOTION, Start + way * 0.5f);
        // Only a slow drag handles its first half here. A fast one skips the call through the
        // short circuit and leaves all four events for the one call below.
        if (isSlow && game.HandleEvents())
            Play(0.1);
        send(SDL_FINGERMOTION, Start + way);
        send(SDL_FINGERUP, Start + way);
        game.HandleEvents();
        Play(0.1);
        return GetLeft().GetWeaponDragRatio();
    };
    const float half = GetLeft().GetWeaponDragRatio();
    const float more = drag({80, -80}, true);
    // {80, -80} is 113.1 pixels long and 607.5 pixels make full power, so the power grows by
    // 0.186. The lengths add up like this only because the drag runs along the present aim.
    EXPECT_NEAR(more - half, 113.1f / 607.5f, 0.01f) << "the last part of the drag comes with its end";
    EXPECT_NEAR(drag({-80, 80}, false), half, 0.01f) << "the whole drag comes in one frame";
    EXPECT_NEAR(drag({1, -1}, true), half, 0.01f) << "the next drag continues from there";
}

TEST_F(GameWindowTest, UnfoldingTheDeviceDoesNotChangeTheAim) {
    Send(SDL_FINGERDOWN, {480, 200});
    Send(SDL_FINGERMOTION, {560, 120});
    Play(0.1);
    const float power = GetLeft().GetWeaponDragRatio();
    ASSERT_GT(power, 0.6f);
    SDL_Event event = {.type = SDL_WINDOWEVENT};
    event.window.event = SDL_WINDOWEVENT_SIZE_CHANGED;
    SDL_PushEvent(&event);
    game.HandleEvents();
    // The same pixels are now a smaller part of the screen's height, 720 instead of 540, so a held
    // drag that was measured anew would lose power.
    game.screen.size = {960, 720};
    Play(0.1);
    EXPECT_EQ(GetLeft().GetWeaponDragRatio(), power);
    Send(SDL_FINGERUP, {560, 120});
    Drag({480, 200}, {1, -1});
    EXPECT_NEAR(GetLeft().GetWeaponDragRatio(), power, 0.01f);
}

TEST_F(GameWindowTest, AnAimThatIsHeldWhenTheTimeEndsIsKeptForTheNextTurn) {
    Send(SDL_FINGERDOWN, {480, 200});
    Send(SDL_FINGERMOTION, {560, 120});
    Play(0.1);
    const float power = GetLeft().GetWeaponDragRatio();
    ASSERT_GT(power, 0.6f);
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
    // The finger lifts only in the opponent's turn, so keeping the aim can't depend on a release
    // during the player's own turn.
    Send(SDL_FINGERUP, {560, 120});
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    Play(1);
    Drag({480, 200}, {1, -1});
    EXPECT_NEAR(GetLeft().GetWeaponDragRatio(), power, 0.01f);
}

TEST_F(GameWindowTest, TwoFingersZoomWithoutChangingTheAim) {
    const Tank& tank = GetLeft();
    const CameraController& camera = CameraController::Instance();
    const Vec2 finger = GetMiddle(Find("Timer")) + Vec2{-200, 200};
    const float angle = tank.GetTargetBarrelAngle();
    const float scale = camera.GetScale();
    Send(SDL_FINGERDOWN, finger);
    Send(SDL_FINGERDOWN, finger + Vec2{100, 0}, 8);
    Advance(3);
    // The fingers go from 100 to 160 pixels apart. Spreading them zooms in, which makes the
    // camera's scale smaller.
    Send(SDL_FINGERMOTION, finger + Vec2{-60, 0});
    Advance(3);
    EXPECT_LT(camera.GetScale(), scale - 0.2f);
    Send(SDL_FINGERUP, finger + Vec2{100, 0}, 8);
    Send(SDL_FINGERMOTION, finger + Vec2{0, 100});
    Advance(3);
    EXPECT_EQ(tank.GetTargetBarrelAngle(), angle) << "the remaining finger must not aim";
}

TEST_F(GameWindowTest, TheTankStaysInThePictureWhenThePlayerZoomsInAndDrives) {
    const Tank& tank = GetLeft();
    const Vec2 finger = GetMiddle(Find("Timer")) + Vec2{0, 200};
    Send(SDL_FINGERDOWN, finger);
    Send(SDL_FINGERDOWN, finger + Vec2{20, 0}, 8);
    Advance(3);
    // The distance grows from 20 to 420 pixels. The check of the scale below makes sure that this
    // really zoomed in, since from far away the tank would be in sight anyway.
    Send(SDL_FINGERMOTION, finger + Vec2{-400, 0});
    Advance(3);
    Send(SDL_FINGERUP, finger + Vec2{20, 0}, 8);
    Send(SDL_FINGERUP, finger);
    Play(1);
    Advance(2);
    EXPECT_LT(CameraController::Instance().GetScale(), 11);
    EXPECT_EQ(TankSight::FindObstacles(tank), std::vector<std::string>());
    GetLeft().SetMovingState(MovingState::MoveRight);
    Play(2);
    Advance(2);
    EXPECT_EQ(TankSight::FindObstacles(tank), std::vector<std::string>());
}

// The finger comes down before the turn, or just after its beginning, when the controls are still hidden.
TEST_F(GameWindowTest, AFingerThatMovesTheCameraDoesNotKeepItFromTheNextTurn) {
    const Vec2 finger = GetMiddle(Find("Timer")) + Vec2{0, 50};
    for (const bool isLate : {false, true}) {
        GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
        Advance(2);
        // In the late case the turn begins with no frame before the touch, so the window hasn't
        // shown its controls yet.
        if (isLate)
            GetMatch().SetCurrentLevelState(LevelState::FirstTeamTargeting);
        Send(SDL_FINGERDOWN, finger);
        Send(SDL_FINGERMOTION, finger + Vec2{0, 400});
        Advance(3);
        EXPECT_EQ(CameraController::Instance().IsSwipe(), !isLate);
        // In the late case this sets the state that is already there. In the other case, the turn
        // begins under the moving finger.
        GetMatch().SetCurrentLevelState(LevelState::FirstTeamTargeting);
        Send(SDL_FINGERMOTION, finger + Vec2{0, 410});
        Advance(3);
        Send(SDL_FINGERUP, finger);
        Play(2);
        Advance(2);
        EXPECT_EQ(TankSight::FindObstacles(GetLeft()), std::vector<std::string>()) << isLate;
    }
}

// The player begins to zoom while the opponent aims, and goes on when the own turn begins.
TEST_F(GameWindowTest, ANewTurnDoesNotInterruptTwoFingersThatZoom) {
    const CameraController& camera = CameraController::Instance();
    const Vec2 finger = GetMiddle(Find("Timer")) + Vec2{0, 200};
    GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
    Advance(2);
    Send(SDL_FINGERDOWN, finger);
    Send(SDL_FINGERDOWN, finger + Vec2{20, 0}, 8);
    Advance(3);
    GetMatch().SetCurrentLevelState(LevelState::FirstTeamTargeting);
    Advance(3);
    const float scale = camera.GetScale();
    // The fingers go from 20 to 220 pixels apart. They came down before the turn changed, and only
    // now move, so the zoom must have survived the change.
    Send(SDL_FINGERMOTION, finger + Vec2{-200, 0});
    Advance(3);
    EXPECT_LT(camera.GetScale(), scale - 1);
    Play(2);
    Advance(2);
    EXPECT_EQ(TankSight::FindObstacles(GetLeft()), std::vector<std::string>());
}

TEST_F(GameWindowTest, TheArrowToATankCoversNoControl) {
    CameraController& camera = CameraController::Instance();
    Find("Emoji").SetActive(true);  // Otherwise only online matches have it.
    camera.UpdateCameraZoom(-800);
    // As after a player's swipe, the camera now stays where the test puts it instead of returning
    // to the tank.
    camera.SetIsSwipe(true);
    const TankNavigationArrow& arrow = *hud.GetTankNavigationArrows().front();
    for (const Vec2 screen : {Vec2{720, 540}, {960, 540}, {1260, 540}})
        for (const float x : {-2000.0f, 2000.0f})
            for (const float way : {-800.0f, -500.0f, -300.0f, 0.0f, 300.0f, 500.0f, 800.0f}) {
                game.screen.size = screen;
                GetLeft().GetTransform().SetWorldPosition({x, 2000, 210});
                // With x = 2000 and way = 300, the camera looks at {-2000, 1700}: the tank is 4000
                // to its right and 300 higher. The different heights move the arrow along the
                // edge, past the controls.
                camera.ChangePositionIgnoreGeneralBorders({-x, 2000 - way});
                Advance(2);
                ASSERT_TRUE(arrow.IsActive());
                for (const char* name : {"Emoji", "Pause", "Controls/Drive", "Controls/Weapons/Fire"})
                    EXPECT_TRUE(GetArea(arrow.GetOwner()).GetCommon(GetArea(Find(name))).IsEmpty())
                        << name << " on a screen of " << screen.x << ", from " << x << ", " << way;
            }
}

TEST_F(GameWindowTest, ASwipeStopsTheCameraUntilTheShotIsOver) {
    const CameraController& camera = CameraController::Instance();
    const Vec2 sky = GetMiddle(Find("Timer")) + Vec2{-200, 200};
    Fire(45, 1);
    Play(0.5);
    Advance(2);
    EXPECT_FALSE(camera.IsSwipe());
    // {4, 3} is a drag of just 5 pixels, which is already enough to count as a swipe.
    Drag(sky, {4, 3});
    EXPECT_TRUE(camera.IsSwipe());
    ASSERT_TRUE(PlayUntil(LevelState::EffectDelay));
    EXPECT_FALSE(camera.IsSwipe());
}

TEST_F(GameWindowTest, TheArrowLeadsTheCameraBackToThePlayersTank) {
    CameraController& camera = CameraController::Instance();
    Play(2);
    camera.UpdateCameraZoom(-800);
    camera.UpdateCameraSwipe({-5, 0.3f});
    Play(1);
    Advance(2);
    ASSERT_FALSE(camera.IsVisibleObject(GetLeft().GetCenterPoint()));
    EXPECT_TRUE(hud.fireButton->GetOwner().IsActiveInHierarchy()) << "the player can still fire";
    Tap(GetMiddle(hud.GetTankNavigationArrows().front()->GetOwner()));
    Play(0.5);
    EXPECT_TRUE(camera.IsVisibleObject(GetLeft().GetCenterPoint()));
    // Bringing the tank into sight isn't enough: the tap also has to end the swipe, or the camera
    // would stay behind when the tank drives off.
    GetLeft().SetMovingState(MovingState::MoveRight);
    Play(3);
    EXPECT_TRUE(camera.IsVisibleObject(GetLeft().GetCenterPoint())) << "the camera follows the tank again";
}

TEST_F(GameWindowTest, TheTankDrivesUntilTheStickIsReleased) {
    const Tank& tank = GetLeft();
    const float start = tank.GetTransform().GetWorldPosition().x;
    const auto& fuel = *hud.GetOwner().Find<BattleStatus>()->fuelProgressBarFiller;
    const Vec2 stick = GetMiddle(Find("Controls/Drive/Stick"));
    Send(SDL_FINGERDOWN, stick);
    Send(SDL_FINGERMOTION, stick + Vec2{50, 0});
    Play(1);
    const float end = tank.GetTransform().GetWorldPosition().x;
    EXPECT_GT(end, start + 50);
    EXPECT_LT(fuel.GetShare(), 1);
    EXPECT_TRUE(hud.fireButton->IsDisabled()) << "a driving tank can't fire";
    Send(SDL_FINGERUP, stick);
    // The tank may roll on a little after the release, so its resting place is read only after
    // this.
    Play(2);
    const float rest = tank.GetTransform().GetWorldPosition().x;
    Play(1);
    EXPECT_NEAR(tank.GetTransform().GetWorldPosition().x, rest, 1);
    EXPECT_FALSE(hud.fireButton->IsDisabled());

    Send(SDL_FINGERDOWN, stick);
    Send(SDL_FINGERMOTION, stick + Vec2{50, 0});
    // This is long enough to use up the fuel. After another 3 the announcement has ended, so
    // feedback that is still active then would be a second one.
    Play(5);
    EXPECT_EQ(fuel.GetShare(), 0);
    Play(3);
    EXPECT_FALSE(GetMatch().GetCurrentPositiveFeedback()->IsFeedbackActive())
        << "the end of the fuel is announced once, even if the finger stays on the stick";
    Send(SDL_FINGERUP, stick);
    GetLeft().ForceStop();
    EXPECT_FALSE(GetMatch().GetCurrentPositiveFeedback()->IsFeedbackActive()) << "nor when the turn ends";
}

TEST_F(GameWindowTest, FireWorksOnlyAfterTheAimingFingerIsReleased) {
    const Vec2 field = GetMiddle(Find("Timer")) + Vec2{-200, 200};
    // Finger 8 rests on the field as if it aimed, while another finger taps the button.
    Send(SDL_FINGERDOWN, field, 8);
    Tap(GetMiddle(*fire));
    EXPECT_FALSE(GetLeft().IsReadyForShot());
    Send(SDL_FINGERUP, field, 8);
    Tap(GetMiddle(*fire));
    EXPECT_TRUE(GetLeft().IsReadyForShot());
    EXPECT_FALSE(fire->IsActiveInHierarchy());
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting, 20));
    Play(1);
    EXPECT_EQ(hud.GetCurrentHudElementsState(), HudElementsState::EnemyTargeting);
    EXPECT_FALSE(fire->IsActiveInHierarchy()) << "the controls are visible only in the player's own turn";
}

TEST_F(GameWindowTest, TheTurnEndsWhenTheTimeIsOver) {
    const Vec2 stick = GetMiddle(Find("Controls/Drive/Stick"));
    // The timer counts up to timerDuration, so this leaves 0.3 of the turn.
    GetMatch().SetCurrentTimerTime(GetMatch().timerDuration - 0.3f);
    Send(SDL_FINGERDOWN, stick);
    Send(SDL_FINGERMOTION, stick + Vec2{50, 0});
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting, 5));
    EXPECT_FALSE(fire->IsActiveInHierarchy());
    // The finger never lifts in this test, so the end of the turn alone has to stop the tank.
    Play(0.5);
    EXPECT_EQ(GetLeft().GetMovingState(), MovingState::None);
}

TEST_F(GameWindowTest, ThePauseSilencesTheBattleButNotTheMusic) {
    SoundManager& sounds = SoundManager::Instance();
    const AudioSource& hum = sounds.PlayAudioWithKey("AreaStrike_fly")->GetSource();
    const AudioSource& music = sounds.PlayAudioWithKey("musicInGame_0")->GetSource();
    Advance(5);
    Tap(GetMiddle(*hud.menuButton));
    Advance(40);
    EXPECT_FALSE(hum.IsPlaying());
    EXPECT_TRUE(music.IsPlaying());
    UiManager::Instance().Get<PausePopup>().backButton->onClick();
    Advance(40);
    // The hum goes on after the pause, so it must have been suspended and not ended.
    EXPECT_TRUE(hum.IsPlaying());
}

TEST_F(GameWindowTest, OpponentsOfTheStoryHaveNoNamesOverTheirBars) {
    const BattleStatus& status = *hud.GetOwner().Find<BattleStatus>();
    EXPECT_EQ(status.leftPlayerNick->GetText() + status.rightPlayerNick->GetText(), "");
}

TEST_F(GameWindowTest, TheClockCountsWholeSeconds) {
    const Text& clock = *hud.GetOwner().Find<BattleStatus>()->timerText;
    // Halves go to the even number: 13.5 shows 14, but 12.5 shows 12. Values outside the turn are
    // held at its ends, so 40 shows 30 and -3 shows 0.
    for (const auto& [rest, shown] :
         std::map<float, const char*>{{40, "30"}, {13.5f, "14"}, {12.5f, "12"}, {0.2f, "0"}, {-3, "0"}}) {
        GetMatch().SetCurrentTimerTime(GetMatch().timerDuration - rest);
        EXPECT_EQ(clock.GetText(), shown) << rest;
    }
    SoundManager& sounds = SoundManager::Instance();
    // The map is walked upwards, so the clock shows 30 before this loop. Then 3.2 changes it to 3
    // and ticks, 2.9 still shows 3 and is silent, and 2.2 changes it to 2 and ticks again.
    for (const auto& [rest, ticks] : {std::pair(3.2f, true), {2.9f, false}, {2.2f, true}}) {
        // The tick of the step before is stopped first, or IsPlaying could report that one.
        sounds.StopAudioWithKey("CLOCK_TICK");
        GetMatch().SetCurrentTimerTime(GetMatch().timerDuration - rest);
        EXPECT_EQ(sounds.IsPlaying("CLOCK_TICK"), ticks) << rest;
    }
}

TEST_F(GameWindowTest, LostHealthStaysWhiteForAMoment) {
    const HealthBars& bars = *hud.GetOwner().Find<HealthBars>();
    const Sprite& back = *bars.rightTankProgressBarWhite;
    // Only the event is raised, so the bars get a new share without a hit on the tank.
    const auto set = [&](float ratio) { Tank::OnHealthChanged(GetRight(), true, ratio); };
    set(0.5f);
    EXPECT_EQ(bars.rightTankProgressBar->GetShare(), 0.5f);
    Play(0.9);
    // The white part waits before it follows: it is still full after 0.9 and has reached the new
    // share after 2.2.
    EXPECT_EQ(back.GetShare(), 1);
    Play(1.3);
    EXPECT_NEAR(back.GetShare(), 0.5f, 0.01f);
    set(0.8f);
    EXPECT_EQ(back.GetShare(), 0.8f) << "a repaired tank shows no lost health";
    set(0.01f);
    EXPECT_EQ(bars.rightTankProgressBar->GetShare(), 0.03f) << "a living tank always shows a little";
    set(0);
    EXPECT_EQ(bars.rightTankProgressBar->GetShare(), 0);
}

TEST_F(GameWindowTest, TheWeaponBarOffersAllWeaponsAndClosesAfterAChoice) {
    const Tank& tank = GetLeft();
    const WeaponBar& bar = hud.GetWeaponBar();
    Tap(GetMiddle(*bar.weaponSelectButton));
    Advance(30);
    ASSERT_TRUE(bar.IsNeedShowWeaponsBar());
    // The bar keeps cells that it doesn't need and hides them, so only the active ones are
    // counted.
    ASSERT_EQ(
        std::ranges::count_if(bar.WeaponSlots,
                              [](const Ref<WeaponSlot>& slot) { return slot->GetOwner().IsActiveSelf(); }),
        std::ssize(tank.availableWeapons));
    Tap(GetMiddle(*bar.WeaponSlots[1]));
    Advance(30);
    EXPECT_FALSE(bar.IsNeedShowWeaponsBar());
    ASSERT_TRUE(tank.LastSelectedWeaponInfo);
    EXPECT_EQ(tank.LastSelectedWeaponInfo->type, tank.availableWeapons[1].type);
}

// A newly chosen weapon can be fired at once, with the power and the angle that the player has set before.
TEST_F(GameWindowTest, AnotherWeaponKeepsThePower) {
    Tank& tank = GetLeft();
    WeaponBar& bar = hud.GetWeaponBar();
    const float power = tank.GetWeaponDragRatio();
    bar.SetNeedShowWeaponsBar(true);
    Advance(30);
    bar.ChangeWeaponOn(tank, WeaponType::Homing);
    EXPECT_EQ(tank.GetWeaponDragRatio(), power);
    Tap(GetMiddle(*bar.weaponSelectButton));
    Tap(GetMiddle(*fire));
    EXPECT_TRUE(tank.IsReadyForShot());
}

TEST_F(GameWindowTest, ACellShowsTheLevelAndTheNumberOfShots) {
    struct Case {
        int shots, level, litPips;
        const char* count;  // The text beside the weapon.
    };
    WeaponBar& bar = hud.GetWeaponBar();
    bar.SetNeedShowWeaponsBar(true);
    // A single shot shows no number. The lit pips are the level minus 1, held between 0 and 5:
    // levels 0 and 1 light none, 3 lights 2 and 9 lights 5.
    for (const Case& expected : {Case{1, 0, 0, ""}, {1, 1, 0, ""}, {3, 3, 2, "X 3"}, {2, 9, 5, "X 2"}}) {
        WeaponBarInfo weapon(WeaponType::BigShot, expected.level);
        weapon.availableShootsCount = expected.shots;
        bar.InitializeWeaponSlots({weapon});
        const WeaponSlot& slot = *bar.WeaponSlots.front();
        const bool isCounted = slot.shootsCountBackground->IsActiveSelf();
        EXPECT_EQ(isCounted ? slot.shootsCountLabel->GetText() : "", expected.count);
        // A pip counts as lit if it has the cell's colorEnable.
        EXPECT_EQ(std::ranges::count(slot.weaponLevelSprites, slot.colorEnable,
                                     [](const Ref<Sprite>& pip) { return pip->color; }),
                  expected.litPips)
            << "level " << expected.level;
    }
    EXPECT_FALSE(bar.WeaponSlots[1]->GetOwner().IsActiveSelf()) << "cells that aren't needed are hidden";
}

TEST_F(GameWindowTest, AWeaponFromACrateIsMarkedUntilTheWeaponBarOpens) {
    WeaponBar& bar = hud.GetWeaponBar();
    const auto find = [&](const Tank& tank) {
        // The same event goes out for either tank, so the bar has to tell by the DriverID whether
        // its own player found the weapon.
        BonusBox::OnBonusReceived(tank.DriverID, {WeaponBarInfo(WeaponType::Nuke, 1)}, BonusType::Weapon);
        return bar.weaponSelectNotification->IsActiveSelf();
    };
    EXPECT_FALSE(find(GetRight()));
    EXPECT_TRUE(find(GetLeft()));
    bar.SetNeedShowWeaponsBar(true);
    EXPECT_FALSE(bar.weaponSelectNotification->IsActiveSelf());
    bar.BeginTurn();
    EXPECT_FALSE(bar.weaponSelectNotification->IsActiveSelf()) << "not in the next turn either";
}

TEST_F(GameWindowTest, NewWeaponsComeAfterTheRemainingOnes) {
    Tank& tank = GetLeft();
    std::vector<WeaponType> set = ContentManager::Instance().WeaponTypesForTankType(tank.tankType);
    const WeaponType left = set.back();
    tank.availableWeapons = {WeaponBarInfo(left, 1)};
    tank.weaponTypes = {left};
    BonusBox::OnBonusReceived(tank.DriverID, ContentManager::Instance().GetRegularWeaponForTank(tank),
                              BonusType::WeaponRegular);
    // For a set of A, B and C with C left over, the expected order is C, A, B: the remaining
    // weapon keeps the first place and isn't added a second time.
    set.pop_back();
    set.insert(set.begin(), left);
    EXPECT_EQ(tank.weaponTypes, set);
}

TEST_F(GameWindowTest, TheNameOfTheWeaponDoesNotOverlapTheWordFire) {
    const Rect name = GetArea(Find("Controls/Weapons/Select/Name"));
    EXPECT_TRUE(name.GetCommon(GetArea(Find("Controls/Weapons/Fire/Word"))).IsEmpty());
}

TEST_F(GameWindowTest, AFingerThatSlidesOffFireDoesNotFire) {
    // The finger comes down on the button but lifts 200 pixels above it, so the press is dropped.
    // The tap that follows shows that the button still works.
    Drag(GetMiddle(*fire), {0, -200});
    EXPECT_TRUE(GetMatch().IsTargeting());
    Tap(GetMiddle(*fire));
    EXPECT_FALSE(GetMatch().IsTargeting());
}

TEST_F(GameWindowTest, TheFirstPressOnFireCounts) {
    // The event of a beginning turn is raised right before the tap, with no frame between them, so
    // a button that needed a frame to get ready would lose the press.
    Level::OnLevelStateChanged(LevelState::FirstTeamTargeting, LevelState::Prepare);
    Tap(GetMiddle(*fire));
    EXPECT_TRUE(GetMatch().IsShooting());
}

TEST_F(GameWindowTest, ATapWithoutEffectDoesNotBlockTheNextPress) {
    UiManager::Instance().Get<WaitingPopup>().Show();
    Advance(60);
    // The popup is open, so this tap at the left edge achieves nothing. It must not leave the mark
    // of a pressed button behind, which would swallow the next press.
    Tap({8, 270});
    EXPECT_FALSE(UiManager::Instance().IsTouchButton()) << "the next press counts";
}

TEST_F(GameWindowTest, ADoubleTapOnPauseOpensThePauseWindow) {
    const Vec2 button = GetMiddle(*Find("Pause").Find<SimpleButton>());
    Tap(button);
    Advance(8);  // Waits until the pause window opens.
    // Both taps hit the same pixel, which now lies beside the open window, where a tap closes it.
    // So soon after the opening, the tap must be ignored.
    Tap(button);
    Advance(40);
    const UiManager& windows = UiManager::Instance();
    EXPECT_TRUE(windows.IsWidgetCreated<PausePopup>());
    Tap(button);
    Advance(40);
    EXPECT_FALSE(windows.IsWidgetCreated<PausePopup>()) << "a later tap beside it closes it";
}

TEST_F(GameWindowTest, ADoubleTapOnLeaveDoesNotLeaveTheMatch) {
    UiManager& windows = UiManager::Instance();
    windows.Get<PausePopup>().Show("");
    Advance(40);
    const Vec2 leave = GetMiddle(windows.Get<PausePopup>().menuButton->GetOwner());
    Tap(leave);
    Advance(40);
    ASSERT_TRUE(windows.IsWidgetCreated<ConfirmationPopup>());
    // The same pixel now belongs to the confirmation. The second tap may close that window, but
    // the button that confirms must not lie at this place.
    Tap(leave);
    Advance(90);
    EXPECT_FALSE(windows.IsWidgetCreated<ConfirmationPopup>());
    EXPECT_TRUE(windows.IsWidgetCreated<PausePopup>()) << "the match still waits";
}

TEST_F(GameWindowTest, NobodyIsAskedWhetherToLeaveAMatchThatIsOver) {
    UiManager& windows = UiManager::Instance();
    windows.Get<PausePopup>().Show("");
    windows.Get<ConfirmationPopup>().Show("");
    Advance(40);
    // Hiding the battle window has to take both windows with it, since no match is left to pause
    // or to leave.
    hud.Hide("");
    Advance(40);
    EXPECT_FALSE(windows.IsWidgetCreated<PausePopup>());
    EXPECT_FALSE(windows.IsWidgetCreated<ConfirmationPopup>());
}

TEST_F(GameWindowTest, TheBackKeyOpensNoPauseBehindAnotherWindow) {
    const auto isPausedByKey = [this] {
        // Gives a window that was just opened or closed time to finish before the key is pressed.
        Advance(40);
        PressKey(SDLK_ESCAPE);
        return UiManager::Instance().IsWidgetCreated<PausePopup>() != nullptr;
    };
    app::ShowTemplate(game, "TutorPopup");
    EXPECT_FALSE(isPausedByKey()) << "under a card of the tutorial";
    // UIManager and UiManager differ only in case but are two classes. The card of the tutorial is
    // closed through the first, while the pause belongs to the second.
    UIManager::Instance().HideView<TutorPopup>("close");
    app::ShowTemplate(game, "NoNetworkPopup");
    // Closing the popup uses up this press, so the next call finds nothing in the way and opens
    // the pause.
    EXPECT_FALSE(isPausedByKey()) << "the key closes the older popup";
    EXPECT_TRUE(isPausedByKey());
}

TEST_F(GameWindowTest, AChosenWeaponIsNoLongerMarkedAsNew) {
    Tank& tank = GetLeft();
    const WeaponType chosen = tank.availableWeapons[1].type;
    // Two weapons are marked, to show that only the chosen one loses its mark.
    tank.newWeaponTypes = {chosen, WeaponType::Nuke};
    hud.GetWeaponBar().SetNeedShowWeaponsBar(true);
    Advance(30);
    Tap(GetMiddle(*hud.GetWeaponBar().WeaponSlots[1]));
    EXPECT_EQ(tank.newWeaponTypes, std::vector{WeaponType::Nuke});
    EXPECT_EQ(tank.playedWeapons, std::vector{chosen});
}

// The damage table also counts the hit that wins the match.
TEST_F(GameWindowTest, TheDamageTableCountsTheWholeShot) {
    Fire(135, 0.1f);
    DamageInfo hit;
    hit.ownerTank = GetLeft();
    for (const auto& [tank, damage] : {std::pair(&GetRight(), 15), {&GetLeft(), 4}, {&GetRight(), 1000}}) {
        // Divided by the multiplier that is applied again when the hit is counted, so that the
        // table gets the number from the list.
        hit.hitDamage = float(damage) / GetLeft().damageMultiplier;
        GetMatch().ApplyHit(*tank, hit);
    }
    Play(0.1);
    const SceneObject& row = *FindPlates().GetChildren().front();
    ASSERT_TRUE(row.IsActiveInHierarchy());
    // 15 + 4 + 1000 = 1019: a hit on the player's own tank counts too, and the last hit counts in
    // full.
    EXPECT_EQ(row.FindChild("Damage")->Find<Text>()->GetText(), "1019");
}

TEST_F(GameWindowTest, DamageBetweenTwoShotsIsInTheNextDamageTable) {
    const auto hurt = [&](int damage) {
        DamageInfo hit;
        hit.ownerTank = GetLeft();
        hit.hitDamage = float(damage) / GetLeft().damageMultiplier;
        GetMatch().ApplyHit(GetRight(), hit);
    };
    const auto read = [&] {
        return FindPlates().GetChildren().front()->FindChild("Damage")->Find<Text>()->GetText();
    };
    Fire(135, 1);
    hurt(7);
    ASSERT_TRUE(PlayUntil(LevelState::EffectDelay));
    // The table of this shot is already filled, so these 3 have to wait for the table of the next
    // shot, even though the opponent fires it.
    hurt(3);
    EXPECT_EQ(read(), "7");
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamShoot));
    ASSERT_TRUE(PlayUntil(LevelState::EffectDelay));
    EXPECT_EQ(read(), "3");
}

TEST_F(GameWindowTest, TheDamageTableOfTheOpponentStaysUntilThePlayerFires) {
    Fire(80, 0.3f);
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamShoot));
    DamageInfo hit;
    hit.ownerTank = GetRight();
    hit.hitDamage = 5;
    GetMatch().ApplyHit(GetLeft(), hit);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    Play(5);
    EXPECT_TRUE(FindPlates().IsActiveInHierarchy());
    Fire(80, 0.3f);
    EXPECT_FALSE(FindPlates().IsActiveInHierarchy());
}

// The banner praises a direct hit by a shell or by one of its pieces, but not by a piece of a piece.
TEST_F(GameWindowTest, ADirectHitGetsThePraiseOfItsWeapon) {
    using enum PositiveFeedbackType;
    const PositiveFeedback& praise = *GetMatch().GetCurrentPositiveFeedback();
    // Each tuple holds the praise named by the hit, the piece that hits, whether the shot is
    // perfect, and what the banner tells. HitDamage gives way to PerfectShot, while CriticalHit
    // keeps its own praise.
    for (const auto& [named, piece, isPerfect, told] :
         {std::tuple(CriticalHit, 2, false, None), std::tuple(CriticalHit, 0, false, CriticalHit),
          std::tuple(HitDamage, 0, true, PerfectShot), std::tuple(CriticalHit, 1, true, CriticalHit)}) {
        GetMatch().SetCurrentLevelState(LevelState::FirstTeamTargeting);
        const Ref<WeaponGeneral> shell = GetLeft().weapons.front();
        // 0 is the shell itself, 1 a piece of it and 2 a piece of a piece, which gets no praise.
        shell->DivideNumber = piece;
        Fire(135, 0.1f);
        DamageInfo hit;
        hit.ownerTank = GetLeft();
        hit.hitDamage = hit.explosionDamage = 1;
        hit.radius = 500;
        hit.position = GetRight().GetTransform().GetWorldPosition();
        hit.positiveFeedbackType = named;
        GetMatch().ApplyHit(GetRight(), hit, {.weapon = shell});
        EXPECT_EQ(GetMatch().GetReports().turnEventData.PerfectShoot, isPerfect) << NameOf(named) << piece;
        GetMatch().Explode(hit, {.weapon = shell});
        EXPECT_EQ(praise.GetPositiveFeedbackType(), told) << NameOf(named) << piece;
    }
}

// A player who survives a hit with little health is praised, but only once in a match.
TEST_F(GameWindowTest, AToughNutIsPraisedOnce) {
    using enum PositiveFeedbackType;
    EndMatch();
    Start(LevelType::VsAILevel);
    GetLeft().chanceATLPlayerTank = 0;
    for (const PositiveFeedbackType told : {ToughNut, Hit}) {
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        Fire(135, 1);
        ASSERT_TRUE(PlayUntil(LevelState::SecondTeamShoot));
        // Takes the opponent's shots out of play, so that they don't disturb the hit below. The
        // loop runs over a copy, because the list may change while shots are removed.
        for (const Ref<WeaponGeneral>& shot : std::vector(GetMatch().GetWeapons()))
            shot->SetNeedDestroy();
        // Set anew in each round, so that the second round meets the same condition as the first
        // and differs only in coming later in the match.
        GetLeft().SetHealthPoints(GetLeft().GetMaxHealthPoints() / 10);
        DamageInfo hit;
        hit.hitDamage = 1;
        GetMatch().ApplyHit(GetLeft(), hit);
        PositiveFeedback& praise = *GetMatch().GetCurrentPositiveFeedback();
        // Puts a known praise on the banner, so that finding Hit in the second round means that
        // ToughNut didn't replace it.
        praise.StartAnimationFeedback(Hit);
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        EXPECT_EQ(praise.GetPositiveFeedbackType(), told);
    }
}

/// The battle window in a match of two players on one device.
class HotSeatWindowTest : public GameWindowTest {
protected:
    LevelType GetLevelType() const override { return LevelType::OneVsOneLevel; }
};

TEST_F(HotSeatWindowTest, EachPlayerKeepsASeparateAim) {
    Flatten(0, -1500, 1500);
    Advance(2);
    Drag({480, 200}, {-200, 0});
    const float angle = GetLeft().GetTargetBarrelAngle();
    Tap(GetMiddle(*fire));
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
    Play(1);
    Advance(2);
    // The tiny drag reveals the right tank's own aim, 135 degrees at half power, which the left
    // player's drag of 200 pixels must not have changed.
    Drag({480, 200}, {-1, -1});
    EXPECT_NEAR(GetRight().GetTargetBarrelAngle(), 135, 1);
    EXPECT_NEAR(GetRight().GetWeaponDragRatio(), 0.5f, 0.01f);
    // At timerDuration the time is over, so the right player's turn ends without a shot.
    GetMatch().SetCurrentTimerTime(GetMatch().timerDuration);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    EXPECT_GT(angle, 60);
    // The aim is kept relative to the tank. Its tilt is subtracted, because the ground under it
    // may no longer be level.
    EXPECT_NEAR(GetLeft().GetTargetBarrelAngle() - GetLeft().GetRealTankZAngle(), angle, 1);
}

TEST_F(HotSeatWindowTest, TheWeaponBarOpensAtTheFirstWeaponForEachPlayer) {
    WeaponBar& bar = hud.GetWeaponBar();
    const auto open = [&] {
        // Twelve weapons give the bar enough cells to scroll, which the ASSERT below makes sure
        // of.
        GetMatch().GetCurrentTank()->availableWeapons.resize(12, WeaponBarInfo(WeaponType::BigShot, 1));
        bar.SetNeedShowWeaponsBar(true);
        Advance(30);
        return GetMiddle(*bar.WeaponSlots.front()).x;
    };
    const float start = open();
    Drag(GetMiddle(*bar.WeaponSlots[1]), {-200, 0});
    Advance(30);
    ASSERT_LT(GetMiddle(*bar.WeaponSlots.front()).x, start - 100);
    // The bar is closed while it is scrolled, so the other player would find it that way if
    // opening didn't move it back to the start.
    bar.SetNeedShowWeaponsBar(false);
    GetMatch().SetCurrentTimerTime(GetMatch().timerDuration);
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
    EXPECT_NEAR(open(), start, 1);
}

TEST_F(HotSeatWindowTest, BothPlayersSeeTheGroundAtTheSameScale) {
    std::vector<float> scales;
    Flatten(0.35f, -2000, 2500);
    for (const LevelState state : {LevelState::FirstTeamTargeting, LevelState::SecondTeamTargeting}) {
        ASSERT_TRUE(PlayUntil(state));
        Play(4);
        scales.push_back(CameraController::Instance().GetScale());
        Fire(90, 0.02f);
    }
    // The scales may differ by 3 percent: 10 and 10.2 would pass, 10 and 10.5 would not.
    EXPECT_NEAR(scales[0], scales[1], scales[0] * 0.03f);
}

TEST_F(HotSeatWindowTest, ThePlayerCanFireAfterTheFriendsTimeIsOver) {
    const Vec2 stick = GetMiddle(Find("Controls/Drive/Stick"));
    Send(SDL_FINGERDOWN, stick);
    Send(SDL_FINGERMOTION, stick + Vec2{50, 0});
    Play(0.5);
    ASSERT_EQ(GetLeft().GetMovingState(), MovingState::MoveRight);
    // The time ends while the finger still holds the stick, so its release falls into the other
    // player's turn.
    GetMatch().SetCurrentTimerTime(GetMatch().timerDuration);
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting, 1));
    Send(SDL_FINGERUP, stick);
    Advance(20);
    // So soon after the change, a press may still be meant for the turn that has ended, so it must
    // not fire the other player's weapon. After another 3 it counts.
    Tap(GetMiddle(*fire));
    EXPECT_TRUE(GetMatch().IsTargeting()) << "the friend pressed too late";
    Play(3);
    Advance(2);
    Tap(GetMiddle(*fire));
    EXPECT_EQ(GetMatch().GetCurrentLevelState(), LevelState::SecondTeamShoot);
}

/// A match of the story, played by touches. Each match needs a new object, and so begins in a new game.
class StoryByHand : public GameWindowTest {
public:
    /// Plays a match and returns its description, which differs if anything in the match differs.
    std::string PlayToTheEnd(std::uint64_t seed) {
        // Seeding comes before SetUp, since the start of the match may already draw random
        // numbers. SetUp is called by hand because the test runner doesn't run this object.
        Random::Seed(seed);
        SetUp();
        std::ostringstream result;
        // The limit of 20 turns makes a match that doesn't end fail the check below instead of
        // running on.
        for (int turn = 0; turn < 20 && !IsOver(); ++turn) {
            result << GetLeft().GetHealthPoints() << " " << GetRight().GetHealthPoints() << " "
                   << GetRight().GetCenterPoint().x << "\n";
            Advance(2);
            const Vec2 place = GetMiddle(Find("Timer")) + Vec2{-300, 200};
            Send(SDL_FINGERDOWN, place);
            Send(SDL_FINGERMOTION, place + GetWayToHit());
            Advance(1);
            Send(SDL_FINGERUP, place);
            Send(SDL_FINGERDOWN, GetMiddle(*fire));
            Send(SDL_FINGERUP, GetMiddle(*fire));
            // Waits first for the player's turn to end. Without this, the wait for the next turn
            // would be over at once.
            PlayUntil([&] {
                return IsOver() || GetMatch().GetCurrentLevelState() != LevelState::FirstTeamTargeting;
            });
            PlayUntil([&] {
                return IsOver() || GetMatch().GetCurrentLevelState() == LevelState::FirstTeamTargeting;
            });
        }
        EXPECT_TRUE(IsOver());
        return result.str();
    }

private:
    // Returns how far the finger must move for a shot at 45 degrees that lands on the opponent.
    Vec2 GetWayToHit() const {
        const Tank& tank = GetLeft();
        const float distance = GetRight().GetCenterPoint().x - tank.GetWeaponSpawnPoint().x;
        // At 45 degrees a shot flies speed squared / gravity, so the speed is the root of distance
        // times gravity, in the game's scale. This holds for a target at equal height to the right
        // of the tank: a negative distance has no root.
        const float speed = std::sqrt(distance * WeaponGeneral::GRAVITY_ACCELERATION / WeaponGeneral::SCALE);
        // Power is a share of the weapon's top speed, so half of that speed gives a vector of
        // length 0.5.
        const Vec2 wanted = Vec2{speed / tank.weapons.front()->GetMaxVelocity(), 0}.GetRotated(45);
        const Vec2 present = Vec2{tank.GetWeaponDragRatio(), 0}.GetRotated(tank.GetTargetBarrelAngle());
        // Only the difference from the present aim is dragged, with y flipped because pixels count
        // downwards. The product with 540 has to come before the division, since 540 / 640 alone
        // would be 0 in whole numbers.
        return (wanted - present) * Vec2{1, -1} *
               (hud.GetTouches().aimJoystickSensitivityReduction * 540 / 640);
    }

    static bool IsOver() { return GameManager::Instance().GetCurrentGameState() != GameState::Game; }
    // TestBody is pure virtual in the base class of the test library, so without this the class
    // couldn't be created by hand.
    void TestBody() override {}
};

TEST(StoryByHandTest, TheSameTouchesAndSeedGiveTheSameMatch) {
    // The temporary object is destroyed at the end of this statement, so the first match is gone
    // before the second begins.
    const std::string first = StoryByHand().PlayToTheEnd(7);
    EXPECT_EQ(StoryByHand().PlayToTheEnd(7), first);
}

}
}
