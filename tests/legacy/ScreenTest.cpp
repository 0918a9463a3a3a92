/*
 * Checks how layout sizes, orientation events and scaled positions follow from the size of the
 * screen, which the tests set directly in game.screen.size. Sizes are read straight after that
 * change, whereas the orientation manager gets frames to notice it. The last test applies the same
 * scaling to a camera, a grid, an effect and a quad on one object.
 */
#include "tests/GameTest.h"

#include "engine/render/Camera.h"
#include "engine/render/ParticleEffect.h"
#include "gameflow/GUIManager.h"
#include "legacy/toolkit/GUIOrientationManager.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "legacy/toolkit/shapes/ColorQuad.h"
#include "legacy/toolkit/SizeHelper.h"
#include "legacy/toolkit/sizes/GUIGrid.h"

namespace GameFlow {

class ScreenTest : public engine::GameTest {};

// The longer side gets 1136 layout pixels, or 1250 on tall screens: 1920 / 1080 = 1.78 isn't tall,
// 2052 / 1080 = 1.9 is. The other side follows the ratio, as in 1250 * 1080 / 2052 = 658, but the
// first case expects 640 where the plain ratio gives 639.
TEST_F(ScreenTest, HasASimilarSizeInLayoutPixelsOnAllDevices) {
    struct Case {
        Vec2 screen;
        int width;
        int height;
        bool isTall;
    };
    for (const auto& [screen, width, height, isTall] :
         {Case{{1920, 1080}, 1136, 640, false}, Case{{2400, 1080}, 1250, 562, true},
          Case{{1000, 1000}, 1136, 1136, false}, Case{{1080, 2052}, 658, 1250, true}}) {
        game.screen.size = screen;
        EXPECT_EQ(ScreenDimensions::GetWidth(), width);
        EXPECT_EQ(ScreenDimensions::GetHeight(), height);
        EXPECT_EQ(ScreenDimensions::IsAndroidDeviceTall(), isTall);
        EXPECT_FLOAT_EQ(GUIManager::GetGuiScale(), float(height) / screen.y);
    }
}

TEST_F(ScreenTest, ReportsWhenTheDeviceIsTurned) {
    GUIOrientationManager& manager = GUIOrientationManager::Instance();
    std::vector<GUILayouterRotationType> types;
    // The address of the vector is the key for removing the listener. The event is static and
    // outlives this test, so without RemoveAll it would keep a reference to a dead vector.
    GUIOrientationManager::OnDeviceOrientationChanged.Add(
        &types, [&](GUILayouterRotationType type) { types.push_back(type); });
    Advance(1);
    game.screen.size = {540, 960};
    Advance(2);
    manager.RotateToLandscape();
    EXPECT_EQ(manager.GetCurrentRotationType(), GUILayouterRotationType::Landscape);
    Advance(2);
    // Exactly two entries: the upright size is reported once, and the frames after
    // RotateToLandscape add no repeat.
    EXPECT_EQ(types, (std::vector{GUILayouterRotationType::Portrait, GUILayouterRotationType::Landscape}));
    GUIOrientationManager::OnDeviceOrientationChanged.RemoveAll(&types);
}

TEST_F(ScreenTest, ScalesPositionsToAnotherScreen) {
    // The longer side of a screen usually has 1136 layout pixels, so this square one has 1136 x 1136.
    game.screen.size = {1000, 1000};
    // Without this line, the screen orientation of an earlier test would still count.
    GUIOrientationManager::Instance();
    // The square screen has 1136 layout pixels where the layout of 1136 x 640 has 640, so the
    // larger factor is 1136 / 640 = 1.775 and 100 becomes 177.5. Depth stays 7 in each case.
    const auto move = [](SizeFactor factor) {
        return SizeHelper::RecalculatePosition({100, 100, 7}, factor,
                                               RoundFloatEnum::RoundTo1DiginAfterPoint);
    };
    EXPECT_EQ(move(SizeFactor::TwoFactor), (Vec3{177.5f, 100, 7})) << "A square screen counts as upright";
    EXPECT_EQ(move(SizeFactor::MirrorTwoFactor), (Vec3{100, 177.5f, 7}));
    EXPECT_EQ(move(SizeFactor::MinFactor), (Vec3{100, 100, 7}));
    EXPECT_EQ(move(SizeFactor::OnlyHeightFactor), (Vec3{100, 100, 7}));

    SceneObject& object = game.GetRoot().AddChild("Old");
    auto& camera = object.Add<engine::Camera>();
    auto& grid = object.Add<GUIGrid>();
    auto& effect = object.Add<engine::ParticleEffect>();
    auto& quad = object.Add<ColorQuad>();
    camera.height = grid.cellHeight = effect.scales.to = 100;
    quad.SetSize({100, 100});
    const SizeFactor larger = SizeFactor::MaxFactor;
    const RoundFloatEnum rounding = RoundFloatEnum::RoundToInteger;
    SizeHelper::RecalculateFOV(&camera, larger, rounding);
    SizeHelper::RecalculateGrid(&grid, larger, rounding);
    SizeHelper::RecalculateSizeParticleSystem(&effect, larger, rounding);
    SizeHelper::RecalculateSizeColorQuad(&quad, larger, rounding);
    // A missing quad must be accepted without a crash.
    SizeHelper::RecalculateSizeColorQuad(nullptr, larger, rounding);
    // 100 * 1.775 = 177.5, which rounds to 178.
    for (const float size : {camera.height, grid.cellHeight, effect.scales.to, quad.GetSize().y})
        EXPECT_EQ(size, 178);
    // The factor itself is rounded here: 1.775 becomes 2.
    EXPECT_EQ(object.transform.GetScale().x, 2);

    // A negative half moves away from zero; rounding halves up would give -1.
    EXPECT_EQ(SizeHelper::RoundFloat(-1.5f, RoundFloatEnum::RoundToInteger), -2);
    EXPECT_FLOAT_EQ(SizeHelper::RoundFloat(2.345f, RoundFloatEnum::RoundTo2DiginAfterPoint), 2.35f);
}

}
