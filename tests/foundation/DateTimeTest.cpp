/*
 * Checks the calendar arithmetic of DateTime, its stored 64-bit form and its clock that can be
 * set. The time zone comes from the TZ variable, which needs a tzset after each change.
 */
#include "foundation/DateTime.h"

#include <cstdlib>
#include <ctime>
#include <gtest/gtest.h>

namespace GameFlow {

TEST(DateTime, IsStoredWithItsKindAndStaysTheSameInOtherTimeZones) {
    // POSIX counts the other way round: UTC-3 is three hours ahead of UTC, and UTC+2 below is two
    // hours behind.
    setenv("TZ", "UTC-3", 1);
    tzset();
    const DateTime utc(2021, 3, 5, 14, 7, 9, DateTime::Kind::Utc);
    EXPECT_EQ(utc.ToBinary(), 5249191518717387904);
    const DateTime local = utc.ToLocal();
    EXPECT_EQ(local, DateTime(2021, 3, 5, 17, 7, 9));
    const long long stored = local.ToBinary();
    // Both numbers hold the same UTC ticks, 637505500290000000. The kind is in the top bits: 2^62
    // is added for UTC, and -2^63 for local time.
    EXPECT_EQ(stored, -8585866536564775808);
    EXPECT_EQ(DateTime::FromBinary(utc.ToBinary()), utc);

    setenv("TZ", "UTC+2", 1);
    tzset();
    EXPECT_EQ(DateTime::FromBinary(stored), DateTime(2021, 3, 5, 12, 7, 9));
}

TEST(DateTime, AddsTimesAcrossMonths) {
    // 2024 is a leap year, so the hour leads to February 29 and not to March.
    const DateTime time = DateTime(2024, 2, 28, 23, 30, 0, DateTime::Kind::Local).AddHours(1);
    EXPECT_EQ(time, DateTime(2024, 2, 29, 0, 30));
    EXPECT_EQ(time.GetDate().AddDays(1), DateTime(2024, 3, 1));
    EXPECT_EQ(time.GetDate().GetKind(), DateTime::Kind::Local);
    EXPECT_EQ(time.GetYear() * 10000 + time.GetMonth() * 100 + time.GetDay(), 20240229);
    // A difference is in seconds.
    EXPECT_EQ(time - time.AddMinutes(-1), 60);
    EXPECT_EQ(DateTime(), DateTime(1, 1, 1));
}

TEST(DateTime, TheClockCanBeSet) {
    DateTime::SetNow(DateTime(2030, 1, 2, 1, 59, 58, DateTime::Kind::Local));
    EXPECT_EQ(DateTime::Today(), DateTime(2030, 1, 2));
    EXPECT_EQ(DateTime::Now().GetMinute(), 59);
}

}
