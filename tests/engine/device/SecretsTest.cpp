/*
 * Checks that a protected text opens only with the key in the folder of its device, and that
 * failures give an empty text instead of an exception.
 */
#include "engine/device/Device.h"
#include "engine/device/Secrets.h"
#include "tests/EngineTest.h"
#include "tests/TestFolder.h"

#include <filesystem>

namespace engine {

TEST(SecretsTest, ASecretCanBeOpenedOnlyOnItsDeviceAndUnchanged) {
    const TestFolder folder{{{"other", ""}}};
    std::string secret;
    {
        const Device device({.dataFolder = folder.path.string()});
        secret = Secrets::Protect("tea at five");
        EXPECT_NE(secret, Secrets::Protect("tea at five"));
        EXPECT_EQ(Secrets::Open(secret), "tea at five");
        // Only the owner may read and write the key.
        EXPECT_EQ(std::filesystem::status(folder.path / "key").permissions(), std::filesystem::perms(0600));
    }
    {
        const Device another;
        EXPECT_EQ(Secrets::Open(secret), "");
    }
    const Device device({.dataFolder = folder.path.string()});
    EXPECT_EQ(Secrets::Open(secret), "tea at five") << "after the next start";
    // Picks a letter that differs from the present one, so the secret is really changed.
    secret[20] = secret[20] == 'A' ? 'B' : 'A';
    for (const std::string& broken : {secret, std::string("tea at five"), std::string("===="), std::string()})
        EXPECT_EQ(Secrets::Open(broken), "");
}

}
