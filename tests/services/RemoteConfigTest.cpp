/*
 * Checks how remote settings travel from a source through RemoteConfigService into the fields of
 * the running game. A test sets the values of FakeSource, a Run fetches them in its constructor,
 * and OnConfigUpdated announces later changes. Another Run in the same test plays the next start
 * of the game, because the file saved by the service outlives it. One test watches a real file
 * instead. The errors collected by the fixture show which texts were refused.
 */
#include "tests/GameTest.h"

#include "ads/DefaultAdvertisingTestData.h"
#include "services/platform/IRemoteConfigSource.h"
#include "services/remote_config/InGameAbTestData.h"
#include "services/remote_config/RemoteConfigService.h"

#include <filesystem>
#include <fstream>
#include <unistd.h>

namespace GameFlow {

using Values = IRemoteConfigSource::Values;

/// A source of remote settings whose values are set by the test.
struct FakeSource : IRemoteConfigSource {
    // An empty optional stands for a source that does not answer, as without a network. The task
    // finishes without waiting, so a Run has its values by the end of its constructor.
    engine::Task<std::optional<Values>> Fetch() override { co_return values; }
    std::optional<Values> values;
};

class RemoteConfigTest : public engine::GameTest {
protected:
    /// One run of the game: the service for remote settings is new, but saved files stay.
    struct Run {
        explicit Run(IRemoteConfigSource& source) : service(source) {
            // The callback is added first, so that a change found during the start is recorded
            // too. Binding the data before InitializeFireBase lets the fetched values reach it. A
            // change is kept as its values joined by spaces, without their names.
            service.abGroupDataChangedCallback.Add(this, [this](const auto& change) {
                std::string& text = changes.emplace_back();
                for (const auto& [name, value] : change)
                    text += (text.empty() ? "" : " ") + value;
            });
            service.Initialize();
            service.Bind(data);
            service.InitializeFireBase();
        }
        RemoteConfigService service;
        InGameAbTestData data;
        engine::Lines changes;
    };

    FakeSource source;
};

TEST_F(RemoteConfigTest, TheListOfSettingsIsCompleteAndAgreesWithTheGame) {
    InGameAbTestData data;
    DefaultAdvertisingTestData advertising;
    RemoteConfigService service(source);
    service.Initialize();
    const auto check = [&](auto& settings) {
        // Notes the names and values that the game starts with. Binding then writes those of the
        // service over them, and a pair that is not in the list reveals a default that differs
        // between the two. The order of the settings does not matter.
        engine::Lines inGame;
        for (const RemoteConfigAttribute& setting : settings.GetRemoteAttributes())
            inGame.push_back(setting.GetKeyName() + " " + setting.ToJson());
        service.Bind(settings);
        for (const RemoteConfigAttribute& setting : settings.GetRemoteAttributes()) {
            EXPECT_TRUE(service.FindValue(setting.GetKeyName())) << setting.GetKeyName();
            EXPECT_TRUE(std::ranges::count(inGame, setting.GetKeyName() + " " + setting.ToJson()))
                << setting.GetKeyName();
        }
    };
    check(data);
    check(advertising);
    EXPECT_EQ(errors, engine::Lines{});
}

TEST_F(RemoteConfigTest, ATestGroupKeepsItsSettingsWithoutANetwork) {
    {
        // The source has no answer yet, so the defaults apply, and they are saved to the file.
        Run run(source);
        EXPECT_EQ(run.data.BattleCountUnlockOnlineMode, 10);
        EXPECT_EQ(run.changes, engine::Lines{});
        const std::string file = game.device.files.Read(RemoteConfigData::DataFilePath).value_or("");
        EXPECT_NE(file.find(R"({"key":"battleCountUnlockOnlineMode","value":"10"},)"
                            R"({"key":"battleCountForShowRateUs","value":"4"})"),
                  std::string::npos);
    }
    // The names of the test and the group combine to t1:b. The unknown name "tea" does not appear
    // in the reported change.
    source.values = {
        {"abTestName", "t1"}, {"abGroupName", "b"}, {"battleCountUnlockOnlineMode", "3"}, {"tea", "2"}};
    {
        Run run(source);
        EXPECT_EQ(run.data.BattleCountUnlockOnlineMode, 3);
        EXPECT_EQ(run.changes, engine::Lines{"Add t1:b battleCountUnlockOnlineMode_3"});
        EXPECT_EQ(run.service.GetAbGroup(), "t1:b");
        (*source.values)["minutesBetweenFreeChest"] = "8";
        // The source now names a setting that it did not name before, which is not enough to apply
        // it. Once a known setting changes from 3 to 4, the new one goes from 6 to 8 with it.
        source.OnConfigUpdated();
        EXPECT_EQ(run.data.minutesBetweenFreeChest, 6) << "a new name alone waits";
        (*source.values)["battleCountUnlockOnlineMode"] = "4";
        source.OnConfigUpdated();
        EXPECT_EQ(run.data.BattleCountUnlockOnlineMode, 4);
        EXPECT_EQ(run.data.minutesBetweenFreeChest, 8);
        EXPECT_EQ(run.changes.size(), 1u) << "told once";
    }
    source.values.reset();
    {
        // The source is silent, so the saved file supplies the 3 from the time of joining, and not
        // the later 4.
        Run run(source);
        EXPECT_EQ(run.data.BattleCountUnlockOnlineMode, 3) << "as when the player joined the group";
        EXPECT_EQ(run.service.GetAbGroup(), "none:none") << "nobody has said yet";
    }
    source.values = Values{{"minutesBetweenFreeChest", "9"}};
    {
        // An answer that names no group ends the membership: the setting of the group returns to
        // its default of 10.
        Run run(source);
        EXPECT_EQ(run.data.BattleCountUnlockOnlineMode, 10);
        EXPECT_EQ(run.data.minutesBetweenFreeChest, 9);
        EXPECT_EQ(run.changes, engine::Lines{"Add : minutesBetweenFreeChest_9"}) << "nobody names a group";
    }
}

TEST_F(RemoteConfigTest, InvalidValuesChangeNothing) {
    source.values = Values{{"battleCountUnlockOnlineMode", "10"}, {"needShowPlayInterstitials", "true"}};
    Run run(source);
    // A text is refused as a whole, even "3 cups", which starts with a number, and so is a number
    // beyond the range of an int. Six texts for two settings give the 12 errors below.
    for (const char* nonsense : {"", "three", "1e30", "nan", "99999999999999999999", "3 cups"}) {
        source.values =
            Values{{"battleCountUnlockOnlineMode", nonsense}, {"needShowPlayInterstitials", nonsense}};
        source.OnConfigUpdated();
        EXPECT_EQ(run.data.BattleCountUnlockOnlineMode, 10) << nonsense;
        EXPECT_TRUE(run.data.isNeedShowPlayInterstitials) << nonsense;
    }
    EXPECT_EQ(errors.size(), 12u);
    // Fractions are cut off towards zero, so -1.9 becomes -1, and the largest int still fits. A
    // flag may be written with a capital letter.
    for (const auto& [text, number] : {std::pair("4.0", 4), {"-1.9", -1}, {"2147483647", 2147483647}}) {
        source.values = Values{{"battleCountUnlockOnlineMode", text}, {"needShowPlayInterstitials", "False"}};
        source.OnConfigUpdated();
        EXPECT_EQ(run.data.BattleCountUnlockOnlineMode, number);
    }
    EXPECT_FALSE(run.data.isNeedShowPlayInterstitials);
}

struct Teapot {
    FIELDS(Teapot, void, cups, colour)
    int cups = 4;
    std::string colour = "blue";
};
struct Kitchen {
    std::vector<RemoteConfigAttribute> GetRemoteAttributes() {
        // The attributes point into this object, so it has to stay alive and in place while it is
        // bound.
        return {{"teapot", &teapot}, {"spoons", &spoons}};
    }
    Teapot teapot;
    int spoons = 3;
};

TEST_F(RemoteConfigTest, AJsonTextChangesOnlyTheFieldsThatItNames) {
    Kitchen kitchen;
    RemoteConfigService service(source);
    service.Initialize();
    source.values = Values{{"teapot", R"({"cups":6})"}};
    // The values arrive before the binding here, so Bind itself has to deliver them.
    service.InitializeFireBase();
    service.Bind(kitchen);
    EXPECT_EQ(kitchen.teapot.cups, 6);
    EXPECT_EQ(kitchen.teapot.colour, "blue");
    // The service does not know the name "spoons", so binding replaces the 3 of the game with
    // zero.
    EXPECT_EQ(kitchen.spoons, 0) << "nobody knows how many there are";
    EXPECT_FALSE(kitchen.GetRemoteAttributes().front().SetText(R"({"cups":)")) << "it breaks off";

    // From here on the service does not write to the kitchen, so the update to 1 leaves the 6 in
    // place.
    service.Unbind(&kitchen);
    source.values = Values{{"teapot", R"({"cups":1})"}};
    source.OnConfigUpdated();
    EXPECT_EQ(kitchen.teapot.cups, 6);
}

TEST_F(RemoteConfigTest, ADamagedFileOfTheGroupIsReplaced) {
    // The text stops after a comma and cannot be parsed. The service logs one error and starts
    // without a group.
    game.device.files.Write(RemoteConfigData::DataFilePath, R"({"abGroupName":"b",)");
    Run run(source);
    EXPECT_EQ(run.service.GetAbGroup(), "none:none");
    EXPECT_EQ(errors.size(), 1u);
}

TEST_F(RemoteConfigTest, AChangedFileChangesTheRunningGame) {
    // The process id keeps test processes that run side by side from sharing one file.
    const auto path =
        std::filesystem::temp_directory_path() / ("remote" + std::to_string(getpid()) + ".json");
    const auto write = [&](const char* text) {
        // The temporary stream closes at the end of this statement, so the text is in the file
        // before the frames pass in which the source can notice it.
        std::ofstream(path) << text;
        Advance(70);
    };
    write(R"({"battleCountUnlockOnlineMode": 5})");
    game.device.options.remoteConfig = path;
    const auto file = IRemoteConfigSource::Create();
    Run run(*file);
    write(R"({"battleCountUnlockOnlineMode": 3, "stateStoryModeChapters": {"0": 1}})");
    EXPECT_EQ(run.data.BattleCountUnlockOnlineMode, 3);
    EXPECT_EQ(run.data.stateStoryModeChapters, R"({"0":1})");
    // Four unusable texts follow. The empty one is passed over, and the others, one cut off, one
    // that is no object and one overlong, account for the three errors. None of them replaces the
    // 3.
    write("");
    write("{\"battleCountUnlockOnlineMode\": ");
    write("[1, 2]");
    write((R"({"battleCountUnlockOnlineMode": 9, "tea": ")" + std::string(2'000'000, 'a') + "\"}").c_str());
    EXPECT_EQ(run.data.BattleCountUnlockOnlineMode, 3);
    EXPECT_EQ(errors.size(), 3u) << "an empty file is still being written";
    // The misspelt name is reported together with the known name closest to it, while the valid
    // setting beside it still applies.
    write(R"({"battleCountUnlockOnlineMode": 7, "minutesBetweenFreeChests": 3})");
    EXPECT_EQ(run.data.BattleCountUnlockOnlineMode, 7);
    EXPECT_NE(errors.back().find("did you mean \"minutesBetweenFreeChest\"?"), std::string::npos);
    EXPECT_EQ(run.changes, engine::Lines{}) << "the next run plays as before";
    std::filesystem::remove(path);
}

}
