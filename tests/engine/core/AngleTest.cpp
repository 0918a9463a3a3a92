#include "engine/core/Vec3.h"

#include <gtest/gtest.h>

namespace engine {

// For each of these numbers, at least one C library or standard library rounds its own function differently.
TEST(Angle, AllDevicesCalculateTheSameLengthsAndAngles) {
    EXPECT_EQ((Vec3{15, 56, 8}).GetLength(), 58.5234985f);
    EXPECT_EQ(Atan2(49, 15), 1.27373207f);
    EXPECT_EQ((Vec2{15, 49}).GetAngle(), ToDegrees(1.27373207f));
    EXPECT_EQ((Vec2{1, 0}).GetRotated(7).y, 0.121869348f);
    EXPECT_EQ((Vec2{1, 0}).GetRotated(46.5f).x, 0.688354552f);
    EXPECT_EQ(Tan(ToRadians(29)), 0.55430907f);
}

}
