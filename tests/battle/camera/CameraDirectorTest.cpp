/*
 * Plays short matches of two tanks and checks where the camera stands and how far it is zoomed: on
 * both tanks, on one tank, on a shot in flight, on a thrown tank, on a wreck, and after swipes or
 * a change of scale. The tests let game time pass with Play or PlayUntil, then compare the camera
 * with the world positions of tanks and weapons. They use the camera itself as a singleton, so a
 * position, scale or swipe that a test sets carries on into its later steps.
 */
#include "battle/camera/CameraDirector.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"

#include "battle/camera/CameraController.h"
#include "battle/HitCause.h"
#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "devtools/DebugMatch.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {

/// A match of two players on level ground.
class CameraDirectorTest : public MatchTest {
protected:
    // The state is set by hand to the second team's turn after the first has been reached. A test
    // that fires once and waits for FirstTeamTargeting therefore waits for a real change of turn
    // and not for the state in which the match began.
    CameraDirectorTest() {
        UseWideGround();
        Start(LevelType::OneVsOneLevel);
        PlayUntil(LevelState::FirstTeamTargeting);
        Flatten(0, -3000, 3000);
        GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
    }

    bool Sees(const Tank& tank) const { return camera.IsVisibleObject(tank.GetCenterPoint()); }

    CameraController& camera = CameraController::Instance();
};

TEST_F(CameraDirectorTest, ShowsAllTanksInTheFirstRoundAndLaterThePresentTeam) {
    Play(2);
    EXPECT_NEAR(camera.GetPosition().x, 0, 50);
    EXPECT_EQ(camera.GetScale(), camera.GetLevelSettings().minScale);
    // A shot straight up, needed just to end the turn. The next turn belongs to the left tank, so
    // the camera has to leave the middle between the tanks.
    Fire(90, 0.5f);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    Play(2);
    EXPECT_NEAR(camera.GetPosition().x, GetLeft().GetCenterPoint().x, 50);
    EXPECT_EQ(camera.GetScale(), camera.GetLevelSettings().minScale);
}

TEST_F(CameraDirectorTest, FollowsATankOnlyIfThePlayerHasZoomedIn) {
    Play(2);
    const Vec2 place = camera.GetPosition();
    GetRight().GetTransform().SetWorldPosition({2000, 2000, 210});
    Play(1);
    EXPECT_EQ(camera.GetPosition(), place);
    // Setting the player's scales counts as zooming in. The tank has not moved since the check
    // above, so the camera now goes to x = 2000 because of the zoom alone.
    camera.SetPlayerScales(camera.GetStartCameraScale(), camera.GetStartCameraScale());
    Play(2);
    EXPECT_NEAR(camera.GetPosition().x, 2000, 50);
}

TEST_F(CameraDirectorTest, FollowsAProjectileUnlessTheProjectileForbidsIt) {
    Play(2);
    Fire(120, 0.4f);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    GetMatch().cameraFollow = false;  // A beam in the last turn has kept the camera at the tank that it hit.
    GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
    Play(2);
    camera.SetPosition(Vec2{0, 2000});  // Otherwise the camera would already be where the shot begins.
    Fire(120, 0.4f);
    ASSERT_TRUE(PlayUntil([this] { return !GetMatch().GetWeapons().empty(); }, 1));
    WeaponGeneral& shot = *GetMatch().GetWeapons().front();
    Play(0.1);
    // After 0.1 seconds the camera must still be more than 1000 units behind the shot, and a
    // second later within 50. Together the two checks demand a glide instead of a cut.
    EXPECT_LT(camera.GetPosition().x, shot.GetPosition().x - 1000) << "the picture does not jump";
    Play(1);
    EXPECT_NEAR(camera.GetPosition().x, shot.GetPosition().x, 50);
    EXPECT_EQ(camera.GetScale(), CameraDirector::Instance().scaleMaxWeaponFollow);
    shot.mustNotCameraFollow = true;
    shot.IsDisablePhysic = true;  // Keeps the shot from landing, which would shake the picture.
    // The camera has already caught up with the shot. Without this shift it would stand still even
    // if it went on following, and the last check would prove nothing.
    shot.SetPosition(shot.GetPosition() + Vec3{-1000, 500, 0});
    const Vec2 place = camera.GetPosition();
    Play(0.3);
    EXPECT_EQ(camera.GetPosition(), place);
}

TEST_F(CameraDirectorTest, SeesTheSteepestShotUntilItLands) {
    Play(2);
    Fire(88, 1);
    ASSERT_TRUE(PlayUntil([this] { return !GetMatch().GetWeapons().empty(); }, 1));
    Play(1);
    float highest = 0;
    // The list of weapons is checked before each access to its front, because the shot leaves the
    // list when it lands. The step of 0.1 seconds samples the whole flight.
    for (; !GetMatch().GetWeapons().empty(); Play(0.1)) {
        const Vec3 shot = GetMatch().GetWeapons().front()->GetPosition();
        EXPECT_TRUE(camera.IsVisibleObject(shot)) << "at a height of " << shot.y;
        highest = std::max(highest, shot.y);
    }
    // Makes sure that the shot really climbed far up. A low shot would stay in view without any
    // effort by the camera.
    EXPECT_GT(highest, 10000);
}

TEST_F(CameraDirectorTest, ShowsAThrownTankAfterTheShot) {
    // Longer than the 1.1 seconds played after each EffectDelay below, so the camera is judged
    // before the delay has run out.
    GetMatch().effectViewDelay = 2;
    Play(2);
    Fire(45, 0.3f);
    ASSERT_TRUE(PlayUntil([this] { return !GetMatch().GetWeapons().empty(); }, 1));
    // Reports the tank as thrown without moving it. The report has to come while the shot is in
    // play, as it is this shot that the camera connects with the thrown tank.
    Level::OnTankIsFlyAfterExplode(GetLeft());
    ASSERT_TRUE(PlayUntil(LevelState::EffectDelay));
    EXPECT_FALSE(Sees(GetLeft()));
    Play(1.1);
    EXPECT_NEAR(camera.GetPosition().x, GetLeft().GetCenterPoint().x, 50);

    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    // Fired at full power to land far from the left tank. If the camera still remembered the throw
    // of the previous shot, it would return to that tank.
    Fire(45, 1);
    ASSERT_TRUE(PlayUntil(LevelState::EffectDelay));
    Play(1.1);
    EXPECT_FALSE(Sees(GetLeft())) << "this shot has thrown no tank";
}

TEST_F(CameraDirectorTest, ShowsTheWreckAtTheEnd) {
    Play(1);
    DamageInfo hit;
    hit.hitDamage = 10000;
    GetMatch().ApplyHit(GetRight(), hit, HitCause{});
    Play(2.5);
    // The camera has to be at rest by now: another 2.5 seconds may move it by 50 units at most.
    const float place = camera.GetPosition().x;
    Play(2.5);
    EXPECT_NEAR(camera.GetPosition().x, place, 50);
    EXPECT_TRUE(Sees(GetRight()));
}

TEST_F(CameraDirectorTest, StaysWhereASwipeHasMovedItUntilTheNextTurn) {
    Play(2.1);
    Fire(135, 0.5);
    ASSERT_TRUE(PlayUntil([this] { return !GetMatch().GetWeapons().empty(); }, 1));
    // The swipe comes while a shot is in the air, which the camera would otherwise follow. The
    // position must then stay exactly the same for 0.6 seconds of flight.
    camera.UpdateCameraSwipe({0.1f, 0});
    const Vec2 place = camera.GetPosition();
    Play(0.6);
    EXPECT_EQ(camera.GetPosition(), place);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    Play(2);
    EXPECT_FALSE(camera.IsSwipe());
    EXPECT_TRUE(Sees(GetLeft()));
}

TEST_F(CameraDirectorTest, SpringsBackFromTheEndOfTheGround) {
    Play(2.1);
    camera.SetScale(8);
    // Asks for a place far beyond the ground. The position read back is the limit at which the
    // camera was held, and the later checks measure from it.
    camera.SetPosition(Vec2{20000, 2500});
    const Vec2 edge = camera.GetPosition();
    camera.BackgroundButtonDown();
    for (int i = 0; i < 10; ++i)
        camera.UpdateCameraSwipe({-0.1f, 0});
    // The swipes pull the camera past the limit, but by no more than 400 units. Once the swipe is
    // released, 0.6 seconds must be enough to bring it back exactly to the limit.
    EXPECT_GT(camera.GetPosition().x, edge.x + 50);
    EXPECT_LE(camera.GetPosition().x, edge.x + 400);
    camera.DisableCameraFollowOnSwipe();
    Play(0.6);
    EXPECT_EQ(camera.GetPosition(), edge);
}

TEST_F(CameraDirectorTest, TwoFingersChangeTheScale) {
    Play(2.1);
    const float scale = camera.GetScale();
    // A change of 100 is worth 1 in scale, so -200 takes away 2. The 5000 below would add 50, but
    // the scale stops at minUserZoomScale, which is its upper bound here.
    camera.UpdateCameraZoom(-200);
    EXPECT_NEAR(camera.GetScale(), scale - 2, 0.01);
    camera.UpdateCameraZoom(5000);
    EXPECT_EQ(camera.GetScale(), camera.GetLevelSettings().minUserZoomScale);
}

TEST_F(CameraDirectorTest, DoesNotMoveInTheMenu) {
    DebugMatch::End();
    Play(0.1);
    const Vec2 place = camera.GetPosition();
    // This move would take 0.1 seconds. The 0.3 seconds played next would reveal it if the camera
    // carried it out without a match.
    camera.SetPosition({.Duration = 0.1f, .Position = {1000, 2000, 0}});
    Play(0.3);
    EXPECT_EQ(camera.GetPosition(), place);
    EXPECT_EQ(camera.GetTransform().GetPosition().z, -500);
}

}
