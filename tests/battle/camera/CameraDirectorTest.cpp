#include "battle/camera/CameraDirector.h"

#include "battle/camera/CameraController.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "devtools/DebugMatch.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {

/// Two friends on a plain; the camera looks straight at whoever is to move.
class CameraDirectorTest : public MatchTest {
protected:
    CameraDirectorTest() {
        camera.cameraOffsetFromTankPosition = 0;
        Start(LevelType::OneVsOneLevel);
        PlayUntil(LevelState::FirstTeamTargeting);
        GetMatch().SetRoundNumber(2);
        Flatten(0, -3000, 3000);
        GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
    }

    Vec3 GetShell() const { return GetMatch().weapons.front()->GetPosition(); }

    CameraController& camera = CameraController::Instance();
};

TEST_F(CameraDirectorTest, FliesToTheTankAndThenWithItsShot) {
    Play(2.1);
    EXPECT_NEAR(camera.GetPosition().x, 3000, 60);
    EXPECT_NEAR(camera.GetPosition().y, 2000 + 0.12f * 2160, 60);
    Fire(135, 0.5);
    ASSERT_TRUE(PlayUntil([this] { return !GetMatch().weapons.empty(); }, 1));
    Vec3 shell;
    for (; !GetMatch().weapons.empty(); Play(0.1)) {
        shell = GetShell();
        EXPECT_LE(camera.GetScale(), 10);
    }
    EXPECT_TRUE(camera.IsVisibleObject(shell));
    EXPECT_EQ(camera.GetScale(), 10);
}

TEST_F(CameraDirectorTest, AFingerHasTheLastWordUntilTheMatchGoesOn) {
    Play(2.1);
    Fire(135, 0.5);
    ASSERT_TRUE(PlayUntil([this] { return !GetMatch().weapons.empty(); }, 1));
    camera.UpdateCameraSwipe({0.1f, 0});
    const Vec2 place = camera.GetPosition();
    Play(0.6);
    EXPECT_EQ(camera.GetPosition(), place);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    Play(2.1);
    EXPECT_NEAR(camera.GetPosition().x, GetLeft().GetTransform().GetWorldPosition().x, 60);
}

TEST_F(CameraDirectorTest, SpringsBackFromTheEndOfTheGround) {
    Play(2.1);
    camera.SetPosition(Vec2{20000, 2500});
    const Vec2 edge = camera.GetPosition();
    camera.BackgroundButtonDown();
    for (int i = 0; i < 10; ++i)
        camera.UpdateCameraSwipe({-0.1f, 0});
    EXPECT_GT(camera.GetPosition().x, edge.x + 50);
    EXPECT_LE(camera.GetPosition().x, edge.x + 400);
    camera.DisableCameraFollowOnSwipe();
    Play(0.6);
    EXPECT_EQ(camera.GetPosition(), edge);
}

TEST_F(CameraDirectorTest, TwoFingersChangeTheScale) {
    Play(2.1);
    camera.UpdateCameraZoom(-200);
    EXPECT_NEAR(camera.GetScale(), 6, 0.01);
    camera.UpdateCameraZoom(1000);
    EXPECT_EQ(camera.GetScale(), camera.GetLevelSettings().minUserZoomScale);
}

TEST_F(CameraDirectorTest, RestsInTheMenu) {
    DebugMatch::End();
    Play(0.1);
    const Vec2 place = camera.GetPosition();
    camera.SetPosition({.Duration = 0.1f, .Position = {1000, 2000, 0}});
    Play(0.3);
    EXPECT_EQ(camera.GetPosition(), place);
    EXPECT_EQ(camera.GetTransform().GetPosition().z, -500);
}

}
