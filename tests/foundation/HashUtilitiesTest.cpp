/*
 * Compares digests with known results and checks that device ids are made from the uuid regardless
 * of case.
 */
#include "foundation/HashUtilities.h"

#include "tests/EngineTest.h"

#include "engine/device/Device.h"
#include "services/platform/DeviceInfo.h"

namespace GameFlow {

TEST(HashUtilities, HashesTextsOfAnyLength) {
    EXPECT_EQ(HashUtilities::Sha1Hash("abc", "salt"), "99198dfc48e034c66356183f854eb322f607c1dd");
    EXPECT_EQ(HashUtilities::Sha1Hash(""), "da39a3ee5e6b4b0d3255bfef95601890afd80709");
    EXPECT_EQ(HashUtilities::Sha1Hash(std::string(1000000, 'a')), "34aa973cd4c4daa4f61eeb2bdbad27316534016f");
    // The second text is appended to the first: this is the MD5 of "abc".
    EXPECT_EQ(HashUtilities::Md5Hash("a", "bc"), "900150983cd24fb0d6963f7d28e17f72");
    EXPECT_EQ(HashUtilities::Hash("abc", "", engine::DigestKind::Sha256),
              "ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad");
    // Here the second text is the key, and the result is Base64 instead of hexadecimal digits.
    EXPECT_EQ(HashUtilities::SHA256HMAC("what do ya want for nothing?", "Jefe"),
              "W9zBRr9gdU5qBCQmCJV1x1oAPwidJzmDnexYuWTsOEM=");
}

TEST(DeviceInfo, TheDeviceIdIgnoresUpperAndLowerCase) {
    std::vector<std::string> ids;
    for (const char* uuid : {"5F3A", "5f3a", "77"}) {
        // Each pass has its own loop and device. The loop is never advanced, so the id has to
        // arrive during the request.
        const engine::Loop loop;
        const engine::Device device({.id = uuid});
        DeviceInfo::RequestDeviceId([&](const std::string& id) { ids.push_back(id); });
    }
    EXPECT_EQ(ids[0], ids[1]);
    EXPECT_NE(ids[0], ids[2]);
    // As long as a SHA-1 in hexadecimal digits.
    EXPECT_EQ(ids[0].size(), 40u);
}

}
