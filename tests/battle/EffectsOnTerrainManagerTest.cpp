#include "battle/AchivementInfo.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/BezierPlatformType.h"
#include "battle/terrain/DecalType.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/WeaponOnTerrainType.h"
#include "battle/weapons/base/EffectOnTerrain.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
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
        Level::OnApplyHit.Remove(this, &EffectsOnTerrainManagerTest::CountHit);
    }

    /// Lays something around a point of the surface.
    void Lay(WeaponOnTerrainType type, int index, int rounds = 10) {
        const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
        WeaponOnTerrainInfo info;
        info.weaponOnTerrainType = type;
        info.roundActivationType = RoundActivationType::InEndRound;
        info.startRound = GetMatch().GetRoundNumber();
        info.roundsCount = rounds;
        info.indexLength = 2;
        info.damageInfo.hitDamage = 1;
        const float x = ground.GetTransform().GetWorldPosition().x + (float(index) + 0.5f) * 40;
        EffectsOnTerrainManager::Instance().AddWeapon({x}, info);
    }

    /// The points where something of a type lies.
    std::vector<int> Find(WeaponOnTerrainType type) {
        const auto& patches = EffectsOnTerrainManager::Instance().GetElementsOnTerrain(type);
        std::vector<int> found;
        for (std::size_t i = 0; i < patches.size(); ++i)
            if (patches[i])
                found.push_back(int(i));
        return found;
    }

    int hits = 0;

private:
    void CountHit(const AchivementInfo& info) { hits += bool(info.terrainWeaponInfo); }
};

TEST_F(EffectsOnTerrainManagerTest, WhatIsLaidLastStays) {
    Lay(WeaponOnTerrainType::Acid, 40);
    EXPECT_EQ(Find(WeaponOnTerrainType::Acid), (std::vector{39, 40, 41, 42, 43}));
    Lay(WeaponOnTerrainType::Radiation, 42);
    EXPECT_EQ(Find(WeaponOnTerrainType::Acid), (std::vector{39, 40}));
    EXPECT_EQ(Find(WeaponOnTerrainType::Radiation), (std::vector{41, 42, 43, 44, 45}));
    Lay(WeaponOnTerrainType::Acid, 0);
    EXPECT_EQ(Find(WeaponOnTerrainType::Acid), (std::vector{2, 3, 39, 40}));
}

TEST_F(EffectsOnTerrainManagerTest, AcidHurtsAsTheTurnBegins) {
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

// Nobody escapes it by firing at once, or by letting the time run out.
TEST_F(EffectsOnTerrainManagerTest, AcidHurtsWhoeverIsQuicker) {
    Lay(WeaponOnTerrainType::Acid, GetRight().GetEngine().GetCurrentRoutIndex() - 1);
    GetMatch().timerDuration = 1;
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting, 5));
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 5));
    EXPECT_EQ(hits, 5);
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting, 5));
    Fire(120, 0.2f);
    EXPECT_EQ(hits, 10);
    Play(3);
    EXPECT_EQ(hits, 10);
}

// Damage is rounded at each point of the surface.
TEST_F(EffectsOnTerrainManagerTest, FireSlimeAndGlowHurt) {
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

// With the ground below them.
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

TEST_F(EffectsOnTerrainManagerTest, GoesAfterItsRounds) {
    GetMatch().SetRoundNumber(3);
    Lay(WeaponOnTerrainType::Acid, 40, 2);
    GetMatch().SetRoundNumber(4);
    EXPECT_FALSE(Find(WeaponOnTerrainType::Acid).empty());
    GetMatch().SetRoundNumber(5);
    EXPECT_TRUE(Find(WeaponOnTerrainType::Acid).empty());
}

}
