#include "battle/bots/AI.h"

#include "battle/BonusManager.h"
#include "battle/tanks/TankEngine.h"
#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "progress/CharacterManager.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {

/// A bot on a plain, 6000 units from its enemy. It does not drive and never misses, if nobody tells it so.
class BotTest : public MatchTest {
protected:
    BotTest() {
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

}
