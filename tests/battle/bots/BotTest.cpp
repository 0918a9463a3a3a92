#include "battle/bots/AI.h"
#include "battle/tanks/FreezeType.h"
#include "battle/WeaponOnTerrainType.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"

#include "battle/BonusManager.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/tanks/TankEngine.h"
#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {

/// A bot on a plain, 6000 units from its enemy. It does not drive and never misses, if nobody tells it so.
class BotTest : public MatchTest {
protected:
    BotTest() {
        UseWideGround();
        Start(LevelType::OneVsOneLevel);
        GetMatch().aiParameters.clear();
        PlayUntil(LevelState::FirstTeamTargeting);
        BonusManager::Instance().bonusBoxes.clear();
        Flatten(0, -3000, 3000);
        Level::OnExplode.Add(this,
                             [this](const DamageInfo& explosion) { blasts.push_back(explosion.position.x); });
    }
    ~BotTest() override { Level::OnExplode.RemoveAll(this); }

    AI& AddBot(Tank& tank, WeaponType weapon) {
        AI& bot = GetMatch().AddAi(tank);
        bot.currentAISettings.SetMovingSettingIfNotDamaged(0, 0, 0);
        bot.currentAISettings.SetMovingSettingIfNoDirectWeapon(0, 0, 0);
        tank.availableWeapons = {WeaponBarInfo(weapon, 1)};
        tank.ChangeWeapon(CharacterManager::Instance().WeaponByType(weapon));
        return bot;
    }

    /// Seconds from the begin of a turn to its shot.
    double PlayTurn(LevelState targeting, LevelState shoot) {
        GetMatch().SetCurrentLevelState(targeting);
        const double start = engine::Time::Now();
        EXPECT_TRUE(PlayUntil(shoot));
        return engine::Time::Now() - start;
    }

    std::vector<float> blasts;
};

TEST_F(BotTest, AimsForAMomentAndHits) {
    AddBot(GetRight(), WeaponType::BigShot);
    const double seconds = PlayTurn(LevelState::SecondTeamTargeting, LevelState::SecondTeamShoot);
    EXPECT_GE(seconds, 2.1);
    EXPECT_LE(seconds, 2.6);
    ASSERT_TRUE(PlayUntil([this] { return !blasts.empty(); }));
    EXPECT_NEAR(blasts.front(), GetLeft().GetCenterPoint().x, 250);
}

TEST_F(BotTest, MissesAsTheMatchWants) {
    GetMatch().aiParameters = {{.round = 1, .minMultiplyer = 0.2f, .maxMultiplyer = 0.2f}};
    AI& bot = AddBot(GetRight(), WeaponType::BigShot);
    GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
    bot.IsMustMiss = false;  // As in the first battles of a player.
    ASSERT_TRUE(PlayUntil([this] { return !blasts.empty(); }));
    EXPECT_NEAR(std::abs(blasts.front() - GetLeft().GetCenterPoint().x), 500, 250);
}

TEST_F(BotTest, AStraightShotOfTheLeftTankFliesToTheRight) {
    GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
    AddBot(GetLeft(), WeaponType::Horizon);
    PlayTurn(LevelState::FirstTeamTargeting, LevelState::FirstTeamShoot);
    Play(0.1);
    ASSERT_FALSE(GetMatch().weapons.empty());
    EXPECT_GT(GetMatch().weapons.front()->GetVelocityVector().x, 0);
}

// It has no fingers, but it is clever.
TEST_F(BotTest, SetsOffItsShotInFlight) {
    AddBot(GetRight(), WeaponType::TapTwins).currentAISettings.defaultCleverness = 100;
    PlayTurn(LevelState::SecondTeamTargeting, LevelState::SecondTeamShoot);
    EXPECT_TRUE(PlayUntil([this] { return GetMatch().weapons.size() == 2; }, 5));
    EXPECT_TRUE(blasts.empty());
}

// A turn that ends in the middle of a drive leaves nothing behind.
TEST_F(BotTest, GoesOnAfterAnInterruptedTurn) {
    AI& bot = AddBot(GetRight(), WeaponType::BigShot);
    bot.currentAISettings.SetMovingSettingIfNotDamaged(100, 100, 100);
    GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
    ASSERT_TRUE(PlayUntil([&] { return bot.GetState() == AIState::Moving; }));
    GetMatch().SetCurrentLevelState(LevelState::FirstTeamTargeting);
    Play(5);
    PlayTurn(LevelState::SecondTeamTargeting, LevelState::SecondTeamShoot);
}

/// The last opponent of the story, 2200 units from the player.
class StoryBotTest : public MatchTest {
protected:
    StoryBotTest() {
        ProgressManager::Instance().MainStoryLevel = 24;
        Start(LevelType::StoryLevel);
        PlayUntil(LevelState::FirstTeamTargeting);
        Flatten(0, -1100, 1100);
    }

    /// Ice or something that hurts, 200 units to each side.
    static void Lay(WeaponType type, float x) {
        WeaponOnTerrainInfo patch;
        const bool isIce = type == WeaponType::IceOnTerrain;
        patch.weaponOnTerrainType = isIce ? WeaponOnTerrainType::IceAndFlame : WeaponOnTerrainType::Radiation;
        patch.roundActivationType =
            isIce ? RoundActivationType::DuringRound : RoundActivationType::InEndRound;
        patch.weaponType = type;
        patch.roundsCount = 10;
        patch.indexLength = 5;
        EffectsOnTerrainManager::Instance().AddWeapon({x}, patch);
    }

    /// How far it drives in a turn, which may not take long.
    float PlayTurn() {
        GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
        const float x = GetRight().GetCenterPoint().x;
        EXPECT_TRUE(PlayUntil(LevelState::SecondTeamShoot, 5));
        return GetRight().GetCenterPoint().x - x;
    }
};

// Its trial shot flies beyond the ground: it backs away, unless its error wants the shot farther still.
TEST_F(StoryBotTest, DrivesForthAndBackOnEitherSideOfThePlayer) {
    struct Case {
        float x, error, way;
    };
    auto& setup = const_cast<LevelSetup&>(*LevelManager::Instance().levelSetup);
    for (const Case& turn :
         {Case{1100, 0, 1050}, {1100, 4000, -1050}, {-1100, 0, -1050}, {-1100, 4000, 1050}}) {
        setup.enemyAggressiveness = {{.weaponType = WeaponType::BigShot, .movePositionError = turn.error}};
        Flatten(0, -turn.x, turn.x);
        GetLeft().SetHealthPoints(GetLeft().GetMaxHealthPoints());
        EXPECT_NEAR(PlayTurn(), turn.way, 250) << turn.x << ", " << turn.error;
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    }
}

TEST_F(StoryBotTest, DrivesOnUntilItHasLeftWhatHurts) {
    Flatten(0, -3000, 1100);
    for (const float x : {1100.0f, 800.0f, 500.0f})
        Lay(WeaponType::RadiationOnTerrain, x);
    PlayTurn();
    EXPECT_FALSE(GetRight().IsOnDamagedTerrainEffect);
}

// It cannot leave what hurts, and once waited there for the end of its turn.
TEST_F(StoryBotTest, FiresWhereItIsFrozen) {
    Lay(WeaponType::IceOnTerrain, 900);
    Lay(WeaponType::RadiationOnTerrain, 1300);
    GetRight().Freeze(FreezeType::CantMove);
    EXPECT_EQ(PlayTurn(), 0);
}

}
