#include "battle/bots/AI.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {

/// A match of the story in which a bot plays for the player too.
class StoryLevelTest : public MatchTest {
protected:
    bool PlayToTheEnd() {
        Start(LevelType::StoryLevel);
        PlayUntil(LevelState::BonusTime);
        GetMatch().AddAi(GetLeft());
        return PlayUntil([] { return GameManager::Instance().GetCurrentGameState() == GameState::Result; },
                         900);
    }
};

TEST_F(StoryLevelTest, EndsWithAResult) {
    ASSERT_TRUE(PlayToTheEnd());
    EXPECT_EQ(ProgressManager::Instance().GetBattleCount(), 1);
    EXPECT_NE(LevelManager::Instance().LastLevelResultType, ResultScreenType::None);
    EXPECT_EQ(LevelManager::Instance().LastLevelType, LevelType::StoryLevel);
}

}
