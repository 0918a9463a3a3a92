/*
 * Tests the services of a device on real files in a temporary folder that is removed after each
 * test. Events and sleep are passed in by hand through Handle and NoticeSleep. An open Device
 * locks its saved files, so tests let one end, as a temporary or in an inner block, before another
 * uses the same folder.
 */
#include "tests/EngineTest.h"

#include "engine/device/Device.h"
#include "engine/device/DeviceInfo.h"
#include "engine/device/Journal.h"
#include "engine/device/SteadyClock.h"

#include <filesystem>
#include <SDL.h>
#include <unistd.h>

namespace engine {

class DeviceTest : public testing::Test, protected LogCapture {
protected:
    ~DeviceTest() override { std::filesystem::remove_all(folder); }

    // The process id keeps test programs that run at the same time out of each other's folder.
    const std::string folder = std::filesystem::temp_directory_path() / ("device" + std::to_string(getpid()));
};

TEST_F(DeviceTest, TheIdStaysTheSameUnlessAnOptionSetsIt) {
    // The temporary Device ends with this statement and so releases the folder for the next one.
    const std::string id = Device({.dataFolder = folder}).GetId();
    EXPECT_EQ(id.size(), 32u);
    EXPECT_EQ(Device({.dataFolder = folder}).GetId(), id);
    EXPECT_EQ(Device({.dataFolder = folder, .id = "left player"}).GetId(), "left player");
    EXPECT_NE(Device().GetId(), id);
    std::filesystem::copy(folder, folder + "/copy");
    EXPECT_NE(Device({.dataFolder = folder + "/copy"}).GetId(), id)
        << "two devices with one id can't play online";
}

TEST_F(DeviceTest, ChangesByHandlersOfOnPauseAreSaved) {
    struct Listener {
        void OnPause(bool isPaused) {
            // The bool adds 1 for a pause and 0 for its end, so the value counts pauses.
            Store::Get().SetInt("pauses", Store::Get().GetInt("pauses") + isPaused);
        }
    } listener;
    Device device({.dataFolder = folder});
    device.OnPause.Add(&listener, &Listener::OnPause);

    SDL_Event minimized{};
    minimized.type = SDL_WINDOWEVENT;
    minimized.window.event = SDL_WINDOWEVENT_MINIMIZED;
    device.Handle(minimized);
    // The game is paused already, so the same event must not call the handlers again: the saved
    // count stays 1.
    device.Handle(minimized);
    EXPECT_TRUE(device.IsPaused());

    // The saved files are locked, so this reads a copy, which contains what a crash would leave.
    std::filesystem::copy(folder, folder + "/copy");
    EXPECT_EQ(StoreFile(folder + "/copy").Open().at("pauses"), StoreFile::Value(1));
}

TEST_F(DeviceTest, AClosedLaptopCountsAsAPause) {
    Device device;
    std::vector<bool> pauses;
    device.OnPause.Add(this, [&](bool isPaused) { pauses.push_back(isPaused); });
    const double asleep = SteadyClock::GetSecondsAsleep();
    const double before = SteadyClock::Now();
    // The argument is the total time asleep. The first call finds 3600 new seconds and reports a
    // pause and its end, the second finds none. The clock moves on by the time asleep.
    device.NoticeSleep(asleep + 3600);
    device.NoticeSleep(asleep + 3600);
    EXPECT_EQ(pauses, (std::vector{true, false}));
    EXPECT_NEAR(SteadyClock::Now() - before, 3600, 1);
}

TEST_F(DeviceTest, FilesAreReplacedAndNamesOutsideOfTheFolderThrow) {
    // Without a folder, Files has to behave in the same way.
    for (const std::string& place : {folder, std::string()}) {
        Files files(place);
        EXPECT_EQ(files.Read("Remote/Data.json"), std::nullopt);
        EXPECT_TRUE(files.Write("Remote/Data.json", "old"));
        // Dots are allowed as long as the path stays inside the folder. The length of 4 is needed
        // because the text contains a null character.
        EXPECT_TRUE(files.Write("Remote/../Remote/Data.json", std::string("n\0w\n", 4)));
        EXPECT_EQ(files.Read("Remote/Data.json"), std::string("n\0w\n", 4));
        files.Delete("Remote/Data.json");
        EXPECT_EQ(files.Read("Remote/Data.json"), std::nullopt);
        for (const char* name : {"", "/etc/passwd", "../other", "a/../../other"}) {
            EXPECT_THROW(files.Write(name, "x"), std::exception) << name;
            EXPECT_THROW(files.Read(name), std::exception) << name;
        }
    }
    Files files(folder);
    EXPECT_TRUE(files.Write("Data.json", "old"));
    // New content goes to Data.json.new before it replaces the file. Linux reports a full disk for
    // writes to /dev/full, so the first step fails and the old content stays.
    std::filesystem::create_symlink("/dev/full", folder + "/Data.json.new");
    ASSERT_FALSE(files.Write("Data.json", "new")) << "the disk is full";
    EXPECT_EQ(files.Read("Data.json"), "old");
}

TEST_F(DeviceTest, NoticesArePlannedUntilTheyAreCancelled) {
    int gift = 0;
    {
        Device device({.dataFolder = folder});
        gift = device.notices.Schedule(1'900'000'000, "Daily\tgift", "Your gift\nis ready");
        device.notices.Schedule(1'900'000'001, "Tea", "It gets cold");
    }
    Device device({.dataFolder = folder});
    ASSERT_EQ(device.notices.GetPending().size(), 2u);
    // Tabs and line breaks turn into spaces.
    EXPECT_EQ(device.notices.GetPending()[0].title, "Daily gift");
    EXPECT_EQ(device.notices.GetPending()[0].text, "Your gift is ready");
    device.notices.Cancel(gift);
    // Cancelling an unknown notice does nothing.
    device.notices.Cancel(gift);
    ASSERT_EQ(device.notices.GetPending().size(), 1u);
    EXPECT_EQ(device.notices.GetPending()[0].text, "It gets cold");
    // The number of a cancelled notice is not given out again, so an old number can't cancel a new
    // notice.
    EXPECT_NE(device.notices.Schedule(0, "", ""), gift);
}

TEST_F(DeviceTest, OnlyWebPagesAreOpenedAndTheJournalRecordsThem) {
    Device device({.dataFolder = folder, .reachability = Reachability::None});
    Journal::Clear();
    // Refused with one error, and left out of the journal.
    device.OpenPage("file:///etc/passwd");
    device.OpenPage("https://example.com/?a=\"b\"");
    device.haptics.Play(Haptic::LightImpact);
    EXPECT_EQ(errors.size(), 1u);
    EXPECT_EQ(Journal::GetLines(),
              (Lines{R"({"service":"pages","call":"Open","address":"https://example.com/?a=\"b\""})",
                     R"({"service":"haptics","call":"LightImpact"})"}));
    EXPECT_EQ(device.GetReachability(), Reachability::None);
    EXPECT_GT(DeviceInfo::Get().memoryMB, 0);
}

}
