#include "battle/terrain/BezierSpline.h"

#include <array>
#include <gtest/gtest.h>

namespace GameFlow {
namespace {

// The curve has two arcs: the first one goes up and down, the second one down and up.
TEST(BezierSplineTest, GoesThroughEveryThirdPoint) {
    BezierSpline spline;
    spline.SetPoints(
        std::array<Vec2, 7>{{{0, 0}, {0, 40}, {60, 40}, {60, 0}, {60, -40}, {120, -40}, {120, 0}}});
    EXPECT_EQ(spline.GetCurveCount(), 2);
    for (const auto& [t, point] : {std::pair(-1.0f, Vec2{0, 0}),
                                   {0.25f, {30, 30}},
                                   {0.5f, {60, 0}},
                                   {0.75f, {90, -30}},
                                   {2.0f, {120, 0}}})
        EXPECT_EQ(spline.GetPoint(t), point) << t;
    EXPECT_EQ(spline.GetDirection(0.25f), Vec2(1, 0));
    EXPECT_EQ(spline.GetNormale(0.5f), Vec2(1, 0)) << "to the left of its way down";
}

}
}
