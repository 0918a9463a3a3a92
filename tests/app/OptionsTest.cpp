/*
 * Checks how Options reads the command line, where it saves progress and which arguments it
 * refuses. Most tests pass a list of words to Options::Read and look at the resulting fields. The
 * test of the home folder changes the environment of the test process instead, since GetOwnFolder
 * depends on it.
 */
#include "app/Options.h"
#include "tests/EngineTest.h"

#include <cstdlib>
#include <pwd.h>
#include <unistd.h>

namespace app {

TEST(OptionsTest, ReadsTheCommandLine) {
    // "Popup" belongs to no option and so becomes the template to show. The value of --set may be
    // negative.
    const Options options = Options::Read({"--size", "2340x1080", "Popup", "--tap", "3,4", "--offline",
                                           "--device", "second", "--picture", "a.png", "--set", "coins=-3"});
    EXPECT_EQ(options.size, (engine::Vec2{2340, 1080}));
    EXPECT_EQ(options.show, "Popup");
    EXPECT_EQ(options.taps, (std::vector<engine::Vec2>{{3, 4}}));
    EXPECT_EQ(options.saved, (std::vector<std::pair<std::string, int>>{{"coins", -3}}));
    EXPECT_EQ(options.device.reachability, engine::Reachability::None);
    EXPECT_EQ(options.device.id, "second");
    EXPECT_EQ(options.device.dataFolder, "") << "a picture doesn't change the player's progress";
    EXPECT_NE(Options::Read({}).device.dataFolder, "");
}

TEST(OptionsTest, AcceptsHttpAndSocketAddressesOfServers) {
    // All three spellings lead to the same address: ws becomes http, and a bare host gets http in
    // front. In the same way wss becomes https, so the connection stays encrypted.
    for (const char* address : {"http://tea:8080", "ws://tea:8080", "tea:8080"})
        EXPECT_EQ(Options::Read({"--server", address}).device.server, "http://tea:8080");
    EXPECT_EQ(Options::Read({"--server", "wss://tea"}).device.server, "https://tea");
}

TEST(OptionsTest, SavesTheProgressInTheHomeFolderOfTheUser) {
    // The user database is the fallback for a HOME that is empty or missing. getpwuid returns null
    // for a user without an entry.
    const passwd* user = getpwuid(getuid());
    const std::string home = user ? user->pw_dir : "";
    // XDG_DATA_HOME counts only as an absolute path: "data" is relative, so with HOME at "/tea"
    // the result is "/tea/.local/share/tanks-for-tea".
    const struct {
        const char* data;  // XDG_DATA_HOME
        const char* home;  // HOME
        std::string expected;
    } cases[] = {
        {"/data", "/tea", "/data"},
        {nullptr, "/tea", "/tea/.local/share"},
        {"", "/tea", "/tea/.local/share"},
        {"data", "/tea", "/tea/.local/share"},
        {nullptr, "", home + "/.local/share"},
        {nullptr, nullptr, home + "/.local/share"},
    };
    for (const auto& [data, ownHome, expected] : cases) {
        // A null pointer stands for a variable that isn't set, which is a different case from an
        // empty one.
        data ? setenv("XDG_DATA_HOME", data, 1) : unsetenv("XDG_DATA_HOME");
        ownHome ? setenv("HOME", ownHome, 1) : unsetenv("HOME");
        EXPECT_EQ(Options::GetOwnFolder(), expected + "/tanks-for-tea");
    }
    unsetenv("XDG_DATA_HOME");
    // The help writes the home folder as "~", so with this HOME both texts are the same.
    setenv("HOME", "~", 1);
    EXPECT_NE(std::string(Options::Help).find(Options::GetOwnFolder()), std::string::npos)
        << "players who want to delete their data look for the folder in --help";
}

TEST(OptionsTest, RefusesWrongOptions) {
    // Among them are unknown names, missing values and trailing letters. 9999999999 is refused
    // because it exceeds the largest int, 2147483647.
    const std::vector<std::string> cases[] = {
        {"--picure", "a.png"}, {"--size"},         {"--size", "wide"},           {"--size", "0x9"},
        {"--frames", "-1"},    {"--size", "9x9x"}, {"--frames", "many"},         {"--size", "9e9x9"},
        {"--tap", "3"},        {"--set", "coins"}, {"--set", "coins=9999999999"}};
    for (const auto& arguments : cases)
        EXPECT_THROW(Options::Read(arguments), std::invalid_argument) << arguments.back();
}

}
