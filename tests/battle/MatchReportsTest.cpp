#include "battle/match/BattleFinish.h"
#include "engine/device/Journal.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "progress/ProgressManager.h"
#include "tests/battle/MatchTest.h"
#include "ui/battle/popups/LeaveGame.h"

#include <algorithm>

namespace GameFlow {

class MatchReportsTest : public MatchTest {
protected:
    MatchReportsTest() { Journal::Clear(); }

    /// Returns the number of reports to the game's own analytics service that contain a text.
    static long Count(const std::string& text) {
        return std::ranges::count_if(
            Journal::GetLines(),
            [&](const std::string& line) {
                return line.find("\"service\":\"analytics\"") != std::string::npos &&
                       line.find(text) != std::string::npos;
            });
    }
};

// The end of a battle is reported once, no matter whether the battle has a result, the player leaves, or the
// game is closed. In the last case, the next start reports it.
TEST_F(MatchReportsTest, TheEndOfABattleIsReportedOnce) {
    Start(LevelType::StoryLevel, TankType::Koalitsia);
    PlayUntil(LevelState::FirstTeamTargeting);
    EXPECT_EQ(Count("player_battle_start"), 1);
    EXPECT_TRUE(CustomPlayerPrefs::GetBool("GAME_IN_PROGRESS"));
    LeaveGame().Leave(true);
    Level::SendLevelFinishEvent({});
    EXPECT_EQ(Count("player_battle_finish"), 1);
    EXPECT_EQ(Count("\"finish_reason\":\"leave\""), 1);
    EXPECT_EQ(Count("\"player_tank\":\"koalitsia\""), 1);
}

// The end of the story's fifth level also sends an analytics event of its own, which must not contain data of
// earlier battles.
TEST_F(MatchReportsTest, TheReportOfAMilestoneHasNoDataOfEarlierBattles) {
    ProgressManager::Instance().MainStoryLevel = 4;
    for (int battle = 0; battle < 2; ++battle) {
        Start(LevelType::StoryLevel);
        PlayUntil(LevelState::FirstTeamTargeting);
        BattleFinish finish = GetMatch().GetBattleFinish("normal");
        finish.result = "win";
        Level::SendLevelFinishEvent(finish);
        EndMatch();
    }
    EXPECT_EQ(Count("complete_level_5"), 2);
    EXPECT_EQ(Count("\"hits\""), 2);
}

}
