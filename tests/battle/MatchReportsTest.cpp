#include "battle/BonusBox.h"
#include "battle/match/BattleFinish.h"
#include "battle/weapons/base/DamageInfo.h"
#include "engine/device/Journal.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/MovingState.h"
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

// A battle ends with a result, when the player leaves, or when the game is closed, which the next start
// reports.
TEST_F(MatchReportsTest, TheEndOfABattleIsReportedOnce) {
    Start(LevelType::StoryLevel, TankType::Koalitsia);
    PlayUntil(LevelState::FirstTeamTargeting);
    GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);  // The player hasn't fired in time.
    EXPECT_EQ(Count("player_battle_start"), 1);
    EXPECT_TRUE(CustomPlayerPrefs::GetBool("GAME_IN_PROGRESS"));
    LeaveGame().Leave(true);
    Level::SendLevelFinishEvent({});
    EXPECT_EQ(Count("player_battle_finish"), 1);
    EXPECT_EQ(Count("\"finish_reason\":\"leave\""), 1);
    EXPECT_EQ(Count("\"player_tank\":\"koalitsia\""), 1);
}

// The end of the story's fifth level sends an analytics event of its own.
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

// Plays two matches with two shots each. Each shot hits the opponent twice. Only in the first turn, the
// player drives, gets a crate and also hits the own tank.
TEST_F(MatchReportsTest, EachTurnAndEachMatchIsCountedAnew) {
    for (int match = 0; match < 2; ++match) {
        Journal::Clear();
        Start(LevelType::StoryLevel);
        int health = 0;
        for (const bool isFirst : {true, false}) {
            ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
            health = GetLeft().GetHealthPoints();
            Play(2);
            DamageInfo hit;
            hit.ownerTank = GetLeft();
            const auto hurt = [&](Tank& tank, int points) {
                hit.hitDamage = float(points) / GetLeft().damageMultiplier;
                GetMatch().ApplyHit(tank, hit);
            };
            if (isFirst) {
                GetLeft().SetMovingState(MovingState::MoveRight);
                GetLeft().ForceStop();
                BonusBox::OnBonusReceived(GetLeft().DriverID, {}, BonusType::Weapon);
            }
            Fire(135, 1);
            EXPECT_LT(GetMatch().GetReports().turnEventData.Time, 3);
            if (isFirst)
                hurt(GetLeft(), 4);
            for (int i = 0; i < 2; ++i)
                hurt(GetRight(), isFirst ? 3 : 7);
            ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
        }
        Level::SendLevelFinishEvent(GetMatch().GetBattleFinish("normal"));
        for (const char* text :
             {"\"dmg\":10,", "\"dmg\":14,", "\"drop\":1,",
              "\"damage_done_enemy\":6,\"damage_done_player\":4,",
              "\"damage_done_enemy\":14,\"damage_done_player\":0,", "movement_fact", "\"hits\":\"2\""})
            EXPECT_EQ(Count(text), 1) << text;
        EXPECT_EQ(Count("shot_made"), 2);
        EXPECT_EQ(Count("\"hp\":" + std::to_string(health) + ","), 1) << "health when the last turn began";
        EndMatch();
    }
}

}
