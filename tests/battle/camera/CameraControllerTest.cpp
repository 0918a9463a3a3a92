/*
 * Checks how the camera of a match moves, zooms, shakes and refuses requests. The fixture applies
 * the same settings before each test, with limits that make the expected values easy to work out.
 * The tests send requests to the one shared camera and read the result at once, or first let time
 * pass with Play or CustomUpdate. GetPosition gives the place without the shake, while the
 * transform also contains it.
 */
#include "battle/camera/CameraController.h"

#include "tests/battle/MatchTest.h"

namespace GameFlow {

class CameraControllerTest : public MatchTest {
protected:
    CameraControllerTest() { camera.SetStartCameraSettings(Ground); }

    // The screen shows 3840 x 2160 units at scale 8, and 4800 x 2700 at scale 10.
    static constexpr LevelCameraSettings Ground = [] {
        LevelCameraSettings settings;
        // A larger scale shows more of the ground, so the minimum values, 8 and 10, are greater
        // numbers than the maximum of 5.
        settings.startScale = settings.minScale = 8;
        settings.scaleRangeOnBounce = 2;
        settings.maxScale = settings.maxUserZoomScale = 5;
        settings.minUserZoomScale = 10;
        settings.minX = -6000;
        settings.maxX = 6000;
        settings.minSwipeX = -7000;
        settings.maxSwipeX = 7000;
        settings.minY = settings.minSwipeY = 0;
        settings.maxY = settings.maxSwipeY = 3000;
        return settings;
    }();

    CameraController& camera = CameraController::Instance();
};

TEST_F(CameraControllerTest, StaysOverTheGroundAndSeesItsEdgeFromAnyDistance) {
    EXPECT_EQ(camera.GetVisibleSize(), (Vec2{3840, 2160}));
    // The limit of 6000 belongs to the widest view, whose right edge is then at 6000 + 2400 =
    // 8400. At scale 8, half the view is only 1920, so the centre may go on to 8400 - 1920 = 6480.
    camera.SetPosition(Vec2{9000, 100});
    EXPECT_EQ(camera.GetPosition(), (Vec2{6000 + 480, 100}));
    EXPECT_EQ(camera.GetPosition().x + camera.GetVisibleSize().x / 2, 6000 + 2400);
    // Zooming out has to pull the centre back to 6000, or the view would reach beyond the same
    // edge.
    camera.SetScale(10);
    EXPECT_EQ(camera.GetPosition().x + camera.GetVisibleSize().x / 2, 6000 + 2400);
    camera.SetPosition(Vec2{0, -5000});
    EXPECT_EQ(camera.GetPosition().y, 0);
}

TEST_F(CameraControllerTest, ARequestCountsOnlyIfItsStateHasPriority) {
    camera.ChangeCameraStateIgnorePriority(CameraState::FollowTank);
    // MustChangeStateAfter makes the camera return to FollowTank, the state before the request,
    // when the movement is done.
    camera.SetPosition({.Duration = 1, .Position = {2000, 1000, 0}, .MustChangeStateAfter = true});
    EXPECT_EQ(camera.GetCameraState(), CameraState::TweenPosition);
    Play(0.5);
    EXPECT_NEAR(camera.GetPosition().x, 1000, 60);
    Play(0.6);
    EXPECT_EQ(camera.GetPosition(), (Vec2{2000, 1000}));
    EXPECT_EQ(camera.GetCameraState(), CameraState::FollowTank);

    // In this list FollowTank stands before Nothing, so a request with the state Nothing is
    // dropped and the camera stays where it is.
    camera.cameraStatePriorityList = {CameraState::FollowTank, CameraState::Nothing};
    camera.SetPosition({.Duration = 1, .Position = {0, 0, 0}, .InputCameraState = CameraState::Nothing});
    Play(1.1);
    EXPECT_EQ(camera.GetPosition(), (Vec2{2000, 1000}));
}

TEST_F(CameraControllerTest, MovesInRealTime) {
    // Game time runs twice as fast here. If the zoom followed it, the scale would be almost 10 at
    // the first check instead of halfway, at 9.
    engine::Time::SetScale(2);
    camera.ChangeCameraTweenScaleIgnoreRules({.Duration = 1, .NewScale = 10});
    Play(0.45);
    EXPECT_NEAR(camera.GetScale(), 9, 0.01);
    Play(0.65);
    EXPECT_EQ(camera.GetScale(), 10);
}

TEST_F(CameraControllerTest, CalculatesScalesForObjectsAndShots) {
    camera.SetScale(8);
    // One unit of scale shows 480 x 270 units, so 1920 x 1080 needs a scale of 4. In the next case
    // the height decides, with 4320 / 270 = 16, and the negative width has no effect.
    EXPECT_EQ(camera.EnoughScaleForVisibleObject({1920, 1080}), 4);
    EXPECT_EQ(camera.EnoughScaleForVisibleObject({-100, 4320}), 16);
    // The ratio leads from 8 to 10, so 0.5 gives 9. A ratio above 1 is held at 10.
    EXPECT_EQ(camera.CalculateScaleByRatio(0.5f), 9);
    EXPECT_EQ(camera.CalculateScaleByRatio(3), 10);
    // The speed of a shot, and the scale at which the camera follows it.
    const std::pair<float, float> cases[] = {{0.1f, 7.1f}, {1, 6.5f}, {-1, 8}};
    for (const auto& [speed, scale] : cases) {
        // Set again in each pass, so that the result doesn't depend on the speed before.
        camera.startShootScale = 8;
        camera.UpdateScaleWithWeaponSpeed(speed);
        Play(1);
        EXPECT_NEAR(camera.GetScale(), scale, 0.01f) << speed;
    }
}

TEST_F(CameraControllerTest, AShakeMovesThePictureAndThenEnds) {
    for (const auto type : {CameraShakeType::HardShake, CameraShakeType::Default}) {
        camera.ApplyShakeWithDuration(0.5, 40, false, type);
        float farthest = 0;
        // The 50 steps of 0.02 seconds make one second, twice as long as the shake, so the picture
        // must be at rest after the loop.
        for (int step = 0; step < 50; ++step) {
            camera.CustomUpdate(0.02f);
            const Vec3 shown = camera.GetTransform().GetWorldPosition();
            farthest = std::max(farthest, (shown.GetFlat() - camera.GetPosition()).GetLength());
        }
        EXPECT_GT(farthest, 30);
        const Vec3 shown = camera.GetTransform().GetWorldPosition();
        EXPECT_NEAR((shown.GetFlat() - camera.GetPosition()).GetLength(), 0, 0.1);
    }
}

TEST_F(CameraControllerTest, ALockedCameraIgnoresRequests) {
    camera.SetPosition(Vec2{500, 500});
    camera.Lock();
    camera.SetPosition(Vec2{0, 0});
    camera.SetScale(5);
    EXPECT_EQ(camera.GetPosition(), (Vec2{500, 500}));
    EXPECT_EQ(camera.GetTransform().GetPosition().z, -500);
    camera.Unlock();
    // The same scale that was refused under the lock must be accepted now.
    camera.SetScale(5);
    EXPECT_EQ(camera.GetScale(), 5);
}

}
