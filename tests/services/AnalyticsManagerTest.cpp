/*
 * Checks which analytics services receive an event, with what data, and in what order their parts
 * start. Events go through AnalyticsManager or straight to one service, the calls end up as text
 * lines in the journal, and the tests search those lines for pieces of JSON. The fixture binds the
 * backends and services before a test touches AnalyticsManager. Some tests pick a journal line by
 * its index or take the last one, so an additional line written in between can make them fail.
 */
#include "foundation/kinds/LevelType.h"
#include "tests/EngineTest.h"

#include "engine/device/Device.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/views/UIManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "services/analytics/AppMetricaServiceImplementor.h"
#include "services/analytics/AppsFlyerAnalyticsServiceImplementor.h"
#include "services/analytics/firebase/FirebaseManager.h"
#include "services/analytics/FirebaseAnalyticsServiceImplementor.h"
#include "services/platform/IAnalyticsBackend.h"

namespace GameFlow {

class AnalyticsManagerTest : public engine::EngineTest {
protected:
    AnalyticsManagerTest() {
        engine::Container& container = loop.GetScene().GetContainer();
        container.Bind(IAnalyticsBackend::Create());
        container.Bind(ISecondAnalytics::Create());
        container.Bind(IAttribution::Create());
        container.BindSingle<FirebaseManager>();
        container.BindSingle<FirebaseAnalyticsServiceImplementor>();
        container.BindSingle<AppMetricaServiceImplementor>();
        container.BindSingle<QJAppsFlyerSettings>();
        container.BindSingle<AppsFlyerAnalyticsServiceImplementor>();
        // Comes last, so that lines written while the container is filled cannot shift the indexes
        // that the tests use, such as at(1).
        Journal::Clear();
    }

    /// Returns the names of the analytics services that have received an event, in their order.
    static std::string GetListeners(const std::string& event) {
        std::string listeners;
        // The name of a service starts at column 12 of a line and ends before the next quote. A
        // space follows each name and repeats are kept, so two events sent to one service give its
        // name twice.
        for (const std::string& line : Journal::GetLines())
            if (line.find("\"call\":\"" + event + "\"") != std::string::npos)
                listeners += line.substr(12, line.find('"', 12) - 12) + " ";
        return listeners;
    }

    engine::Device device;
    engine::Store& store = device.store;
};

TEST_F(AnalyticsManagerTest, SendsEventsWithThePlayersDataToTheChosenServices) {
    using enum AnalyticsProcessors;
    ProgressManager::Instance().Coins = 512;
    store.SetInt("sound_key", 0);
    // The mask names two services, but the event also reaches "analytics", while AppMetrica, bound
    // but not named, gets nothing.
    AnalyticsManager::Instance().SendEvent("tea", {{"cups", 3}}, Firebase | Appsflyer);
    EXPECT_EQ(GetListeners("tea"), "analytics firebase appsflyer ");
    // Line 0 of the journal reports the play time, and line 1 the event "tea".
    const std::string& line = Journal::GetLines().at(1);
    // The coins and the sound switch come from the values set above. Music was not set and counts
    // as on, and the level number is an empty text before the test sets a level type.
    for (const char* part : {R"("cups":3)", R"("soft_balance":512)", R"("sound_settings":0)",
                             R"("music_settings":1)", R"("level_number":"")"})
        EXPECT_NE(line.find(part), std::string::npos) << part << " in " << line;

    LevelManager::Instance().currentLevelType = LevelType::StoryLevel;
    // Without a mask the event goes to "analytics" alone. With StoryLevel as the level type, the
    // level number is a bare 1 instead of an empty text.
    AnalyticsManager::Instance().SendEvent("more tea");
    EXPECT_EQ(GetListeners("more tea"), "analytics ");
    EXPECT_NE(Journal::GetLines().back().find(R"("level_number":1)"), std::string::npos);
}

TEST_F(AnalyticsManagerTest, NumbersKeepAllTheirDigitsInTexts) {
    // Both numbers catch a careless conversion: with six digits the first would become
    // 1.23457e+09, and 0.1f widened to a double would show as 0.10000000149. AppsFlyer gets
    // numbers as quoted texts, unlike the bare 3 in the test above.
    AnalyticsManager::Instance().SendEvent("tea", {{"cups", 1234567890.5}, {"sugar", 0.1f}},
                                           AnalyticsProcessors::Appsflyer);
    const std::string& line = Journal::GetLines().back();
    for (const char* part : {R"("cups":"1234567890.5")", R"("sugar":"0.1")"})
        EXPECT_NE(line.find(part), std::string::npos) << part << " in " << line;
}

TEST_F(AnalyticsManagerTest, BothKindsOfWindowsAreReportedAlike) {
    UIManager& views = root.Add<UIManager>();
    loop.GetScene().GetContainer().Bind(views);
    // Creates the manager and lets a frame pass before anything is reported, so that it is there
    // to hear the events of the windows.
    AnalyticsManager::Instance();
    Advance(1);
    const auto report = [](auto& windows) {
        windows.OnPopupShow(WidgetType::Window, "garage", "");
        windows.OnPopupHide(WidgetType::Window, "garage", "", "close");
        windows.OnPopupHide(WidgetType::Popup, "tea", "thirst", "drunk");
    };
    report(views);
    report(UiManager::Instance());
    // One report makes three calls, but yields one open_window and one pop_up for three services.
    // The names appear twice because both managers report.
    EXPECT_EQ(GetListeners("open_window"), "analytics firebase appmetrica analytics firebase appmetrica ");
    EXPECT_EQ(GetListeners("pop_up"), "analytics firebase appmetrica analytics firebase appmetrica ");
}

TEST_F(AnalyticsManagerTest, EarnedCoinsAreReportedOnce) {
    // All four amounts reach 2000, yet soft_2k_reached is sent once. The jump from 2000.5 to 5000
    // passes several marks in one call, and none of them may be left out.
    for (const float coins : {2000.0f, 2000.5f, 2000.5f, 5000.0f})
        AnalyticsManager::Instance().SendEventsEarnedCoins(coins);
    EXPECT_EQ(GetListeners("soft_2k_reached"), "analytics appsflyer ");
    EXPECT_EQ(GetListeners("soft_3k_reached"), "analytics appsflyer ");
    EXPECT_EQ(GetListeners("soft_4k_reached"), "analytics appsflyer ");
}

TEST_F(AnalyticsManagerTest, TheEndOfTheGameReportsThePlayTime) {
    ProgressManager::Instance();
    // Switching off the object that owns the manager plays the end of the game.
    AnalyticsManager::Instance().GetOwner().SetActive(false);
    EXPECT_EQ(GetListeners("SetUserProperty"), "firebase ");
}

TEST_F(AnalyticsManagerTest, TheStepsOfTheStartAreNumberedAndTimed) {
    const auto analytics = ISecondAnalytics::Create();
    AppMetricaServiceImplementor service(*analytics);
    for (int step = 1; step <= 10; ++step) {
        service.SendTechnicalEvent("_step");
        Advance(1, 0.0125);
    }
    const auto contains = [](std::size_t line, const std::string& text) {
        return Journal::GetLines().at(line).find(text) != std::string::npos;
    };
    // Each event writes two lines into the journal: the event, and the request to send it.
    EXPECT_TRUE(contains(0, R"("step_name":"01_step","first_launch":1,"step_time":0)"));
    // A frame of 0.0125 seconds lasts 12.5 milliseconds, of which 12 are reported. The first step
    // has no predecessor and reports 0.
    EXPECT_TRUE(contains(2, R"("step_name":"02_step","first_launch":1,"step_time":12)"));
    EXPECT_TRUE(contains(18, R"("step_name":"10_step")"));
}

TEST_F(AnalyticsManagerTest, PartsOfTheMainServiceStartInOrderAndAnswerAllRequests) {
    /// An analytics backend whose library lacks something that it needs. The backend records all calls.
    struct PoorBackend : IAnalyticsBackend {
        engine::Task<std::string> CheckDependencies() override {
            calls.push_back("dependencies");
            // This text comes back in the error message that the manager logs below.
            co_return "no kettle";
        }
        void SetCollectionEnabled(bool isEnabled) override { calls.push_back(isEnabled ? "on" : "off"); }
        void LogEvent(const std::string& name, const AnalyticsParameters&) override { calls.push_back(name); }
        void SetUserProperty(const std::string& name, const std::string&) override { calls.push_back(name); }
        void SetUserId(const std::string& id) override { calls.push_back(id); }
        void SetCrashKey(const std::string& key, const std::string&) override { calls.push_back(key); }
        void SetCrashUserId(const std::string& id) override { calls.push_back(id); }
        void LogException(const std::string& message) override { calls.push_back(message); }
        engine::Lines calls;
    } backend;
    FirebaseManager manager(backend);
    manager.Initialize();  // Must fail, because SetUserConsent has to be called first.
    // The refused start does not touch the backend: its exact list of calls further down has no
    // trace of it.
    EXPECT_EQ(errors, engine::Lines{"You should call SetUserConsent method before Initialize!"});
    EXPECT_EQ(GetListeners("Close"), "game ");

    FirebaseAnalyticsServiceImplementor service(manager);
    service.SetDeviceId("cup");
    // The device id was given before the start, yet it reaches the backend last, after collection
    // is on and the dependencies are checked. A failed check still lets the start finish and the
    // id go out.
    const engine::Task<> start = service.Initialize();
    Advance(2);
    EXPECT_TRUE(start.IsFinished());
    EXPECT_EQ(backend.calls, (engine::Lines{"on", "dependencies", "cup"}));
    EXPECT_EQ(errors.back(), "Could not resolve all Firebase dependencies: no kettle");

    manager.SetUserConsent(false);
    EXPECT_EQ(backend.calls.back(), "off");

    // Both variables start with values that the answers must overwrite. This proves that the
    // callbacks run, and that they do so before SignIn and GetUserData return. After the failed
    // check the answers are false and an empty text, so callers are not left waiting.
    bool isSignedIn = true;
    std::string data = "old";
    manager.SignIn(
        "me", [&](bool result) { isSignedIn = result; });
    manager.GetUserData([&](const std::string& result) { data = result; });
    manager.LogException(std::runtime_error("spilled"));
    EXPECT_FALSE(isSignedIn);
    EXPECT_EQ(data, "");
    EXPECT_EQ(backend.calls.back(), "spilled");
}

}
