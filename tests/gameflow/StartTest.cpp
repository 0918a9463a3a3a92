/*
 * Starts the whole game and checks what state, stored progress, analytics and errors result, also
 * when services fail, the store is damaged or nothing can be written. A Run stands for one launch
 * of the game, and launches that use the same folder share the stored progress. Run::Start brings
 * the game to the menu; tests that need to step in earlier create the "Main" template themselves.
 * Some events are static and outlive a Run, so a test has to remove its own subscribers from them.
 */
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/TankType.h"
#include "tests/GameRunTest.h"

#include "battle/Level.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/container/Subject.h"
#include "engine/core/Instantiate.h"
#include "engine/device/Journal.h"
#include "foundation/audio/AudioController.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/DateTime.h"
#include "foundation/kinds/ApplicationEvent.h"
#include "foundation/windows/UiGeneralWidget.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIManager.h"
#include "gameflow/LevelManager.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"
#include "services/platform/IAnalyticsBackend.h"
#include "services/platform/IAttribution.h"
#include "services/remote_config/RemoteConfigService.h"
#include "ui/menu/MainMenuWindow.h"

#include <sys/resource.h>

#include <csignal>
#include <filesystem>
#include <fstream>

namespace GameFlow {

class StartTest : public engine::GameRunTest {
protected:
    /// Returns how often the game has sent this event to analytics with all these texts in it.
    static auto CountReports(const std::string& event, const engine::Lines& parts) {
        return std::ranges::count_if(
            engine::Journal::GetLines(),
            [&](const std::string& line) {
                // The quotation mark after the name keeps a longer event name with the same
                // beginning from matching. The parts may stand anywhere in the line, in any order.
                return line.find(R"("analytics","call":")" + event + '"') != std::string::npos &&
                       std::ranges::all_of(
                           parts,
                           [&](const std::string& part) { return line.find(part) != std::string::npos; });
            });
    }
};

TEST_F(StartTest, BothStartsLeadToTheMenuAndProgressIsKept) {
    {
        // The block ends this launch before the next one opens the same folder.
        Run run(folder);
        run.Start();
        ProgressManager& progress = ProgressManager::Instance();
        EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu);
        EXPECT_EQ(progress.Coins, 0);
        EXPECT_EQ(progress.Gems, 0);
        EXPECT_EQ(progress.MapLevel, 1);
        EXPECT_EQ(progress.TotalSessionsCount, 1);
        EXPECT_EQ(progress.FirstLaunchTime, DateTime::Today());
        EXPECT_EQ(engine::Store::Get().GetInt("notify_daily_text_number"), 1);
        for (const char* window : {"MainMenuWindow", "CurrenciesPopup"})
            EXPECT_TRUE(UiManager::Instance().Get(window).GetOwner().IsActiveInHierarchy()) << window;
        EXPECT_TRUE(LevelManager::Instance().GetGarageBackground()->IsActiveInHierarchy());
        EXPECT_TRUE(SoundManager::Instance().IsPlaying(AudioController::MusicKeys));
        // Both addresses must be equal: the manager uses the object in the container, not a copy
        // that could differ from it.
        EXPECT_EQ(&progress.GetInGameAbTestData(),
                  &run.game.loop.GetScene().GetContainer().Get<InGameAbTestData>());
        progress.AddCoins(300, "test", "test");
    }
    Run run(folder);
    run.Start();
    ProgressManager& progress = ProgressManager::Instance();
    EXPECT_EQ(progress.Coins, 300);
    EXPECT_EQ(progress.TotalSessionsCount, 2);
    // The number is still 1, so a second start on the same day doesn't move on to another text.
    EXPECT_EQ(engine::Store::Get().GetInt("notify_daily_text_number"), 1);
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu);
    EXPECT_EQ(errors, engine::Lines{});
}

TEST_F(StartTest, TheGameStartsWithoutServicesThatFailOrDoNotAnswer) {
    struct BrokenAttribution : IAttribution {
        engine::Task<> Start(const std::string&, const std::string&) override {
            throw std::runtime_error("no key");
            // This line is never reached, but it makes the function a coroutine. The exception
            // therefore ends up in the task instead of leaving the call itself.
            co_return;
        }
        void SendEvent(const std::string&, const Texts&) override {}
        void LogAdRevenue(const std::string&, double, const std::string&, const Texts&) override {}
    } attribution;
    struct SilentAnalytics : IAnalyticsBackend {
        engine::Task<std::string> CheckDependencies() override {
            // The condition never becomes true, so the task never ends and the game has to stop
            // waiting on its own.
            co_await Until([] { return false; });
            co_return "";
        }
        void SetCollectionEnabled(bool) override {}
        void LogEvent(const std::string&, const AnalyticsParameters&) override {}
        void SetUserProperty(const std::string&, const std::string&) override {}
        void SetUserId(const std::string&) override {}
        void SetCrashKey(const std::string&, const std::string&) override {}
        void SetCrashUserId(const std::string&) override {}
        void LogException(const std::string&) override {}
    } analytics;
    // The run is declared after the two services, so it is destroyed before them and can't use
    // them when they are gone.
    Run run(folder);
    // The services have to be replaced before Start, which is when the game calls them.
    run.game.loop.GetScene().GetContainer().Bind<IAttribution>(attribution);
    run.game.loop.GetScene().GetContainer().Bind<IAnalyticsBackend>(analytics);
    run.Start();
    run.Advance(1);
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu);
    EXPECT_EQ(errors, (engine::Lines{"Analytics does not answer. The game starts without it",
                                     "Attribution failed to start: no key"}));
}

TEST_F(StartTest, TheGameStartsWithADamagedStoreAndAFaultyManager) {
    struct Saboteur {
        void OnGameLoaded() { throw std::runtime_error("no tea"); }
    } saboteur;
    // No Run exists yet, so the test creates the folder for the damaged file itself.
    std::filesystem::create_directories(folder);
    // The temporary stream closes the file at the end of this statement, before the game opens it.
    std::ofstream(folder + "/store.sqlite") << "This is no progress";
    // The event is static, so the subscriber can be added before the game exists. It must be
    // removed below, because the event would otherwise keep pointing to a local object.
    GameManager::OnGameLoaded.Add(&saboteur, &Saboteur::OnGameLoaded);
    {
        Run run(folder);
        run.Start();
        EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu);
    }
    GameManager::OnGameLoaded.RemoveAll(&saboteur);
    // The test must stop here if a message is missing, since the next lines access both by index.
    ASSERT_EQ(errors.size(), 2u);
    // The damaged file isn't lost: the message names the file under which it is kept.
    EXPECT_NE(errors[0].find("store.sqlite.damaged1"), std::string::npos) << errors[0];
    EXPECT_EQ(errors[1], "Start of the game, subscribers of OnGameLoaded: no tea");
}

TEST_F(StartTest, RaisesEventsWhenThePlayerLeavesAndComesBack) {
    engine::Lines heard;
    struct Listener {
        engine::Lines& heard;
        void OnPause(bool isPaused) { heard.push_back(isPaused ? "pause" : "resume"); }
        void OnReturned() { heard.push_back("returned"); }
        void OnEvent(ApplicationEvent event) { heard.emplace_back(NameOf(event)); }
    } listener{heard};
    GameManager::OnGamePause.Add(&listener, &Listener::OnPause);
    GameManager::OnGameReturned.Add(&listener, &Listener::OnReturned);
    {
        Run run(folder);
        // Start isn't used here, because the first pause has to come while the game is still
        // loading.
        Instantiate(run.game.templates.Get("Main"), run.game.GetRoot());
        run.game.loop.GetScene().GetContainer().Get<Observable<ApplicationEvent>>().Subscribe(
            &listener, [&](ApplicationEvent event) { listener.OnEvent(event); });
        GameManager::Instance();
        for (int i = 0; i < 2; ++i) {
            run.game.device.SetPaused(true);
            // A repeated pause must not be reported again: each round adds a single "pause" to the
            // list.
            run.game.device.SetPaused(true);
            run.game.device.SetPaused(false);
            run.Advance(1);
        }
    }
    GameManager::OnGamePause.RemoveAll(&listener);
    GameManager::OnGameReturned.RemoveAll(&listener);
    // In the first round only OnGamePause is raised, and loading finishes during the Advance after
    // it. In the second round the application events and OnGameReturned come as well. The quit
    // event is raised when the Run ends, so the list is compared after the block.
    EXPECT_EQ(heard, (engine::Lines{"pause", "resume", "ApplicationLoadingFinish", "ApplicationPause",
                                    "pause", "ApplicationResume", "resume", "returned", "ApplicationQuit"}));
}

TEST_F(StartTest, ABattleInWhichTheGameWasClosedIsReportedOnce) {
    {
        // The flag is written before the first launch, as if a battle had been going on when the
        // game ended. The block closes the store before a Run opens it.
        engine::Store store(folder);
        store.SetInt("GAME_IN_PROGRESS", 1);
    }
    for (int start = 1; start <= 2; ++start) {
        Run run(folder);
        run.Start();
        // The count has to be 1 after the second start too, so that start must not add another
        // report.
        EXPECT_EQ(CountReports("player_battle_finish", {"game_closed"}), 1);
    }
}

// A limit for the size of files stands for a full disk.
TEST_F(StartTest, ThePlayerIsToldOnceThatNothingCanBeSaved) {
    Run run(folder);
    run.Start();
    // By default the signal for a file that exceeds the limit ends the process. When it is
    // ignored, the write fails with an error that the game can handle.
    std::signal(SIGXFSZ, SIG_IGN);
    rlimit normal;
    getrlimit(RLIMIT_FSIZE, &normal);
    // Only the soft limit becomes 0. The hard one stays as it is, because a process without
    // privileges couldn't raise it again.
    const rlimit full = {0, normal.rlim_max};
    setrlimit(RLIMIT_FSIZE, &full);
    // The change gives the game something to save, and the time after it lets the attempt fail
    // before the menu is shown.
    ProgressManager::Instance().AddCoins(1, "test", "test");
    run.Play(0.1);
    int messages = 0;
    // The comparison adds 1 for the message about saving and 0 for other popups.
    UiManager::Instance().OnPopupShow.Add(
        this, [&](auto&&, auto&&, const std::string& reason) { messages += reason == "nothing_saved"; });
    for (int visit = 0; visit < 2; ++visit)
        UiManager::Instance().Get<MainMenuWindow>().Show("change_game_state");
    // The handler refers to a local variable that is destroyed before the run, so it has to be
    // removed before the game shuts down.
    UiManager::Instance().OnPopupShow.RemoveAll(this);
    // The limit holds for the whole process, so it is lifted before the check, whose own output
    // may go to a file.
    setrlimit(RLIMIT_FSIZE, &normal);
    EXPECT_EQ(messages, 1);
}

TEST_F(StartTest, AChangeOfTheTestGroupDuringTheStartIsReportedWithAShortenedText) {
    Run run(folder);
    // The game is created without Start, so that the callbacks below arrive before the start is
    // complete.
    Instantiate(run.game.templates.Get("Main"), run.game.GetRoot());
    RemoteConfigService& remoteConfig = run.game.loop.GetScene().GetContainer().Get<RemoteConfigService>();
    remoteConfig.abGroupDataChangedCallback({{"config", std::string(150, 'x')}});
    // The first change wins: this later one must not replace the stored text.
    remoteConfig.abGroupDataChangedCallback({{"config", "later"}});
    const std::string config(100, 'x');
    EXPECT_EQ(GameManager::Instance().DataChangeAbGroup["config"], config);
    run.Advance(1);
    // The quotation marks make the match exact: a text of 150 characters would contain the 100 but
    // not with a mark on both sides.
    EXPECT_EQ(CountReports("ab_group", {'"' + config + '"'}), 1);
}

// The pause, the input lock and the time scale are all checked, since none of them implies the
// others.
TEST_F(StartTest, TheGameStandsStillAfterTheDeletionOfPersonalData) {
    Run run(folder);
    run.Start();
    GameManager& game = GameManager::Instance();
    game.SetIsPersonalDataDeleted(true);
    EXPECT_TRUE(game.IsGamePaused());
    EXPECT_FALSE(GUIManager::Instance().IsInputEnabled());
    EXPECT_EQ(Time::GetScale(), 0);
}

TEST_F(StartTest, RandomLevelsFollowTheLastLevelOfTheStory) {
    Run run(folder);
    run.Start();
    ProgressManager& progress = ProgressManager::Instance();
    StoryManager& story = StoryManager::Instance();
    // Levels are counted from 0 here: the largest number less one belongs to the last level of the
    // story, which the next line confirms.
    progress.MainStoryLevel = story.CalculateMaxLevels() - 1;
    EXPECT_EQ(story.GetLevelSetup().GetName(), story.GetOpenLevels().back().GetName());
    // Winning the last level leaves no story level to play, so PlayGame has to choose a random
    // one. The number on the map still rises, from 1 to 2.
    progress.BattleFinish(LevelType::StoryLevel, true);
    EXPECT_EQ(progress.MapLevel, 2);

    story.PlayGame();
    const LevelManager& match = LevelManager::Instance();
    EXPECT_TRUE(match.IsRandomStoryLevel);
    // The opponent comes from the level that was chosen, while for the weapon the test only asks
    // that there is one.
    EXPECT_EQ(match.currentSessionTankTypeRightPlayer, match.levelSetup->EnemyTankType);
    EXPECT_FALSE(match.currentSessionWeaponRightPlayer.empty());
    const BackgroundType ground = TerrainManager::Instance().GetCurrentBackgroundType();
    EXPECT_TRUE(ground == BackgroundType::Canyon || ground == BackgroundType::Chinatown);
    run.Advance(1.2);
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Versus);
}

TEST_F(StartTest, TheMatchIsDestroyedWhenTheGarageAppears) {
    Run run(folder);
    run.Start();
    LevelManager& levels = LevelManager::Instance();
    EXPECT_FALSE(levels.GetLevel());

    // The type and both tanks have to be set before the change to Versus, because that change
    // creates the match at once.
    levels.currentLevelType = LevelType::OneVsOneLevel;
    levels.currentSessionTankTypeLeftPlayer = levels.currentSessionTankTypeRightPlayer = TankType::Abrams;
    GameManager& game = GameManager::Instance();
    game.SetCurrentGameState(GameState::Versus);
    // The Ref turns false when the match is destroyed, so it can be tested after the object is
    // gone.
    const Ref<Level> match = levels.GetLevel();
    ASSERT_TRUE(match);
    run.Advance(1);
    game.SetCurrentGameState(GameState::Game);
    run.Advance(1);
    EXPECT_TRUE(match);

    // The old match must exist for one more frame, because its objects may still use it.
    game.SetCurrentGameState(GameState::Result);
    EXPECT_EQ(levels.GetLevel(), match.Get());
    // The type has to be set again for the next match, as the Result state resets it to None.
    levels.currentLevelType = LevelType::OneVsOneLevel;
    game.SetCurrentGameState(GameState::Versus);
    // The new match exists beside the old one for a moment. The delayed destruction must hit only
    // the old one, which the checks after the next Advance confirm.
    const Ref<Level> next = levels.GetLevel();
    EXPECT_NE(next, match);
    run.Advance(0.1);
    EXPECT_FALSE(match);
    EXPECT_TRUE(next);

    game.SetCurrentGameState(GameState::Result);
    // This time no new match follows, so after the delay there is no level at all.
    run.Advance(0.1);
    EXPECT_FALSE(levels.GetLevel());
    EXPECT_EQ(levels.currentLevelType, LevelType::None);
    game.SetCurrentGameState(GameState::Menu);
    run.Advance(0.1);
    EXPECT_EQ(errors, engine::Lines{});
}

}
