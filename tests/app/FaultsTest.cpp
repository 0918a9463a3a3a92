/*
 * Runs the game as a process of its own, with something wrong in its environment, options or data
 * folder, and compares its log and its end with what is expected. Play starts the program through
 * the shell and condenses the output to a few lines. The tests prepare a temporary folder first,
 * and the fixture removes it afterwards. The test of the sound device needs no process: it opens
 * an AudioDevice directly.
 */
#include "tests/EngineTest.h"

#include "engine/audio/AudioDevice.h"
#include "engine/device/Store.h"

#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <SDL.h>
#include <unistd.h>

namespace app {
namespace {

using engine::Lines;

/// Starts the players' version of the game, with something missing or broken.
class FaultsTest : public testing::Test {
protected:
    // Does nothing if the folder was never made, as in the test of the sound device.
    ~FaultsTest() override { std::filesystem::remove_all(folder); }

    /// Whether a line of the log is for developers only, or is written at each start.
    static bool IsRoutine(std::string_view line) {
        return line.starts_with("Debug") || line.starts_with("[") || line.starts_with("GDPR answer");
    }

    /// Runs the game and returns the lines of its log that aren't routine, followed by "played" or "failed".
    static Lines Play(const std::string& environment, const std::string& options) {
        // The link leads to the running test program, so the game is found beside it, whatever the
        // working directory is.
        const std::filesystem::path game =
            std::filesystem::read_symlink("/proc/self/exe").parent_path() / "tanks";
        // The variables set by env reach the game only, not the tests. 2>&1 sends errors into the
        // same pipe as the other output.
        const std::string command = "env " + environment + " '" + game.string() + "' " + options + " 2>&1";
        Lines lines;
        FILE* const output = popen(command.c_str(), "r");
        // fgets keeps the newline, so each line is cut there to be comparable with the expected
        // text.
        for (char line[1000]; std::fgets(line, sizeof line, output);)
            if (!IsRoutine(line))
                lines.emplace_back(line, std::string_view(line).find('\n'));
        // pclose waits for the game to end and returns its status, where 0 means success. The
        // outcome is thus the last line of the list.
        lines.push_back(pclose(output) == 0 ? "played" : "failed");
        return lines;
    }

    // The process number keeps test programs that run at the same time apart. Tests in one process
    // share the name, so each must leave nothing behind.
    const std::string folder = std::filesystem::temp_directory_path() / ("faults" + std::to_string(getpid()));
    const std::string quoted = "'" + folder + "'";
};

TEST_F(FaultsTest, EachFaultIsReportedInOneClearLine) {
    {
        engine::Store store(folder);
        store.SetInt("coins", 5);
    }
    std::ofstream(folder + "/store.sqlite") << "This is no store";
    const std::string hidden = "SDL_VIDEODRIVER=offscreen";
    const std::string brief = "--size 320x180 --frames 3 --data ";
    // The order matters: "mended" uses the same folder as "a damaged store" and expects no
    // complaint, so the run before it must have left a usable store.
    const struct {
        const char* name;
        std::string environment;
        std::string options;
        Lines expected;  // The beginning of each line that is expected in the log.
    } cases[] = {
        {"nothing is wrong", hidden, brief + quoted + "/new", {"played"}},
        {"no network", hidden, brief + quoted + "/new --offline", {"There is no network", "played"}},
        {"a disk that cannot be written",
         hidden,
         brief + "/proc/tea",
         {"Error: Nothing will be saved", "played"}},
        {"a damaged store", hidden, brief + quoted, {"Error: The player's data is damaged", "played"}},
        {"mended", hidden, brief + quoted, {"played"}},
        {"no display", hidden, "--data " + quoted, {"There is no display", "failed"}},
        {"a picture that cannot be written",
         hidden,
         "--frames 1 --picture /proc/tea.png",
         {"/proc/tea.png cannot", "failed"}},
        {"a misspelled option", hidden, "--ofline", {"--ofline is no option", "failed"}},
        {"a misspelled template",
         hidden,
         "--frames 1 --show MainMenuWindwo",
         {"There is no template MainMenuWindwo", "failed"}},
    };
    for (const auto& [name, environment, options, expected] : cases) {
        Lines found = Play(environment, options);
        // Cuts a matching line down to its expected beginning, so that whole lists can be
        // compared. A missing or additional line still makes the lists differ.
        for (std::size_t i = 0; i < std::min(found.size(), expected.size()); ++i)
            if (found[i].starts_with(expected[i]))
                found[i] = expected[i];
        EXPECT_EQ(found, expected) << name;
    }
}

TEST_F(FaultsTest, OtherUsersCannotReadThePlayersData) {
    namespace fs = std::filesystem;
    const auto isPrivate = [&](const std::string& name) {
        // Any right beyond the owner's counts: 0700 and 0600 pass, while 0755 leaves 0055 and
        // fails. A missing file has unknown permissions, which fail too.
        return (fs::status(folder + name).permissions() & ~fs::perms::owner_all) == fs::perms::none;
    };
    // Both folders exist with open rights before the game starts. It must close its own one, but
    // leave the one named by --data as it is and protect just the files in it.
    for (const char* name : {"/tanks-for-tea", "/shared"}) {
        fs::create_directories(folder + name);
        fs::permissions(folder + name, fs::perms(0755));
    }
    // The run without --data finds its folder through XDG_DATA_HOME, which leads to tanks-for-tea
    // in the test's folder.
    for (const std::string& data :
         {std::string(), " --data " + quoted + "/new", " --data " + quoted + "/shared"})
        Play("SDL_VIDEODRIVER=offscreen XDG_DATA_HOME=" + quoted, "--size 320x180 --frames 3" + data);
    EXPECT_TRUE(isPrivate("/tanks-for-tea"));
    EXPECT_TRUE(isPrivate("/new"));
    EXPECT_FALSE(isPrivate("/shared")) << "the game doesn't change a folder that existed before";
    EXPECT_TRUE(isPrivate("/shared/store.sqlite"));
    EXPECT_TRUE(isPrivate("/shared/store-copy.sqlite"));
}

TEST_F(FaultsTest, TheGameIsSilentWithoutASoundDevice) {
    // Limits OpenAL Soft to a single driver, which is expected to find no device. It must be set
    // before the device is opened.
    setenv("ALSOFT_DRIVERS", "oss", 1);
    testing::internal::CaptureStderr();
    EXPECT_FALSE(engine::AudioDevice(engine::AudioOutput::Speakers).IsOpen());
    EXPECT_EQ(testing::internal::GetCapturedStderr(), "There is no sound device: the game is silent.\n");
}

}
}
