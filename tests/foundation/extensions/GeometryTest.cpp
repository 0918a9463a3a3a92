/*
 * Checks the helpers for plane geometry, vectors, colors, times and numbers with small values that
 * can be worked out by hand. Each test calls static functions and shares no state with the others.
 * Results of trigonometry are compared with a tolerance, the others mostly exactly.
 */
#include "unused/extensions/StuffUtility.h"

#include "engine/render/Mesh.h"
#include "foundation/extensions/NumericExtension.h"
#include "foundation/extensions/TimeSpanExtension.h"
#include "foundation/extensions/VectorExtension.h"
#include "unused/extensions/ColorExtension.h"
#include "unused/extensions/RectExtension.h"

#include "tests/EngineTest.h"

#include <map>

namespace GameFlow {

TEST(StuffUtility, FindsPointsInsideTriangles) {
    // Points on an edge or a corner count as inside. {3, 3} is outside because 3 + 3 is more than
    // 4, the sum on the slanted edge.
    const std::vector<std::pair<Vec2, bool>> points = {
        {{1, 1}, true}, {{0, 0}, true}, {{2, 0}, true}, {{3, 3}, false}, {{-0.1f, 1}, false}};
    const std::vector<Vec3> corners = {{0, 4, 7}, {4, 0, 7}, {0, 0, 7}};
    const std::vector<int> clockwise = {0, 1, 2};
    // The same triangle in a third form: the last point is left empty and so lies at {0, 0}. The
    // depth of 7 in the corners above must not matter.
    const engine::Mesh mesh = {.points = {{{0, 4}, {}, {}}, {{4, 0}, {}, {}}, {}}, .triangles = {0, 1, 2}};
    for (const auto& [point, isInside] : points) {
        EXPECT_EQ(StuffUtility::IsPointInsideTriangle({0, 0}, {4, 0}, {0, 4}, point), isInside);
        EXPECT_EQ(StuffUtility::IsPointInsideMesh(corners, clockwise, point), isInside);
        EXPECT_EQ(StuffUtility::IsPointInsideMesh(mesh, point), isInside);
    }
    const std::vector<Vec2> square = {{0, 0}, {1, 0}, {1, 1}, {0, 1}};
    EXPECT_EQ(StuffUtility::PolyArea(square), 1);
}

TEST(StuffUtility, FindsWhereLinesCross) {
    using Utility = StuffUtility;
    // The first two points only give a direction: the line goes on past {1, 0} and meets the
    // segment at x = 5.
    EXPECT_EQ(Utility::IntersectionLineAndLineSegment({0, 0}, {1, 0}, {5, -1}, {5, 1}), (Vec2{5, 0}));
    // A segment that merely touches the line with its end doesn't cross it.
    EXPECT_EQ(Utility::IntersectionLineAndLineSegment({0, 0}, {1, 0}, {5, 0}, {5, 1}), std::nullopt);
    EXPECT_EQ(Utility::IntersectionLineSegmentAndLineSegment({0, 0}, {1, 0}, {5, -1}, {5, 1}), std::nullopt);
    EXPECT_EQ(Utility::IntersectionLineSegmentAndLineSegment({0, 0}, {10, 0}, {5, -1}, {5, 1}), (Vec2{5, 0}));
    const Vec3 corner{0, 0, 8};
    // The result holds no point but the position along the line and two weights in the triangle.
    // The line covers 4 of the 8 units of depth, hence 2, and x and y are each 1 of 4, hence 0.25.
    const auto hit = Utility::IntersectLineTriangle({1, 1, 0}, {1, 1, 4}, corner, {4, 0, 8}, {0, 4, 8});
    EXPECT_EQ(hit, (Vec3{2, 0.25f, 0.25f})) << "behind the end of the line";
    EXPECT_EQ(Utility::IntersectLineTriangle({1, 1, 0}, {2, 1, 0}, corner, {4, 0, 8}, {0, 4, 8}),
              std::nullopt);
}

TEST(StuffUtility, RotatesVectorsAndMeasuresAngles) {
    // Turns {1, 0} by 90 degrees counterclockwise to {0, 1} and adds it to the center {5, 5}.
    const Vec2 turned = StuffUtility::Rotate(Vec2{5, 5}, Vec2{1, 0}, 90);
    EXPECT_TRUE(VectorExtension::CompareTo(turned, {5, 6}, 1e-5f));
    EXPECT_NEAR(StuffUtility::Angle({1, 0}, {0, -3}), -90, 1e-4);
    EXPECT_NEAR(StuffUtility::AngleAbs({1, 0}, {0, -3}), 90, 1e-4);
    EXPECT_EQ(VectorExtension::Clamp(Vec3{-5, 0.5f, 9}, 0, 1), (Vec3{0, 0.5f, 1}));
    // Rounds towards minus infinity, so -0.1 becomes -1 and not 0.
    EXPECT_EQ(VectorExtension::FloorVector({1.9f, -0.1f, 3}), (Vec3{1, -1, 3}));
}

TEST(ColorExtension, CalculatesHuesAndConvertsColors) {
    // Gray has no hue and gives 0, the same as red.
    const std::map<std::uint32_t, float> hues = {
        {0xFF0000, 0}, {0x00FF00, 120}, {0x0000FF, 240}, {0x808080, 0}, {0xFF00FF, 300}};
    for (const auto& [color, hue] : hues)
        EXPECT_NEAR(ColorExtension::GetHue(Color::Hex(color)), hue, 0.01) << color;
    const Color pink{255, 0, 128, 255};
    EXPECT_EQ(ColorExtension::ToHex(pink), "#FF0080FF");
    // The number begins with alpha (FF FF 00 80), while the text above ends with it.
    EXPECT_EQ(ColorExtension::ToUInt(pink), 0xFFFF0080u);
    EXPECT_EQ(ColorExtension::ToColor32(ColorExtension::ToUInt(pink)), pink);
    // Adds 100 to red, green and blue and stops at 255: 0 becomes 100, 128 becomes 228, and red
    // stays 255.
    EXPECT_EQ(ColorExtension::Shift(pink, 100), (Color{255, 100, 228, 255}));
    EXPECT_EQ(ColorExtension::GetSaturation(pink), 1);
}

TEST(TimeSpanExtension, WritesTimesForPlayers) {
    // One day, 1 hour, 1 minute and 2.9 seconds. The fraction is cut off, not rounded up to 3.
    const double time = 25 * 3600 + 62 + 0.9;
    EXPECT_EQ(TimeSpanExtension::ToHHMMSS(time), "01:01:02");
    // About 60 billion seconds, too many for a 32-bit integer.
    EXPECT_EQ(TimeSpanExtension::ToHHMMSS(time + 700'000 * 86400.0), "01:01:02") << "also with many days";
    EXPECT_EQ(TimeSpanExtension::ToHHMM(time), "01:01");
    EXPECT_EQ(TimeSpanExtension::ToMMSS(time), "01:02");
    EXPECT_EQ(TimeSpanExtension::ToMMSS(-5), "00:00");
    // Whole days are dropped but hours become minutes, 60 + 1. The short time below keeps the day
    // as hours, 24 + 1.
    EXPECT_EQ(TimeSpanExtension::ToTimerString(time), "61:02");
    EXPECT_EQ(TimeSpanExtension::ToShortTimeString(time), "25:01:02");
}

TEST(NumericExtension, CutsDigits) {
    EXPECT_FLOAT_EQ(NumericExtension::Cut(1.239f, 2), 1.23f);
    // Cuts towards zero, so a negative number doesn't become -1.24.
    EXPECT_FLOAT_EQ(NumericExtension::Cut(-1.239f, 2), -1.23f);
    // In C++ -3 % 2 is -1, so a comparison with 1 would miss negative odd numbers.
    EXPECT_TRUE(NumericExtension::IsOdd(-3));
    // The center {2, 1} stays in place: half of the new size 8 x 4 is taken from it, which gives
    // {-2, -1}.
    EXPECT_EQ(RectExtension::ScaleSizeBy({0, 0, 4, 2}, 2), (Rect{-2, -1, 8, 4}));
}

}
