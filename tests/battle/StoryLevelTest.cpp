/*
 * Plays story matches with the real level data and compares them with what the level setup
 * promises. The level is chosen by writing MainStoryLevel before the match starts, and the setup
 * is read from LevelManager afterwards. Tests that go through several levels end each match before
 * they start the next. One test checks the grounds by calculating the path of a shot instead of
 * firing it, and the last one enters through StoryManager, as the menu does.
 */
#include "battle/bots/AI.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/DamageInfo.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/kinds/WeaponType.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {

/// A match of the story in which a bot also plays for the player.
class StoryLevelTest : public MatchTest {
protected:
    // Returns false if no result is reached within the limit of 900. The bot joins the left tank
    // only after the wait for BonusTime, when the match and its tanks exist.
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

TEST_F(StoryLevelTest, OpponentsAreAsStrongAsTheStoryLevelSays) {
    for (const int level : {0, 1, 24}) {
        // Must be set before Start, because the strength of the opponent is compared with the
        // setup of the match that begins there.
        ProgressManager::Instance().MainStoryLevel = level;
        Start(LevelType::StoryLevel);
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        const LevelSetup& setup = *LevelManager::Instance().levelSetup;
        EXPECT_EQ(GetRight().GetHealthPoints(), int(setup.GetTankHp())) << level;
        DamageInfo hit;
        hit.ownerTank = GetRight();
        hit.hitDamage = 20;
        const int before = GetLeft().GetHealthPoints();
        GetMatch().ApplyHit(GetLeft(), hit);
        // Health is a whole number, but the scaled damage need not be. With a multiplier of 1.13,
        // the expected loss is 22.6 and a real loss of 23 differs by 0.4. Rounding accounts for up
        // to 0.5.
        EXPECT_NEAR(float(before - GetLeft().GetHealthPoints()), 20 * setup.GetDamageMultiplier(), 0.51f)
            << level;
        EndMatch();
    }
}

// Opponents fire at 45 degrees, and later grounds have higher hills.
TEST_F(StoryLevelTest, NoHillIsInTheWayOfAShotAt45Degrees) {
    ProgressManager& progress = ProgressManager::Instance();
    for (int level = 0; level < StoryManager::Instance().CalculateMaxLevels(); ++level) {
        progress.MainStoryLevel = level;
        progress.SetBattleCount(30);
        Start(LevelType::StoryLevel);
        Play(1);
        const Vec2 from = GetRight().GetWeaponSpawnPoint().GetFlat();
        const Vec2 way = GetLeft().GetCenterPoint().GetFlat() - from;
        // The opponent fires to the left, so way.x is negative and the length is its opposite.
        const float length = -way.x;
        for (float flown = 0; flown < length; flown += 40) {
            // Height above the muzzle on a parabola that starts at 45 degrees and ends at the
            // target. At flown = length the formula gives way.y. With a length of 2000 and equal
            // heights, the shot is 1000 - 2000 * 1000000 / 4000000 = 500 up at half way.
            const float rise = flown - (length - way.y) * flown * flown / (length * length);
            ASSERT_TRUE(TerrainManager::Instance().IsPositionAboveTerrain({from.x - flown, from.y + rise}))
                << "level " << level + 1 << " at " << from.x - flown;
        }
        EndMatch();
    }
}

// Designers try out levels before they are finished.
TEST_F(StoryLevelTest, AreEvenPlayedWithoutTheirGroundAndHealth) {
    TerrainManager::Instance().SetCurrentBackgroundType(BackgroundType::None);
    Start(LevelType::StoryLevel);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    EXPECT_EQ(errors, engine::Lines{"There is no NoneGround.yaml with \"type: None\""});
    errors.clear();
    // Half a point must count as one, as a tank with a maximum of zero would have no health to
    // start with.
    GetRight().maxHealthAiStoryMode = 0.5f;
    EXPECT_EQ(GetRight().GetMaxHealthPoints(), 1);
}

/// Tests matches of the story that are started from the menu.
class StoryTest : public MatchTest {};

TEST_F(StoryTest, LeadsFromTheMenuToTheNextOpponent) {
    // Levels are counted from zero here but from one in the names of the setups, so 2 leads to
    // Level3.
    ProgressManager::Instance().MainStoryLevel = 2;
    StoryManager::Instance().PlayGame();
    ASSERT_TRUE(
        PlayUntil([] { return GameManager::Instance().GetCurrentGameState() == GameState::Versus; }, 2));
    // The choice of opponent, ground and weapon is checked in the Versus state, so it has to be
    // made before the fight begins.
    const LevelManager& session = LevelManager::Instance();
    EXPECT_EQ(session.currentLevelType, LevelType::StoryLevel);
    EXPECT_EQ(session.levelSetup.GetName(), "Neighbours.Level3");
    EXPECT_EQ(session.currentSessionTankTypeRightPlayer, TankType::T34);
    EXPECT_EQ(TerrainManager::Instance().GetCurrentBackgroundType(), BackgroundType::Canyon);
    EXPECT_EQ(session.currentSessionWeaponLeftPlayer.front().type, WeaponType::BigShot);
}

}
