/*
 * Checks the dotted line that previews a shot against shots that are really fired. The fixture
 * starts a one-on-one match on wide ground and plays until the left team is targeting, so a test
 * can aim at once. A test sets power and angle with AngleOnChange, then reads the preview either
 * as positions from UpdatePhantomDots or as dot objects in the scene. Where a real flight is
 * needed, it fires with the same angle and power and advances the game loop until the projectile
 * is gone.
 */
#include "battle/ShootPositionChecker.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/TrajectoryDrawer.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Angle.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"
#include "progress/CharacterManager.h"
#include "tests/battle/MatchTest.h"

#include <algorithm>

namespace GameFlow {

class TrajectoryDrawerTest : public MatchTest {
protected:
    TrajectoryDrawerTest() {
        UseWideGround();
        Start(LevelType::OneVsOneLevel);
        PlayUntil(LevelState::FirstTeamTargeting);
    }

    // Aims at 45 degrees and plays 0.1 seconds, so that the scene can follow the new aim. Inactive
    // children and children without a Sprite are not counted.
    int CountDots(float power) {
        GetLeft().AngleOnChange(power, 45);
        Play(0.1);
        const auto& dots = GetLeft().GetTrajectoryDrawer().forTurnOffSceneObject->GetChildren();
        return int(std::ranges::count_if(
            dots, [](const auto& dot) { return dot->IsActiveSelf() && dot->template Find<Sprite>(); }));
    }
};

TEST_F(TrajectoryDrawerTest, TheShotFollowsTheDots) {
    GetLeft().AngleOnChange(0.5f, 45);
    std::vector<Vec3> dots(35);
    GetLeft().GetTrajectoryDrawer().UpdatePhantomDots(dots);
    const Vec3 muzzle = GetLeft().GetWeaponSpawnPoint();
    EXPECT_NEAR(std::ranges::max(dots, {}, &Vec3::y).y - muzzle.y, 1198, 10);

    Fire(45, 0.5f);
    const Ref<WeaponGeneral> shell = GetMatch().GetWeapons().front();
    // The muzzle comes first, so that a dot between it and the first recorded position still has a
    // point on either side.
    std::vector<Vec3> way = {muzzle};
    while (shell && !shell->IsNeedDestroy()) {
        // This step can destroy the shell and so clear the Ref, which is why the shell is tested
        // again before its position is read.
        game.loop.Advance(Time::Step);
        if (shell)
            way.push_back(shell->GetTransform().GetWorldPosition());
    }
    for (const Vec3& dot : dots) {
        const auto next = std::ranges::find_if(way, [&](const Vec3& place) { return place.x >= dot.x; });
        ASSERT_NE(next, way.end());
        const Vec3 last = *std::prev(next);
        // A dot lies between two recorded steps, so the height of the flight is interpolated at
        // the dot's x. With steps at x 100 and 140 and a dot at 110, the share is 0.25.
        const float share = (dot.x - last.x) / (next->x - last.x);
        EXPECT_NEAR(last.y + (next->y - last.y) * share, dot.y, 15) << "at " << dot.x - muzzle.x;
    }
}

TEST_F(TrajectoryDrawerTest, AShieldHasNoDots) {
    for (const WeaponType type : {WeaponType::BigShot, WeaponType::ShieldBarrier}) {
        GetLeft().ChangeWeapon(CharacterManager::Instance().WeaponByType(type));
        // BigShot is the counter-check: the same aim must give dots there, so their absence is due
        // to the other weapon.
        EXPECT_EQ(CountDots(0.5f) > 0, type == WeaponType::BigShot);
    }
}

// Lazy Anvil flies level, and the beam of the Laser Pointer goes straight where the barrel points.
TEST_F(TrajectoryDrawerTest, TheDotsOfAStraightShotAreStraight) {
    for (const auto& [weapon, angle] :
         {std::pair{WeaponType::HangStone, 0.0f}, std::pair{WeaponType::Railgun, 45.0f}}) {
        GetLeft().ChangeWeapon(CharacterManager::Instance().WeaponByType(weapon));
        // Both weapons get the same aim of 45 degrees, yet HangStone must give a level line, so
        // its dots may not depend on the barrel.
        GetLeft().AngleOnChange(0.5f, 45);
        std::vector<Vec3> dots(10);
        GetLeft().GetTrajectoryDrawer().UpdatePhantomDots(dots);
        EXPECT_NEAR((dots.back() - dots.front()).GetFlat().GetAngle(), angle, 0.1f) << NameOf(weapon);
    }
}

TEST_F(TrajectoryDrawerTest, ANewAngleDoesNotChangeThePower) {
    TrajectoryDrawer& drawer = GetLeft().GetTrajectoryDrawer();
    // The distance to a point just after the start stands for the launch speed, because the path
    // has hardly bent there.
    const auto getReach = [&] { return (drawer.GetPoint(0.001f) - drawer.GetStartPosition()).GetLength(); };
    GetLeft().AngleOnChange(0.7f, 45);
    const float reach = getReach();
    // Only the angle is passed here. Straight up, the path must stay at the x of its start, while
    // the reach remains that of power 0.7.
    drawer.SetAim(90);
    EXPECT_NEAR(drawer.GetPoint(0.5f).x, drawer.GetStartPosition().x, 0.1f);
    EXPECT_NEAR(getReach(), reach, 0.01f);
}

TEST_F(TrajectoryDrawerTest, TheWindMovesTheShotButNotTheDots) {
    // Plays one full round with the given wind. Returns how far the first dot is from the muzzle,
    // and the x where the shell was last seen.
    const auto fire = [&](float wind) {
        GetLeft().ChangeWeapon(CharacterManager::Instance().WeaponByType(WeaponType::BigShot));
        GetMatch().windVelocity = wind;
        GetLeft().AngleOnChange(0.7f, 60);
        std::vector<Vec3> dots(1);
        GetLeft().GetTrajectoryDrawer().UpdatePhantomDots(dots);
        const Vec3 muzzle = GetLeft().GetWeaponSpawnPoint();
        Fire(60, 0.7f);
        Vec3 last;
        // The Ref becomes null when the shell is destroyed, which ends the loop and leaves its
        // final position in last.
        for (const Ref<WeaponGeneral> shell = GetMatch().GetWeapons().front(); shell;
             game.loop.Advance(Time::Step))
            last = shell->GetTransform().GetWorldPosition();
        PlayUntil(LevelState::SecondTeamTargeting);
        // The opponent answers with a weak shot, so that the turn comes back to the left tank and
        // the next call can aim again.
        Fire(120, 0.2f);
        PlayUntil(LevelState::FirstTeamTargeting);
        return std::pair(dots.front().x - muzzle.x, last.x);
    };
    const auto [calmDot, calmEnd] = fire(0);
    const auto [windyDot, windyEnd] = fire(500);
    EXPECT_NEAR(windyDot, calmDot, 1);
    EXPECT_GT(windyEnd, calmEnd + 100);
}

TEST_F(TrajectoryDrawerTest, StrongerShotsHaveMoreDots) {
    EXPECT_EQ(CountDots(0.5f), 27);
    EXPECT_EQ(CountDots(1), 39);
}

// In the first match, a second line shows new players how to aim.
TEST_F(TrajectoryDrawerTest, KnowsWhetherTheAimMatchesTheSecondLine) {
    TrajectoryDrawer& drawer = GetLeft().GetTrajectoryDrawer();
    GetLeft().AngleOnChange(0.5f, 45);
    drawer.CreateNewDots();
    EXPECT_FALSE(drawer.IsAimEqualTutorial()) << "the power is wrong";
    const int aimed = CountDots(0.5f);

    // This method takes radians, whereas AngleOnChange takes degrees. The line has the angle and
    // power that the player has already set, so the aim matches at once.
    drawer.SetTutorialTrajectory(ToRadians(45), 4000, 0.5f);
    EXPECT_TRUE(drawer.IsAimEqualTutorial());
    // The total may be odd, and then the two lines differ by one dot: of 27 dots, 13 would be
    // expected here and 14 after the tutorial line is switched off.
    EXPECT_EQ(CountDots(0.5f), aimed / 2) << "one line is enough";
    drawer.SetTutorialTrajectoryActive(false);
    EXPECT_EQ(CountDots(0.5f), aimed - aimed / 2) << "the player's own line is shown again";
    // A tenth more than the permitted difference is just enough to spoil the match.
    GetLeft().AngleOnChange(0.5f, 45 + 1.1f * drawer.tutorDeltaAngle);
    EXPECT_FALSE(drawer.IsAimEqualTutorial());
}

// The prediction of where a shot lands ignores tanks on the way.
TEST_F(TrajectoryDrawerTest, PredictsWhereTheShotLands) {
    GetLeft().AngleOnChange(0.5f, 45);
    ShootPositionChecker& checker = GetLeft().GetTrajectoryDrawer().GetShootPositionChecker();
    // The landing place is predicted before firing, so that the shot's own effect on the ground
    // can't influence it.
    checker.UpdatePhantomDots();
    checker.GetPositionTerrain();
    Fire(45, 0.5f);
    Vec3 last;
    for (const Ref<WeaponGeneral> shell = GetMatch().GetWeapons().front(); shell;
         game.loop.Advance(Time::Step))
        last = shell->GetTransform().GetWorldPosition();
    EXPECT_NEAR(checker.GetShootPositionWorld().x, last.x, 300);
}

}
