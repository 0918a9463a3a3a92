/*
 * Captures the error output and compares it with the formatted message.
 */
#include "foundation/CustomDebug.h"

#include <gtest/gtest.h>

namespace GameFlow {

TEST(CustomDebug, OnlyLogsInBuildsForDevelopers) {
    testing::internal::CaptureStderr();
    // Inserted values aren't searched for placeholders again, so the first argument stays "{1}".
    CustomDebug::LogErrorFormat("{1} of {0} cups, {1}!", {"{1}", "two"});
    const std::string said = testing::internal::GetCapturedStderr();
    EXPECT_EQ(said, CustomDebug::IsEnabled() ? "Debug: Error: two of {1} cups, two!\n" : "");
}

}
