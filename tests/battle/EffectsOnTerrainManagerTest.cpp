/*
 * Lets two players fight matches and checks what lies on the ground: patches such as acid, fire,
 * ice and repair zones, and mines. The fixture starts a match and stops in the first team's
 * targeting, so that a test begins with the left tank to act. Lay hands a patch straight to
 * EffectsOnTerrainManager and Find reads back the surface points it covers, while other tests
 * create weapon templates and lay them through EffectOnTerrain. Hits caused by patches arrive
 * through the static event Level::OnApplyHit and are added up in hits.
 */
#include "battle/AchivementInfo.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/tanks/TankEngine.h"
#include "battle/tanks/TankShieldBarrier.h"
#include "battle/terrain/BezierPlatformType.h"
#include "battle/terrain/DecalType.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/WeaponOnTerrainType.h"
#include "battle/weapons/base/EffectOnTerrain.h"
#include "battle/weapons/base/Mine.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/pool/ObjectPoolHelper.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {

class EffectsOnTerrainManagerTest : public MatchTest {
protected:
    EffectsOnTerrainManagerTest() {
        Level::OnApplyHit.Add(this, &EffectsOnTerrainManagerTest::CountHit);
        Start(LevelType::OneVsOneLevel);
        PlayUntil(LevelState::FirstTeamTargeting);
    }
    ~EffectsOnTerrainManagerTest() override {
        // The event is static and outlives the fixture, so a listener left in it would be called
        // on a destroyed object.
        Level::OnApplyHit.Remove(this, &EffectsOnTerrainManagerTest::CountHit);
    }

    /// Lays a patch around this surface point.
    void Lay(WeaponOnTerrainType type, int index, int rounds = 10) {
        const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
        WeaponOnTerrainInfo info;
        info.weaponOnTerrainType = type;
        info.roundActivationType = RoundActivationType::InEndRound;
        info.startRound = GetMatch().GetRoundNumber();
        info.roundsCount = rounds;
        info.indexLength = 2;
        info.damageInfo.hitDamage = 1;
        // Surface points are 40 apart, and the half step puts x between two of them, so that
        // rounding can't pick a neighbour. Index 40 gives 40.5 * 40 = 1620 from the ground's
        // origin.
        const float x = ground.GetTransform().GetWorldPosition().x + (float(index) + 0.5f) * 40;
        EffectsOnTerrainManager::Instance().AddWeapon({x}, info);
    }

    /// Returns the surface points on which a patch of this type lies.
    std::vector<int> Find(WeaponOnTerrainType type) {
        // The list has an entry for each surface point, empty where no patch of this type lies, so
        // a position in it is the index of a point.
        const auto& patches = EffectsOnTerrainManager::Instance().GetElementsOnTerrain(type);
        std::vector<int> found;
        for (std::size_t i = 0; i < patches.size(); ++i)
            if (patches[i])
                found.push_back(int(i));
        return found;
    }

    int hits = 0;

private:
    // A hit without terrainWeaponInfo adds 0, so the shells fired in a test don't disturb the
    // count.
    void CountHit(const AchivementInfo& info) { hits += bool(info.terrainWeaponInfo); }
};

TEST_F(EffectsOnTerrainManagerTest, ANewPatchReplacesThoseOfOtherTypes) {
    // With an indexLength of 2, a patch covers five points, from one before its index to three
    // after it.
    Lay(WeaponOnTerrainType::Acid, 40);
    EXPECT_EQ(Find(WeaponOnTerrainType::Acid), (std::vector{39, 40, 41, 42, 43}));
    // Radiation at 42 takes the points 41 to 45. Acid held 39 to 43 and so keeps 39 and 40: a
    // point holds one type at a time.
    Lay(WeaponOnTerrainType::Radiation, 42);
    EXPECT_EQ(Find(WeaponOnTerrainType::Acid), (std::vector{39, 40}));
    EXPECT_EQ(Find(WeaponOnTerrainType::Radiation), (std::vector{41, 42, 43, 44, 45}));
    // A second acid patch leaves the first in place. At the end of the ground it covers less: of
    // -1 to 3, only 2 and 3 are expected.
    Lay(WeaponOnTerrainType::Acid, 0);
    EXPECT_EQ(Find(WeaponOnTerrainType::Acid), (std::vector{2, 3, 39, 40}));
}

TEST_F(EffectsOnTerrainManagerTest, FindsTheSurfacePointAtOrLeftOfAPosition) {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const Vec3 start = ground.GetTransform().GetWorldPosition();
    // With points 40 apart, 2030 is 50.75 steps and goes down to point 50, at 2000. Rounding to
    // the nearest point would give 51.
    for (const auto& [x, pointX] : {std::pair(10.0f, 0.0f), std::pair(2030.0f, 2000.0f)}) {
        const int index = ground.GetRoutIndex(start.x + x);
        const Vec3 point = EffectsOnTerrainManager::GetPositionForTerrainIndex(index) - start;
        EXPECT_NEAR(point.x, pointX, 0.1f);
        EXPECT_NEAR(point.y, ground.GetSurfaceHeight(pointX), 1);
    }
}

TEST_F(EffectsOnTerrainManagerTest, AcidHurtsATankAtTheStartOfItsTurn) {
    // A patch starts one point before its index, so one less centres its five points on the tank.
    // With a damage of 1 at each, that makes the five hits expected below.
    Lay(WeaponOnTerrainType::Acid, GetRight().GetEngine().GetCurrentRoutIndex() - 1);
    Fire(60, 0.2f);
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
    Play(3);
    EXPECT_EQ(hits, 5);
    Fire(120, 0.2f);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    Play(3);
    EXPECT_EQ(hits, 5);
}

// A tank can't avoid the damage of acid on the ground by firing at once, or by letting the time run out.
TEST_F(EffectsOnTerrainManagerTest, AcidHurtsATankThatFiresAtOnce) {
    Lay(WeaponOnTerrainType::Acid, GetRight().GetEngine().GetCurrentRoutIndex() - 1);
    GetMatch().timerDuration = 1;
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting, 5));
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 5));
    EXPECT_EQ(hits, 5);
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting, 5));
    Fire(120, 0.2f);
    // No time is played after Fire, so the five hits of this turn must come no later than the
    // shot. The check after Play(3) shows that they don't come twice.
    EXPECT_EQ(hits, 10);
    Play(3);
    EXPECT_EQ(hits, 10);
}

// The damage is rounded at each surface point, so too small a value would become 0.
TEST_F(EffectsOnTerrainManagerTest, FireSlimeAndGlowHurtTanks) {
    GetMatch().timerDuration = 1;
    for (const char* name : {"OnGround.Fire", "OnGround.Slime", "OnGround.Glow"}) {
        const int health = GetRight().GetHealthPoints();
        SceneObject& laid = Instantiate(game.templates.Get(name), GetMatch().GetOwner(),
                                        GetRight().GetTransform().GetWorldPosition());
        laid.Find<EffectOnTerrain>()->AddWeaponsOnTerrain(GetLeft());
        ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting, 5));
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 5));
        EXPECT_LT(GetRight().GetHealthPoints(), health) << name;
    }
}

TEST_F(EffectsOnTerrainManagerTest, AnExplosionSetsOffTheMinesThatItReaches) {
    const auto& mines = EffectsOnTerrainManager::Instance().minesOnTerrain;
    const SceneObject& trap = game.templates.Get("MineStrikeWeapon.Trap");
    SceneObject& far = Instantiate(trap, GetMatch().GetOwner());
    far.transform.SetWorldPosition({1500, 3000});
    DamageInfo blast;
    // The blast reaches from x = -900 to 100. The mine at 0 is 400 away and goes off, the one at
    // 1500 is 1900 away and stays.
    blast.position = {-400, 3000};
    blast.radius = 500;
    for (int shot = 0; shot < 2; ++shot) {  // The second time, the same mine comes out of its pool.
        SceneObject& near = ObjectPoolHelper::Take(trap);
        near.SetParent(GetMatch().GetOwner());
        near.transform.SetWorldPosition({0, 3000});
        GetMatch().Explode(blast);
        // The mine leaves the list during Explode, but its object may stay active a little longer
        // and is checked later. In the second round, the reused mine must have entered the list
        // again to be set off.
        EXPECT_EQ(mines, std::vector{Ref(*far.Find<Mine>())});
        Play(1);
        EXPECT_FALSE(near.IsActiveSelf()) << "it has exploded";
    }
}

TEST_F(EffectsOnTerrainManagerTest, ATankSetsOffTheMineThatItDrivesOnto) {
    const auto& mines = EffectsOnTerrainManager::Instance().minesOnTerrain;
    Flatten(0, -2000, 2000);
    Instantiate(game.templates.Get("MineStrikeWeapon.Trap"), GetMatch().GetOwner(), Vec3{-1000, 2000});
    Play(1);
    // The mine must still be there after its fall, or the wait below would end at once and prove
    // nothing.
    EXPECT_EQ(mines.size(), 1u);
    GetLeft().SetMovingState(MovingState::MoveRight);
    EXPECT_TRUE(PlayUntil([&] { return mines.empty(); }, 3));
}

TEST_F(EffectsOnTerrainManagerTest, ARepairZoneHealsOnceInEachTurn) {
    const int most = GetRight().GetMaxHealthPoints();
    GetRight().SetHealthPoints(most - 2);
    Lay(WeaponOnTerrainType::RepairZone, GetRight().GetEngine().GetCurrentRoutIndex() - 1);
    // The zone heals in either side's turn, and by 1 in all rather than 1 for each point: from
    // most - 2 to most - 1, then to most, where it stops.
    for (const int health : {most - 1, most, most}) {
        Fire(GetMatch().GetCurrentTeam() == &GetMatch().firstTeamTanks ? 60 : 120, 0.2f);
        ASSERT_TRUE(PlayUntil([&] { return GetMatch().IsTargeting(); }));
        Play(3);
        EXPECT_EQ(GetRight().GetHealthPoints(), health);
    }
}

TEST_F(EffectsOnTerrainManagerTest, AShieldKeepsIceAwayAndFireMeltsIt) {
    const Vec3 place = GetRight().GetTransform().GetWorldPosition();
    auto& shield = GetRight().GetOwner().AddChild("Shield").Add<TankShieldBarrier>();
    shield.OwnerTank = GetRight();
    GetRight().tankShieldBarrier = shield;
    EffectsOnTerrainManager::Instance().tankShieldBarriers.push_back(shield);
    const auto lay = [&](const char* name) {
        SceneObject& laid = Instantiate(game.templates.Get(name),
                                        TerrainManager::Instance().currentTerrain->GetOwner(), place);
        laid.Find<EffectOnTerrain>()->AddWeaponsOnTerrain(GetLeft());
        Play(0.5);
    };
    lay("OnGround.Ice");
    EXPECT_FALSE(GetRight().IsFrozenDecreaseSpeed);
    GetRight().RemoveTankShieldBarrier();
    // The ice was laid while the shield was up and still lies there, so it takes hold once the
    // shield is gone.
    Play(0.5);
    EXPECT_TRUE(GetRight().IsFrozenDecreaseSpeed);
    lay("OnGround.Fire");
    EXPECT_FALSE(GetRight().IsFrozenDecreaseSpeed);
    EXPECT_EQ(GetMatch().weaponsOnTerrain.size(), 1u) << "the fire is shown in place of the ice";
}

TEST_F(EffectsOnTerrainManagerTest, PatchesAndMinesSinkIntoCraters) {
    SceneObject& ground = TerrainManager::Instance().currentTerrain->GetOwner();
    for (const auto& [name, x] : {std::pair("OnGround.Fire", 0), std::pair("MineStrikeWeapon.Trap", 2500)}) {
        SceneObject& laid = Instantiate(game.templates.Get(name), ground);
        laid.transform.SetWorldPosition({float(x), 4000});
        Play(4);
        const Vec3 place = laid.transform.GetWorldPosition();
        TerrainManager::Instance().DecreaseTerrain(place, 3, DecalType::None, 1,
                                                   BezierPlatformType::SmallExplodeCrater);
        Play(2);
        EXPECT_LT(laid.transform.GetWorldPosition().y, place.y - 100) << name;
    }
}

TEST_F(EffectsOnTerrainManagerTest, APatchDisappearsAfterItsRoundsOrItsMatch) {
    // The round is set before Lay, which copies it into startRound. A patch of 2 rounds from round
    // 3 lasts through 3 and 4 and is gone at 5.
    GetMatch().SetRoundNumber(3);
    Lay(WeaponOnTerrainType::Acid, 40, 2);
    GetMatch().SetRoundNumber(4);
    EXPECT_FALSE(Find(WeaponOnTerrainType::Acid).empty());
    GetMatch().SetRoundNumber(5);
    EXPECT_TRUE(Find(WeaponOnTerrainType::Acid).empty());

    Lay(WeaponOnTerrainType::Acid, 40);
    EndMatch();
    Start(LevelType::OneVsOneLevel);
    EXPECT_TRUE(Find(WeaponOnTerrainType::Acid).empty()) << "nothing is left of the last match";
}

}
