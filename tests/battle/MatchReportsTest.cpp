#include "battle/match/BattleFinish.h"
#include "engine/device/Journal.h"
#include "foundation/CustomPlayerPrefs.h"
#include "tests/battle/MatchTest.h"

#include <algorithm>

namespace GameFlow {

class MatchReportsTest : public MatchTest {
protected:
    MatchReportsTest() { Journal::Clear(); }

    /// How many reports our own analytics has of it.
    static long Count(const std::string& text) {
        return std::ranges::count_if(
            Journal::GetLines(),
            [&](const std::string& line) {
                return line.find("\"service\":\"analytics\"") != std::string::npos &&
                       line.find(text) != std::string::npos;
            });
    }
};

// Whether it is played to its end, left, or found after the game was closed.
TEST_F(MatchReportsTest, BattleEndsOnce) {
    Start(LevelType::StoryLevel);
    PlayUntil(LevelState::FirstTeamTargeting);
    EXPECT_EQ(Count("player_battle_start"), 1);
    EXPECT_TRUE(CustomPlayerPrefs::GetBool("GAME_IN_PROGRESS"));
    Level::SendLevelFinishEvent(GetMatch().GetBattleFinish("leave"));
    Level::SendLevelFinishEvent({});
    EXPECT_EQ(Count("player_battle_finish"), 1);
    EXPECT_EQ(Count("\"finish_reason\":\"leave\""), 1);
}

}
