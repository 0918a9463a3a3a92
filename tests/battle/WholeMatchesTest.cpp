#include "battle/bots/AI.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Random.h"
#include "gameflow/GameManager.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"
#include "tests/battle/MatchTest.h"

#include <sstream>

namespace GameFlow {

/// Bots fight each other to the end.
class WholeMatchesTest : public MatchTest {
protected:
    /// How the match ended, in words that differ when anything in it did.
    std::string Fight(std::uint64_t seed, TankType left, TankType right) {
        Random::Seed(seed);
        Start(LevelType::OneVsOneLevel, left, right);
        GetMatch().AddAi(GetLeft());
        GetMatch().AddAi(GetRight());
        double seconds = 0;
        for (; !IsOver() && seconds < 1200; ++seconds)
            Play(1);
        EXPECT_TRUE(IsOver()) << "seed " << seed;

        std::ostringstream result;
        result << seconds << " " << GetMatch().GetRoundNumber();
        for (const Ref<Tank>& tank : GetMatch().tanks)
            result << " " << tank->GetHealthPoints() << " " << tank->GetTransform().GetWorldPosition().x;
        for (const Vec2 point : TerrainManager::Instance().currentTerrain->startTerrainPoints)
            result << " " << point.y;
        EndMatch();
        return result.str();
    }

    static std::size_t CountObjects(const SceneObject& object) {
        std::size_t count = 1;
        for (const auto& child : object.GetChildren())
            count += CountObjects(*child);
        return count;
    }

    static bool IsOver() { return GameManager::Instance().GetCurrentGameState() == GameState::Result; }
};

TEST_F(WholeMatchesTest, AllComeToAnEndAndLeaveNothingBehind) {
    std::size_t objects = 0;
    for (int seed = 1; seed <= 20; ++seed) {
        TerrainManager::Instance().SetCurrentBackgroundType(BackgroundType(seed % 5 + 1));
        Fight(std::uint64_t(seed), TankType(seed), TankType(20 - seed % 20));
        if (seed == 5)
            objects = CountObjects(game.GetRoot());
    }
    EXPECT_EQ(CountObjects(game.GetRoot()), objects);
}

TEST_F(WholeMatchesTest, EveryLevelOfTheStoryCanBePlayed) {
    int level = 0;
    for (; !StoryManager::Instance().IsRandomStoryLevel(); ++level) {
        TerrainManager::Instance().SetCurrentBackgroundType(
            StoryManager::Instance().GetLevelSetup()->BackgroundType);
        Start(LevelType::StoryLevel);
        GetMatch().AddAi(GetLeft());
        EXPECT_TRUE(PlayUntil(IsOver, 1200)) << "level " << level + 1;
        EndMatch();
        ProgressManager::Instance().MainStoryLevel = level + 1;
    }
    EXPECT_EQ(level, 25);
}

/// A game of its own for each fight.
class FreshFight : public WholeMatchesTest {
public:
    std::string FightWith(std::uint64_t seed) { return Fight(seed, TankType::Abrams, TankType::T34); }

private:
    void TestBody() override {}
};

TEST(SeedTest, TheSameSeedGivesTheSameMatch) {
    const std::string first = FreshFight().FightWith(7);
    EXPECT_EQ(FreshFight().FightWith(7), first);
    EXPECT_NE(FreshFight().FightWith(8), first);
}

}
