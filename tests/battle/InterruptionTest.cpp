/*
 * Plays whole games on folders of saved data, breaks them off at chosen moments and checks what a
 * new game makes of the data left behind. A Run is one game on one folder, and Start, StartStory,
 * BeatOpponent and WinStory build on each other to bring it to a later point. PlayAndKeepMoments
 * copies the folder whenever the match enters a new state, and a later Run on such a copy stands
 * for the start after the interruption. The copies are listed in moments, which the destructor
 * uses to delete them.
 */
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/DamageInfo.h"
#include "engine/device/Journal.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/TankType.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"
#include "tests/GameRunTest.h"

#include <algorithm>
#include <filesystem>

namespace GameFlow {
namespace {

/// Ends the game in the middle of a match, as devices do when they need the memory.
class InterruptionTest : public engine::GameRunTest {
protected:
    // For each state of a match, the folder with the data that was saved then.
    using Moments = std::map<LevelState, std::string>;

    // Paths are entered in moments before anything is copied to them, so a copy that failed
    // halfway is removed too. A path that doesn't exist is no error for remove_all.
    ~InterruptionTest() override {
        for (const auto& [state, data] : moments)
            std::filesystem::remove_all(data);
    }

    static constexpr double Frame = 0.1;

    static void Start(Run& run) {
        Instantiate(run.game.templates.Get("Main"), run.game.GetRoot());
        run.Play(2);
    }

    // Goes on frame by frame, so that the caller gets the match in the first frame in which it can
    // be seen.
    static void StartStory(Run& run) {
        Start(run);
        StoryManager::Instance().PlayGame();
        while (!LevelManager::Instance().GetLevel())
            run.Play(Frame);
    }

    /// Plays a match of the story until the opponent's tank is destroyed.
    static void BeatOpponent(Run& run) {
        StartStory(run);
        Level& match = *LevelManager::Instance().GetLevel();
        while (match.GetCurrentLevelState() != LevelState::FirstTeamTargeting)
            run.Play(Frame);
        // The damage is far above a tank's health. ApplyHit changes the state within the call,
        // without another frame, so the caller can interrupt the game exactly between the last hit
        // and the counting of the victory.
        DamageInfo hit;
        hit.hitDamage = 100000;
        match.ApplyHit(*match.secondTeamTanks.front(), hit);
        ASSERT_EQ(match.GetCurrentLevelState(), LevelState::PreFinish);
    }

    /// Plays a match of the story until the frame in which the victory counts.
    static void WinStory(Run& run) {
        BeatOpponent(run);
        // The level is compared with its value from before, not with a fixed number, so this also
        // works on a folder in which levels have been won. After 300 frames of 0.1 it gives up
        // without a failure and leaves the judgement to the checks of the caller.
        const int level = ProgressManager::Instance().MainStoryLevel;
        for (int frame = 0; frame < 300 && ProgressManager::Instance().MainStoryLevel == level; ++frame)
            run.Play(Frame);
    }

    /// Plays and wins a match of the story. Keeps the saved data from the beginning of each state.
    void PlayAndKeepMoments() {
        Run run(folder);
        StartStory(run);
        bool hasFired = false;
        // Stops as soon as the last state has been copied. If the match gets stuck, the loop ends
        // after 1000 frames and the test reports the state that is missing from moments.
        for (int frame = 0; frame < 1000 && !moments.contains(LevelState::Finish); ++frame) {
            run.Play(Frame);
            Level* match = LevelManager::Instance().GetLevel();
            if (!match)
                continue;
            const LevelState state = match->GetCurrentLevelState();
            // The first frame of a state is used just for the copy, and the match is touched from
            // the second frame on. Otherwise the shot or the hit would already be part of the data
            // that should show the beginning of the state.
            if (state != LevelState::None && !moments.contains(state)) {
                moments[state] = folder + std::string(NameOf(state));
                std::filesystem::copy(folder, moments[state], std::filesystem::copy_options::recursive);
            } else if (state == LevelState::FirstTeamTargeting && !std::exchange(hasFired, true)) {
                // The exchange is reached only in the player's turn, so hasFired stays false until
                // then and the player fires a single time.
                match->GetCurrentTank()->SetReadyForShot(true);
                match->Fire();
            } else if (state == LevelState::SecondTeamShoot) {
                // The opponent dies as late as in its own shot, so that the states of both turns
                // have been passed and copied before the match is won.
                DamageInfo hit;
                hit.hitDamage = 100000;
                match->ApplyHit(*match->secondTeamTanks.front(), hit);
            }
        }
    }

    // A line counts if it has all three texts, in any order. The journal must be cleared before a
    // start, or reports of earlier games are counted as well.
    static long CountReports() {
        return std::ranges::count_if(
            engine::Journal::GetLines(),
            [](const std::string& line) {
                return line.find("\"service\":\"analytics\"") != std::string::npos &&
                       line.find("player_battle_finish") != std::string::npos &&
                       line.find("game_closed") != std::string::npos;
            });
    }

    Moments moments;
};

TEST_F(InterruptionTest, TheNextStartWorksAndReportsTheBattleOnce) {
    PlayAndKeepMoments();
    using enum LevelState;
    for (const LevelState state : {Prepare, FirstTeamTargeting, FirstTeamShoot, EffectDelay,
                                   SecondTeamTargeting, SecondTeamShoot, PreFinish, Finish}) {
        ASSERT_TRUE(moments.contains(state)) << NameOf(state);
        // No report is expected if the match was still in preparation or was already finished.
        const bool isFought = state != Prepare && state != Finish;
        // Both starts use the same folder. For SecondTeamShoot the expected numbers are 1 and then
        // 0, because the first start must also save that it has reported; for Prepare they are 0
        // and 0.
        for (const int reports : {int(isFought), 0}) {
            engine::Journal::Clear();
            // The game is created inside the loop, so it is gone before the next one opens the
            // same folder.
            Run run(moments[state]);
            Start(run);
            EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu) << NameOf(state);
            EXPECT_EQ(CountReports(), reports) << NameOf(state);
            EXPECT_EQ(ProgressManager::Instance().MapLevel, 1) << NameOf(state);
        }
    }
    EXPECT_EQ(errors, engine::Lines());
}

// The game may be closed while the coins still fly across the screen.
TEST_F(InterruptionTest, AWonLevelAndItsCoinsAreSavedTogether) {
    Run run(folder);
    WinStory(run);
    const ProgressManager& progress = ProgressManager::Instance();
    // WinStory stops in the very frame in which the level counts, so the coins must have been
    // added in that frame too.
    EXPECT_EQ(progress.MainStoryLevel, 1);
    EXPECT_GT(progress.Coins, 0);
    EXPECT_EQ(progress.CoinsOnTheWay, progress.Coins) << "the player still has to see them";
    run.Play(6);
    EXPECT_EQ(progress.CoinsOnTheWay, 0);
}

// Many players put the device away as soon as they have won.
TEST_F(InterruptionTest, AVictoryCountsOnceIfTheGameGoesOutOfSightRightAfterTheLastHit) {
    const auto expectOneVictory = [](const char* when) {
        const ProgressManager& progress = ProgressManager::Instance();
        EXPECT_EQ(progress.MainStoryLevel, 1) << when;
        EXPECT_EQ(progress.GetBattleCount(), 1) << when;
        EXPECT_EQ(progress.Coins, 120) << when;
    };
    // Entering the path here makes the destructor delete the copy. The reference stays valid,
    // because a map doesn't move its elements.
    const std::string& saved = moments[LevelState::PreFinish] = folder + "-paused";
    {
        // This block ends the first game before the second one starts. Both must show one victory:
        // the game that comes back into sight and the one that is started anew from the copy.
        Run run(folder);
        BeatOpponent(run);
        run.game.device.SetPaused(true);
        // Copied while the game is paused, so the second game gets just what had been saved by the
        // time it went out of sight.
        std::filesystem::copy(folder, saved, std::filesystem::copy_options::recursive);
        run.game.device.SetPaused(false);
        run.Play(8);
        EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Result);
        expectOneVictory("after the return");
    }
    Run run(saved);
    Start(run);
    expectOneVictory("after the device has ended the game");
    EXPECT_EQ(errors, engine::Lines());
}

// A newer version of the game may have saved a tank that this version doesn't know.
TEST_F(InterruptionTest, AnUnknownTankIsReplacedByTheFirst) {
    // One number above and one below the known tanks. It is stored before WinStory starts the
    // game, which has to read it, report one error and go on with the first tank.
    for (const int saved : {999, -5}) {
        Run run(folder);
        run.game.device.store.SetInt("story_mode_tank", saved);
        WinStory(run);
        EXPECT_EQ(LevelManager::Instance().currentSessionTankTypeLeftPlayer, TankType::Abrams);
        EXPECT_EQ(errors.size(), 1u);
        errors.clear();
    }
}

TEST_F(InterruptionTest, TheMatchGoesOnAfterPausesAndWithoutNetwork) {
    Run run(folder);
    StartStory(run);
    // The Ref is kept so that the end of the test can tell whether this match still exists.
    const Ref<Level> match = LevelManager::Instance().GetLevel();
    for (int i = 0; i < 60; ++i) {
        // Restores the health of both tanks, so that the match doesn't end.
        for (const Team* team : {&match->firstTeamTanks, &match->secondTeamTanks})
            team->front()->ChangeForciblyHealthPoints(team->front()->GetMaxHealthPoints());
        run.game.device.SetPaused(true);
        run.game.device.SetPaused(false);
        // The network is missing in the passes 0, 3, 6 and so on, which makes 20 of 60, so it goes
        // and comes back many times during the match.
        run.game.device.options.reachability =
            i % 3 == 0 ? engine::Reachability::None : engine::Reachability::Carrier;
        run.Play(0.5);
        if (match->GetCurrentLevelState() == LevelState::FirstTeamTargeting) {
            match->GetCurrentTank()->SetReadyForShot(true);
            match->Fire();
        }
    }
    EXPECT_TRUE(match);
    // Shows that turns were really played, since a match that merely stood still would cause no
    // errors either.
    EXPECT_GT(match->GetRoundNumber(), 2);
    EXPECT_EQ(errors, engine::Lines());
}

}
}
