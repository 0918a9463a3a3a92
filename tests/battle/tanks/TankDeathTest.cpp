/*
 * Kills tanks, digs ground away and checks what remains: the crater with its tombstone, the depth
 * and the pose of the wreck, and the end of a shield. A death unfolds over several seconds, so the
 * tests force it through the match, play on for a set time and then compare positions with the
 * height of the ground. The ground is flat at a height of 2000 at first, and a tank that stands
 * level has a rotation of 180 degrees.
 */
#include "battle/tanks/FreezeType.h"
#include "battle/tanks/TankDeath.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"

#include "battle/tanks/TankShieldBarrier.h"
#include "battle/tanks/TankSkeletonAnimation.h"
#include "battle/terrain/BezierPlatformType.h"
#include "battle/terrain/DecalType.h"
#include "battle/terrain/Grave.h"
#include "battle/terrain/Stone.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/render/Sprite.h"
#include "progress/CharacterManager.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {

class TankDeathTest : public MatchTest {
protected:
    TankDeathTest() {
        UseWideGround();
        Start(LevelType::OneVsOneLevel);
        PlayUntil(LevelState::FirstTeamTargeting);
        Flatten();
    }

    // The terrain counts x from its own origin, so the world position is shifted before the
    // lookup. The result is compared with world heights as it is.
    float GetHeight(float x) const {
        const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
        return ground.GetSurfaceHeight(x - ground.GetTransform().GetWorldPosition().x);
    }
};

// The tank shakes for a second and explodes. The explosion digs a crater, into which a tombstone falls.
TEST_F(TankDeathTest, LeavesATombstoneInItsCrater) {
    const Tank& tank = GetRight();
    const float x = tank.GetTransform().GetWorldPosition().x;
    SceneObject& tower = *tank.GetOwner().Find<TankDeath>()->tankTower;
    GetMatch().ForceTankDeath(GetRight());
    Play(1.2);
    // At 1.2 seconds the ground is still whole and the tower hidden. By 1.6 seconds the ground has
    // sunk by about 400, from 2000 to 1600, and the tower flies at least 300 above the old
    // surface.
    EXPECT_NEAR(GetHeight(x), 2000, 1);
    EXPECT_FALSE(tower.IsActiveInHierarchy());
    Play(0.4);
    EXPECT_NEAR(GetHeight(x), 1600, 20);
    EXPECT_TRUE(tower.IsActiveInHierarchy());
    EXPECT_GT(tower.transform.GetWorldPosition().y, 2300);
    ASSERT_TRUE(PlayUntil([this] { return !GetMatch().graves.empty(); }, 3));
    EXPECT_NEAR(GetMatch().graves.front()->GetTransform().GetWorldPosition().x, x, 70);
    // Below 1700 means that the tombstone lies near the floor of the crater at 1600 and not on the
    // old surface at 2000.
    EXPECT_LT(GetMatch().graves.front()->GetTransform().GetWorldPosition().y, 1700);
}

TEST_F(TankDeathTest, AWreckLiesBetweenTheGroundAndStones) {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    // Places a copy of one of the terrain's stones, so that there is a stone whose depth can be
    // compared with that of the wreck.
    const Stone& stone = Instantiate(*ground.stones.front(), *ground.stonesRoot);
    const float depth = stone.GetOwner().GetInChildren<Sprite>().GetTransform().GetWorldPosition().z;
    GetMatch().ForceTankDeath(GetRight());
    Play(3);
    const auto& wreck = GetRight().GetOwner().GetInChildren<TankSkeletonAnimation>();
    EXPECT_LT(wreck.GetTransform().GetWorldPosition().z, depth);
    EXPECT_GT(wreck.GetTransform().GetWorldPosition().z, ground.GetTransform().GetWorldPosition().z);
}

// The explosion that kills a tank also digs a crater below it. The tank explodes before it has fallen into
// the crater.
TEST_F(TankDeathTest, AWreckFallsWhenTheGroundBelowItIsDugAway) {
    const Transform& wreck = GetRight().GetTransform();
    // Reads the position of the wreck at each call, because wreck is a reference to the live
    // transform. The second call therefore digs where the wreck has come to rest.
    const auto dig = [&] {
        TerrainManager::Instance().DecreaseTerrain(wreck.GetWorldPosition(), 5, DecalType::Explosion_1, 1,
                                                   BezierPlatformType::MediumExplodeCrater);
    };
    dig();
    GetRight().SetFlyAfterExplode(true);
    GetMatch().ForceTankDeath(GetRight());
    // Long enough for the explosion, the tombstone and the fall to be over, so that the second
    // crater is what makes the wreck fall again.
    Play(6);
    dig();
    Play(3);
    EXPECT_NEAR(wreck.GetWorldPosition().y, GetHeight(wreck.GetWorldPosition().x), 60);
}

// The wreck falls onto the steep wall of a crater. Then its tombstone digs away the lower part of the wall.
TEST_F(TankDeathTest, AWreckLiesDownInTheCraterOfItsTombstone) {
    const Transform& wreck = GetRight().GetTransform();
    // The middle of the crater is 450 units to the right of the tank, which leaves the tank on the
    // slope at its side.
    TerrainManager::Instance().DecreaseTerrain(wreck.GetWorldPosition() + Vec3{450, 0, 0}, 4.4,
                                               DecalType::Explosion_1, 1,
                                               BezierPlatformType::NukeExplodeCrater);
    GetMatch().ForceTankDeath(GetRight());
    Play(2);
    // First the wreck must lean by more than 30 degrees from the level pose, and after the
    // tombstone by less than 25. The gap between the limits proves that it has really turned.
    EXPECT_GT(std::abs(wreck.GetRotation() - 180), 30);
    Play(4);
    EXPECT_LT(std::abs(wreck.GetRotation() - 180), 25);
}

// The shield around the tank lasts for the rounds 3, 4 and 5.
TEST_F(TankDeathTest, AShieldEndsAfterItsRoundsAndUnfreezesItsTank) {
    GetMatch().SetRoundNumber(3);
    GetLeft().ChangeWeapon(CharacterManager::Instance().WeaponByType(WeaponType::ShieldBarrier));
    GetLeft().weapons.front()->StartMovingAction();
    ASSERT_TRUE(GetLeft().tankShieldBarrier);
    // Set after the weapon has created the shield. It started in round 3, so with a count of 2 it
    // still stands in round 3 + 2 = 5 and is gone in round 6.
    GetLeft().tankShieldBarrier->RoundCount = 2;
    // The tank is frozen under the shield and nothing else thaws it here, so the last check shows
    // that the end of the shield does.
    GetLeft().Freeze(FreezeType::CantMove);
    GetMatch().SetRoundNumber(5);
    EXPECT_TRUE(GetLeft().tankShieldBarrier);
    GetMatch().SetRoundNumber(6);
    EXPECT_FALSE(GetLeft().tankShieldBarrier);
    EXPECT_FALSE(GetLeft().IsFrozenCantMove);
}

}
