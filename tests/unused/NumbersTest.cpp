/*
 * Checks small number helpers: solvers for polynomials, a random source that avoids recent
 * numbers, and a vector of integers that can be read from text.
 */
#include "unused/helpers/CubicFunction.h"
#include "unused/helpers/QuadraticFunction.h"
#include "unused/helpers/StackRandomizer.h"
#include "unused/helpers/Vector2i.h"

#include <gtest/gtest.h>
#include <map>
#include <set>

namespace GameFlow {

TEST(Polynomials, FindTheirRealRoots) {
    // The coefficients begin with the highest power, so {1, 0, -1, 0} is x^3 - x. The roots are in
    // the order in which the solvers return them, which is not sorted. Complex roots are left out:
    // x^3 - 8 gives just 2.
    const std::map<std::vector<float>, std::vector<float>> rootsByFactors = {
        {{1, 0, -1, 0}, {-1, 1, 0}},
        {{2, -12, 22, -12}, {1, 3, 2}},
        {{1, 0, 0, -8}, {2}},
        {{1, 0, -5, 0, 4}, {2, -2, 1, -1}},
        {{1, -10, 35, -50, 24}, {4, 1, 3, 2}},
        {{1, -11, 41, -61, 30}, {5, 3, 2, 1}},
    };
    for (const auto& [f, expected] : rootsByFactors) {
        // Four coefficients make a cubic equation and five a quartic one, which QuadraticFunction
        // solves.
        const std::vector<float> roots = f.size() == 4
                                             ? CubicFunction::Solutions(f[0], f[1], f[2], f[3])
                                             : QuadraticFunction::Solutions(f[0], f[1], f[2], f[3], f[4]);
        ASSERT_EQ(roots.size(), expected.size());
        for (std::size_t i = 0; i < roots.size(); ++i)
            EXPECT_NEAR(roots[i], expected[i], 0.01) << f.size() << " factors, root " << i;
    }
}

TEST(StackRandomizer, DoesNotRepeatTheLastNumbers) {
    StackRandomizer three(5, 3, 5);
    const int first = three.GetRandomIndex();
    const int second = three.GetRandomIndex();
    const int third = three.GetRandomIndex();
    EXPECT_EQ(std::set({first, second, third}), std::set({5, 6, 7}));
    // There are three numbers and the last two are barred, so the fourth draw can only give the
    // oldest again.
    EXPECT_EQ(three.GetRandomIndex(), first);
    StackRandomizer one(1, 0);
    EXPECT_EQ(one.GetRandomIndex() + one.GetRandomIndex(), 0);
}

TEST(Vector2i, ReadsWhatItHasWritten) {
    // Extra spaces are ignored, but a comma does not separate and a third number makes the result
    // zero. A part that is not a number counts as 0 while the other is kept, as in "x 7".
    const std::map<std::string, Vector2i> vectors = {{"3  -4", {3, -4}}, {"  3   -4 ", {3, -4}}, {"3,-4", {}},
                                                     {"1 2 3", {}},      {"x 7", {0, 7}},        {"", {}}};
    for (const auto& [text, vector] : vectors)
        EXPECT_EQ(Vector2i::Parse(text), vector) << text;
    EXPECT_EQ(Vector2i::Parse(Vector2i{5, -6}.ToString()), (Vector2i{5, -6}));
    // The distance is the sum of both differences, 2 + 3, and not the length of the straight line.
    EXPECT_EQ(Vector2i::Distance({1, 1}, {-1, 4}), 5);
}

}
