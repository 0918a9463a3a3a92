/*
 * Checks curves, the platforms and grounds built from them, and a terrain that explosions can
 * dent. The curve tests edit control points directly and compare the neighbours. The platform
 * tests build a piece from a curve or from serialized text, then write it out again or probe it
 * with rays. A round trip has to give the same text, so a field that is read but not written, or
 * the reverse, shows up as a difference.
 */
#include "engine/core/Json.h"
#include "engine/physics/Physics.h"
#include "engine/physics/PolygonCollider.h"
#include "tests/GameTest.h"
#include "unused/battle/BackTerrain.h"
#include "unused/battle/Bezier2D.h"
#include "unused/battle/BezierGround.h"
#include "unused/battle/BezierLine.h"

#include <array>

namespace GameFlow {

/// Tests platforms and other pieces of a ground that are described in files.
class LevelPiecesTest : public engine::GameTest {
protected:
    template<typename T>
    T& Add() {
        return game.GetRoot().AddChild("Piece").Add<T>();
    }
};

// Moves a control point of a curve, and checks where the neighbouring point goes.
TEST(BezierSplineEditingTest, NeighbouringPointsFollowAMovedPoint) {
    using enum BezierControlPointMode;
    // Point 3 joins two curves, with its handles at 2 and 4. Mirrored reflects a handle through
    // the joint: 2 * (30, 0) - (20, 10) = (40, -10). Aligned keeps the other handle's distance of
    // 10 and turns it opposite to the moved one: from (30, -20) the direction is straight up,
    // which gives (30, 10). Moving the joint itself shifts both handles by the same amount, here
    // by 5.
    const struct {
        BezierControlPointMode mode;
        int moved;
        Vec2 to;
        int checked;
        Vec2 place;
    } cases[] = {
        {Free, 2, {20, 10}, 4, {40, 0}},      {Mirrored, 2, {20, 10}, 4, {40, -10}},
        {Aligned, 2, {30, -20}, 4, {30, 10}}, {Mirrored, 4, {50, 0}, 2, {10, 0}},
        {Free, 3, {30, 5}, 2, {20, 5}},       {Free, 3, {30, 5}, 4, {40, 5}},
    };
    for (const auto& test : cases) {
        BezierSpline spline;
        spline.SetPoints(std::array<Vec2, 7>{{{0, 0}, {10, 0}, {20, 0}, {30, 0}, {40, 0}, {50, 0}, {60, 0}}});
        spline.SetControlPointMode(3, test.mode);
        spline.SetControlPoint(test.moved, test.to);
        EXPECT_EQ(spline.GetControlPoint(test.checked), test.place) << NameOf(test.mode) << test.moved;
    }
}

TEST(BezierSplineEditingTest, CurvesCanBeAddedAndRemoved) {
    BezierSpline spline;
    spline.Reset();
    // The new curve continues from the last point at 4 in steps of 2, and shares that point with
    // the old curve, so three points are added and not four.
    spline.AddCurve(2, 3, false);
    EXPECT_EQ(spline.GetPoints(),
              (std::vector<Vec2>{{1, 0}, {2, 0}, {3, 0}, {4, 0}, {6, 0}, {8, 0}, {10, 0}}));
    // This curve goes in front of the first point, at 1, in steps of 1, so the line now begins at
    // 1 - 3 = -2. Up to 10 that makes a length of 12.
    spline.AddCurve(1, 0, true);
    EXPECT_EQ(spline.GetControlPoint(0), Vec2(-2, 0));
    EXPECT_NEAR(spline.GetLength(0.01f), 12, 0.1f);
    spline.RemoveCurve();
    EXPECT_EQ(spline.GetCurveCount(), 2);
    // Closing the loop must bring both ends of the spline to the same place.
    spline.SetLoop(true);
    EXPECT_EQ(spline.GetPoint(1), spline.GetPoint(0));
}

TEST(Bezier2DTest, AllPointsBendTheCurve) {
    Bezier2D curve({{0, 0}, {10, 20}});
    curve.AddPoint({20, 0});
    // With three points the curve is quadratic. The weights halfway are 1/4, 1/2 and 1/4, so x is
    // 5 + 5 = 10 and y is 20 / 2 = 10.
    EXPECT_EQ(curve.Evaluate(0.5f), Vec2(10, 10));
    EXPECT_EQ(curve.Evaluate(1), Vec2(20, 0));
}

TEST_F(LevelPiecesTest, ACopyFromADescriptionIsTheSamePlatform) {
    BezierSpline line;
    line.SetPoints(std::array<Vec2, 4>{{{0, 0}, {100, 50}, {200, 50}, {300, 0}}});
    auto& platform = Add<BezierLine>();
    platform.platformType = BezierPlatformType::Hyperblast;
    platform.ConstructPlatform(line);
    platform.GetTransform().SetPosition({40, 30});
    const ObstacleDescription description = platform.GetDescription();
    // A UUID written as text has 36 characters, including its four hyphens.
    EXPECT_EQ(description.uid.size(), 36u);

    auto& copy = Add<BezierLine>();
    // The copy gets nothing but the description, so its identifier, type, position and curve must
    // come from there.
    copy.SetDescription(description);
    EXPECT_EQ(copy.GetTransform().GetPosition().x, 40);
    EXPECT_EQ(copy.GetUID(), platform.GetUID());
    EXPECT_EQ(copy.Serialize(), platform.Serialize());
    EXPECT_EQ(copy.platformType, BezierPlatformType::Hyperblast);
}

TEST_F(LevelPiecesTest, AGroundShowsOneDrawingBelowItsEdgeAndAnotherOnIt) {
    BezierGroundTopInfo info;
    info.groundTopTextureName = "echo-canyon-rim";
    info.groundTopBasePoints = {{0, 200}, {100, 250}, {200, 250}, {300, 200}};
    info.groundTopModes = {BezierControlPointMode::Free, BezierControlPointMode::Free};
    BezierPlatformInfo body;
    body.textureName = "oops-valley-rim";
    body.basePoints = info.groundTopBasePoints;
    body.modes = info.groundTopModes;
    // The body is serialized on its own and stored as text inside the outer description, so it is
    // encoded twice.
    info.platformInfo = Json::Serialize(body);
    auto& ground = Add<BezierGround>();
    // The body's shape is connected before the description is read, because reading it also gives
    // this shape its drawing.
    ground.body = ground.GetOwner().Add<MeshShape>();
    ground.Deserialize(Json::Serialize(info));
    EXPECT_EQ(ground.texture, info.groundTopTextureName);
    EXPECT_EQ(ground.body->GetDrawing(), body.textureName);
    EXPECT_EQ(ground.Serialize(), Json::Serialize(info));
}

TEST_F(LevelPiecesTest, SerializedPlatformsKeepTheirStandsAndDecals) {
    BezierPlatformInfo info;
    info.basePoints = {{0, 0}, {100, 50}, {200, 50}, {300, 0}};
    info.modes = {BezierControlPointMode::Free, BezierControlPointMode::Free};
    info.stepPerPoint = 3;
    info.hasStands = true;
    info.distanceBetweenStands = 100;
    // One stand and one decal are fewer than the distances of 100 and 80 would place along 300
    // units. The text can only match if the stored places are kept and not calculated again.
    info.standPositions = {{50, 20, 0}};
    info.hasDecals = true;
    info.distanceBetweenDecals = 80;
    info.decalsTransforms = {{{60, 10}, 30}};
    auto& platform = Add<BezierPlatform>();
    platform.Deserialize(Json::Serialize(info));
    EXPECT_EQ(platform.Serialize(), Json::Serialize(info));
}

TEST_F(LevelPiecesTest, APlatformIsSolidBetweenItsTwoEnds) {
    auto& platform = Add<BezierPlatform>();
    platform.platformTypeInfos.emplace_back();
    platform.platformTypeInfos.back().texture = "oops-valley-rim";
    platform.platformTypeInfos.back().platformEndSpriteName = "coin";
    platform.polygonCollider = platform.GetOwner().Add<PolygonCollider>();
    platform.leftEdge = platform.GetOwner().AddChild("Left").Add<Sprite>();
    platform.rightEdge = platform.GetOwner().AddChild("Right").Add<Sprite>();
    BezierSpline line;
    line.SetPoints(std::array<Vec2, 4>{{{0, 200}, {100, 200}, {200, 200}, {300, 200}}});
    platform.ConstructPlatform(line);
    // Building a second time must replace the colliders of the ends. If it added new ones, the
    // count below would exceed three.
    platform.ConstructPlatform(line);
    Advance(3);
    EXPECT_EQ(platform.GetOwner().FindAllInChildren<PolygonCollider>().size(), 3u)
        << "a collider for the platform and one for each end";
    // The rays fall from a height of 500 on a flat top at 200. The last x is close to the right
    // end, where a gap between the platform and its end piece would let the ray through.
    for (const float x : {50.0f, 150.0f, 290.0f}) {
        const auto hit = Physics::Get().CastRay({x, 500}, {0, -1}, 1000);
        ASSERT_TRUE(hit) << x;
        EXPECT_NEAR(hit->point.y, 200, 1) << x;
    }
    EXPECT_FALSE(Physics::Get().CastRay({350, 500}, {0, -1}, 1000));
    EXPECT_EQ(platform.leftEdge->GetTransform().GetPosition().GetFlat(), Vec2(0, 200));
    EXPECT_NEAR(platform.rightEdge->GetTransform().GetPosition().x, 300, 20);
}

// A crater is as wide and as deep as the explosion, but never reaches below the lowest allowed height.
TEST_F(LevelPiecesTest, ExplosionsMakeCratersInTheHillsBehindTheBattle) {
    auto& hills = Add<BackTerrain>();
    hills.InitializeBackTerrain(60, 200);
    for (int i = 0; i < 20; ++i)
        hills.startTerrainPoints.push_back({float(i) * 10, 100});
    // The point at index 5 lies at x = 50, under the centre, and sinks by the full radius from 100
    // to 70. Index 2 is at x = 20, exactly 30 away, so it is on the rim and keeps its height.
    hills.RecalculateCollider({50, 100}, 30, false);
    EXPECT_EQ(hills.startTerrainPoints[2].y, 100);
    EXPECT_EQ(hills.startTerrainPoints[5].y, 70);
    // Another 30 would lead to 40, but the lowest height of 60 given above stops it.
    hills.RecalculateCollider({50, 70}, 30, false);
    EXPECT_EQ(hills.startTerrainPoints[5].y, 60);
}

}
