/*
 * Checks that a timer reports whole seconds without repeating any, even for very long times.
 */
#include "progress/GUITimer.h"

#include "engine/core/Component.h"

#include <gtest/gtest.h>

namespace GameFlow {
namespace {

TEST(GUITimerTest, ReportsEachSecondAndTheEndOnce) {
    GUITimer timer;
    std::vector<int> told;
    timer.OnTimerChanged.Add(&told, [&](int seconds) { told.push_back(seconds); });
    timer.InitializeTimer(2.02f, true);
    // The first four steps use 1.14 of 2.02 seconds, the fifth ends the timer, and the last must
    // report nothing.
    for (const float step : {0.0f, 0.04f, 0.5f, 0.6f, 5.0f, 5.0f})
        timer.UpdateTimer(step);
    EXPECT_EQ(told, (std::vector{2, 1, 0}));
    EXPECT_FALSE(timer.IsTimerActive());
}

TEST(GUITimerTest, CountsTheSecondsOfAWholeMonth) {
    GUITimer timer;
    std::vector<int> told;
    timer.OnTimerChanged.Add(&told, [&](int seconds) { told.push_back(seconds); });
    timer.InitializeTimer(30 * 86400, true);
    // Near 2592000 a float has steps of 0.25, so taking 1/60 from it would change nothing.
    for (int frame = 0; frame < 90; ++frame)
        timer.UpdateTimer(1 / 60.0f);
    EXPECT_EQ(told, (std::vector{30 * 86400, 30 * 86400 - 1}));
}

}
}
