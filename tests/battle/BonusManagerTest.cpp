#include "battle/BonusManager.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/DamageInfo.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"
#include "progress/ContentManager.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {

class BonusManagerTest : public MatchTest {
protected:
    BonusManagerTest() {
        BonusManager& manager = BonusManager::Instance();
        manager.boxDropRoundsNumbers = {2};
        manager.afterRightPlayerShotBoxSpawnProbability = 0;
        ContentManager::Instance().weaponCountWhenBoxFall = 0;
        ContentManager::Instance().typeOnlyInGame = {WeaponType::DeadWeight};
        Start(LevelType::OneVsOneLevel);
        for (const Ref<Tank>& tank : GetMatch().tanks)
            tank->availableWeapons.front().availableShootsCount = 100;  // Nobody needs more.
    }

    /// Lets both fire into the ground before them, until that round.
    void PlayToRound(int round) {
        while (GetMatch().GetRoundNumber() < round) {
            PlayUntil([&] { return GetMatch().IsTargeting(); });
            Fire(GetMatch().GetCurrentTeam() == &GetMatch().firstTeamTanks ? 60 : 120, 0.2f);
            PlayUntil(LevelState::BonusTime);
        }
    }
};

TEST_F(BonusManagerTest, NewWeaponsFallInTheFourthRound) {
    PlayToRound(3);
    EXPECT_EQ(BonusManager::Instance().bonusBoxesDropped, 0);
    PlayToRound(4);
    ASSERT_EQ(BonusManager::Instance().bonusBoxes.size(), 1u);
    const Ref<BonusBox> box = BonusManager::Instance().bonusBoxes.front();
    const float x = box->GetTransform().GetWorldPosition().x;
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    EXPECT_GE(x, 0.9f * ground.leftBorder);
    EXPECT_LE(x, 0.9f * ground.rightBorder);
    for (const Ref<Tank>& tank : GetMatch().tanks)
        EXPECT_GE(std::abs(tank->GetTransform().GetWorldPosition().x - x), 700);
    EXPECT_TRUE(PlayUntil(LevelState::SecondTeamTargeting, 1));
}

TEST_F(BonusManagerTest, TankTakesWhatItTouches) {
    PlayUntil(LevelState::FirstTeamTargeting);
    const Vec3 place = GetLeft().GetTransform().GetWorldPosition() + Vec3{0, 1000};
    const Ref<BonusBox> box = BonusManager::Instance().CreateBonusBox(place);
    EXPECT_TRUE(PlayUntil([&] { return !box; }, 5));
    EXPECT_EQ(GetLeft().bonusBoxesFetched, 1);
    const WeaponBarInfo& weapon = GetLeft().availableWeapons.back();
    EXPECT_EQ(weapon.type, WeaponType::DeadWeight);
    EXPECT_EQ(weapon.level, 6);
}

TEST_F(BonusManagerTest, BlastBreaksIt) {
    PlayUntil(LevelState::FirstTeamTargeting);
    const Ref<BonusBox> box = BonusManager::Instance().CreateBonusBox({0, 3000});
    Play(5);
    ASSERT_TRUE(box);
    DamageInfo blast;
    blast.position = box->GetTransform().GetWorldPosition() + Vec3{box->explosionRadius - 10};
    GetMatch().Explode(blast);
    Play(0.1);
    EXPECT_FALSE(box);
    EXPECT_EQ(GetLeft().bonusBoxesFetched, 0);
}

}
