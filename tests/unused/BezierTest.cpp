/*
 * Checks points on curves against values worked out by hand.
 */
#include "unused/helpers/Bezier.h"

#include <gtest/gtest.h>

namespace Modules::General::HelperClasses {

using engine::Vec3;

TEST(Bezier, CurvesIncludeTheEndButNotTheStart) {
    const Vec3 end{4, 0, 0};
    EXPECT_EQ(Bezier::GetLinearCurve({}, end, 4),
              (Bezier::Curve{{1, 0, 0}, {2, 0, 0}, {3, 0, 0}, {4, 0, 0}}));
    // At t = 0.5 the pivot weighs 2 * 0.5 * 0.5 = 0.5, so y = -0.5 means a pivot at (1, -1, 0).
    EXPECT_EQ(Bezier::GetQuadraticCurve({}, {2, 0, 0}, 1.0f, 2), (Bezier::Curve{{1, -0.5f, 0}, {2, 0, 0}}));
    EXPECT_EQ(Bezier::GetQuadraticCurve({}, end, 0.0f, 2), Bezier::GetLinearCurve({}, end, 2));
    const Vec3 pivot{2, 4, 0};
    // Here the middle has the height of a quadratic curve, 0.5 * 4 = 2; the cubic point below
    // weighs its two pivots 3/8 each, which gives 3.
    EXPECT_EQ(Bezier::GetCubicCurve({}, end, pivot, pivot, 2), (Bezier::Curve{{2, 2, 0}, {4, 0, 0}}));
    EXPECT_EQ(Bezier::GetCubicPoint({}, end, {0, 4, 0}, {4, 4, 0}, 0.5f), (Vec3{2, 3, 0}));
}

}
