/*
 * Drives, aims, throws, freezes and damages tanks in a running match and checks their position,
 * rotation, speed, health and visible effects. The fixture stops at the first team's turn on flat
 * ground, with the left tank to move, and StoryTankTest repeats this against a bot. Tests give
 * their orders through the tank, its engine or its throw, let game time pass and read the state
 * back. Where a test loops over several cases, it flattens the ground or sets the tank up again
 * for each, as craters and slopes would otherwise carry over.
 */
#include "battle/tanks/FreezeType.h"
#include "battle/tanks/Tank.h"
#include "battle/WeaponOnTerrainType.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"

#include "battle/tanks/Barrel.h"
#include "battle/tanks/TankEngine.h"
#include "battle/tanks/TankThrow.h"
#include "battle/terrain/BezierPlatformType.h"
#include "battle/terrain/DecalType.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/WeaponOnTerrainInfo.h"
#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/render/ParticleEffect.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/tweens/TweenScale.h"
#include "progress/ProgressManager.h"
#include "tests/battle/MatchTest.h"
#include "tests/engine/animation/ReadSkeleton.h"

namespace GameFlow {

class TankTest : public MatchTest {
protected:
    // The type is a parameter so that a derived fixture can run the same steps in another kind of
    // match.
    explicit TankTest(LevelType type = LevelType::OneVsOneLevel) {
        UseWideGround();
        Start(type);
        PlayUntil(LevelState::FirstTeamTargeting);
        Flatten();
    }

    float GetX() const { return GetLeft().GetTransform().GetWorldPosition().x; }

    /// Whether the tank on the left has a visual effect with particles of this name.
    bool IsSeen(const char* effect) const {
        // An effect that is still attached but has stopped does not count. This lets the tests
        // tell smoke that has ended from smoke that still rises.
        return std::ranges::any_of(
            GetLeft().GetOwner().FindAllInChildren<ParticleEffect>(),
            [&](const auto& particles) {
                return particles->GetOwner().name == effect && !particles->IsStopped();
            });
    }
};

TEST_F(TankTest, AWeaponThatWasNeverPlayedIsMarkedAsNew) {
    // The tank gets its list of new weapons when a match starts. The fixture's match therefore has
    // to end first, and the progress is changed before the next one begins.
    EndMatch();
    ProgressManager& progress = ProgressManager::Instance();
    progress.AddNewTank(TankType::Koalitsia);
    progress.AddNewNotPlayedWeapon(WeaponType::CrystalShot);
    Start(LevelType::StoryLevel, TankType::Koalitsia);
    EXPECT_EQ(GetLeft().newWeaponTypes, std::vector{WeaponType::CrystalShot});
}

TEST_F(TankTest, DrivesUntilTheFuelIsGone) {
    const float start = GetX();
    GetLeft().SetMovingState(MovingState::MoveRight);
    // The fuel must last for 3.9 seconds and be gone by 4.2. At the default speed of 900 four
    // seconds make 3600 units, close to the 3584 expected below.
    Play(3.9);
    EXPECT_EQ(GetLeft().GetMovingState(), MovingState::MoveRight);
    Play(0.3);
    EXPECT_EQ(GetLeft().GetMovingState(), MovingState::None);
    EXPECT_NEAR(GetX() - start, 3584, 20);

    // With no fuel left, the order to drive must not move the tank.
    GetLeft().SetMovingState(MovingState::MoveLeft);
    Play(0.5);
    EXPECT_NEAR(GetX() - start, 3584, 20);
    // After a change of turn and the call to the engine, the tank can drive again. In half a
    // second it must come back by more than 3584 - 3200 = 384 units.
    GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
    GetLeft().GetEngine().IncreaseGasTankVolumeForPercent(0, true);
    GetLeft().SetMovingState(MovingState::MoveLeft);
    Play(0.5);
    EXPECT_LT(GetX() - start, 3200);
}

TEST_F(TankTest, StopsBeforeTheEndOfTheGround) {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    // Puts the left tank 1500 units before the border, near enough to reach it within the three
    // seconds of driving below.
    Flatten(0, ground.rightBorder - 1500, 0);
    int requests = 0;
    GetLeft().OnDriveRequest.Add(
        &game, [&](MovingState) { ++requests; });
    // Gives the order again every 0.02 seconds, 150 times, as a stick that is held for three
    // seconds does. The tank gets many such orders after it has stopped at the border.
    const auto holdStick = [&](MovingState direction) {
        for (int i = 0; i < 150; ++i) {
            GetLeft().SetMovingState(direction);
            game.loop.Advance(0.02);
        }
    };
    holdStick(MovingState::MoveRight);
    EXPECT_EQ(GetLeft().GetMovingState(), MovingState::None);
    EXPECT_NEAR(GetX(), ground.rightBorder - 520, 60);
    // One start and one stop, although 150 orders were given. Orders repeated at the border must
    // not start the tank anew, as each attempt would count here.
    EXPECT_EQ(requests, 2) << "online, each start and stop is a message";
    holdStick(MovingState::MoveLeft);
    EXPECT_LT(GetX(), ground.rightBorder - 1000) << "the tank can drive back";
}

TEST_F(TankTest, BrakesFromFullSpeed) {
    GetLeft().SetMovingState(MovingState::MoveRight);
    Play(1);
    // Measured at full speed, so the 126 units are the braking distance alone. The engine itself
    // changes the state from Braking to None once the tank stands.
    const float start = GetX();
    GetLeft().SetMovingState(MovingState::Braking);
    Play(2);
    EXPECT_NEAR(GetX() - start, 126, 20);
    EXPECT_EQ(GetLeft().GetMovingState(), MovingState::None);
}

// On level ground the object of a tank is rotated by 180 degrees.
TEST_F(TankTest, TheTankAndItsAimTurnWithTheGround) {
    for (const float aim : {45.0f, 135.0f}) {
        Flatten(0);
        EXPECT_NEAR(GetLeft().GetTransform().GetRotation(), 180, 0.1);
        GetLeft().AngleOnChange(0.5f, aim);
        TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
        const int index = GetLeft().GetEngine().GetCurrentRoutIndex() + 10;
        // The points are 40 units apart: 40 times the tangent of 30 degrees is 23.1. The slope
        // begins about 400 units ahead of the tank and ends near 2800, so 1.5 seconds at a speed
        // of 900, or 1350 units, leave the tank on it.
        for (int i = index; i < index + 60; ++i)
            // The ground rises at 30 degrees.
            ground.startTerrainPoints[std::size_t(i)].y += 23.1f * float(i - index);
        // The points were changed directly, so the collider has to be rebuilt before the tank
        // drives onto them.
        ground.UpdateCollider();
        GetLeft().SetMovingState(MovingState::MoveRight);
        Play(1.5);
        GetLeft().SetMovingState(MovingState::None);
        Play(0.5);

        const Tank& tank = GetLeft();
        EXPECT_NEAR(tank.GetTransform().GetRotation(), 210, 1);
        EXPECT_NEAR(tank.GetBarrelAngle(), aim + 30, 1);
        // The slope turns an aim of 45 into 75 and one of 135 into 165. Both stay on their side of
        // 90, so the tank must not flip on the way.
        EXPECT_EQ(tank.IsFlipped(), aim > 90);
        const Vec2 barrel = (tank.GetWeaponSpawnPoint() - tank.GetBarrelPoint()).GetFlat();
        // The factor converts radians to degrees. This compares the direction in which the barrel
        // really points with the angle that the tank reports.
        EXPECT_NEAR(std::atan2(barrel.y, barrel.x) * 57.29578f, aim + 30, 1);
    }
}

TEST_F(TankTest, TheBarrelStopsALittleBelowTheLevelOfTheTank) {
    // Angles from -10 to 190 are allowed, and others go to the nearer end. For example, -175 is
    // the same as 185 and passes, 300 is the same as -60 and becomes -10, and -100 is the same as
    // 260, which is 70 away from 190 but 90 from -10.
    const std::pair<float, float> cases[] = {{100, 100},  {-45, -10}, {-100, 190},
                                             {-175, 185}, {200, 190}, {300, -10}};
    for (const auto& [wanted, expected] : cases)
        EXPECT_FLOAT_EQ(GetLeft().LimitAngle(wanted), expected) << wanted;
    GetLeft().AngleOnChange(0.5f, 135);
    EXPECT_TRUE(GetLeft().IsFlipped());
    EXPECT_LT(GetLeft().GetWeaponSpawnPoint().x, GetX());
    GetLeft().AngleOnChange(0.5f, 45);
    EXPECT_FALSE(GetLeft().IsFlipped());
    EXPECT_GT(GetLeft().GetWeaponSpawnPoint().x, GetX());
}

// In online matches, each change of the aim is sent to the opponent.
TEST_F(TankTest, AFingerThatRestsDoesNotChangeTheAim) {
    // The direction -5.3 is also 354.7. A comparison that does not allow for this, or for
    // rounding, would see a change where there is none.
    for (const float aim : {45.0f, -5.3f}) {
        GetLeft().AngleOnChange(0.5f, aim);
        // Cleared by hand, since the first call has set the aim. The flag then shows the effect of
        // the second, equal call alone.
        GetLeft().WasBarrelAngleChanged = false;
        GetLeft().AngleOnChange(0.5f, aim);
        EXPECT_FALSE(GetLeft().WasBarrelAngleChanged) << aim;
    }
}

TEST_F(TankTest, TheTankFlipsWhenItsBarrelTurnsToTheOtherSide) {
    GetRight().SetBarrelAngle(45);
    Barrel& barrel = *GetRight().barrel->Find<Barrel>();
    // The barrel turns over time and not at once: halfway, after 0.5 seconds, it has to be between
    // 60 and 120 degrees, and after 1.1 seconds at 135. On the way it passes 90, where the tank
    // flips.
    barrel.Rotate(135);
    Play(0.5);
    EXPECT_GT(GetRight().GetBarrelAngle(), 60);
    EXPECT_LT(GetRight().GetBarrelAngle(), 120);
    Play(0.6);
    EXPECT_NEAR(GetRight().GetBarrelAngle(), 135, 1);
    EXPECT_TRUE(GetRight().IsFlipped());
}

const auto WithoutAiming = engine::ReadSkeleton({{"test", R"(
bones: {gun: {position: 0 0, rotation: -12}}
slots: {muzzle_1: {drawing: none, bone: gun}}
)"}}).data;

TEST_F(TankTest, WithoutAnAimAnimationTheBoneOfTheMuzzleAims) {
    Skeleton& look = GetLeft().GetOwner().GetInChildren<SkeletonAnimation>().GetSkeleton();
    // Replaces the look of the tank by a skeleton with a single bone and no animation for aiming,
    // so the tank has to turn the bone of the muzzle itself.
    look.SetData(WithoutAiming);
    for (const float aim : {30.0f, 150.0f}) {
        GetLeft().AngleOnChange(0.5f, aim);
        Play(0.1);
        // Aims of 30 and 150 mirror each other, and the tank flips for the second, so the bone has
        // the same angle within the skeleton. Its own rotation of -12 must not be added to the
        // aim.
        EXPECT_NEAR(look.GetPlace(look.GetData().bones[0]).right.GetAngle(), -30, 0.1) << aim;
    }
}

TEST_F(TankTest, AThrownTankLandsOnItsTracks) {
    // The second flight shows that the first landing has left the tank ready to be thrown again.
    for (int flight = 0; flight < 2; ++flight) {
        const Vec3 before = GetLeft().GetTransform().GetWorldPosition();
        GetLeft().SetFlyAfterExplode(true);
        GetLeft().GetOwner().Find<RigidBody>()->SetVelocity({1500, 3000});
        Play(0.3);
        EXPECT_GT(GetLeft().GetTransform().GetWorldPosition().y, before.y + 300);
        EXPECT_TRUE(PlayUntil([&] { return !GetLeft().IsFlyAfterExplode(); }, 5));
        EXPECT_GT(GetX(), before.x + 500);
        EXPECT_NEAR(GetLeft().GetTransform().GetWorldPosition().y, before.y, 1);
    }
}

// A throw has to end even if the tank doesn't move.
TEST_F(TankTest, EveryThrowEnds) {
    for (const float speed : {0.0f, 100.0f}) {
        GetLeft().SetFlyAfterExplode(true);
        // At a speed of 0 the tank never leaves the ground, and at 100 it hardly does. The end of
        // a throw therefore must not depend on a real fall.
        GetLeft().GetOwner().Find<RigidBody>()->SetVelocity({0, speed});
        EXPECT_TRUE(PlayUntil([&] { return !GetLeft().IsFlyAfterExplode(); }, 2)) << speed;
    }
}

// Tanks that have driven stand between two surface points, of which a crater may lower only one.
TEST_F(TankTest, NoTankHangsOverTheEdgeOfACrater) {
    constexpr float Radius = 3;
    TerrainManager& ground = TerrainManager::Instance();
    for (const int side : {-1, 1}) {
        for (const float gap : {-10, 5, 15, 25}) {  // Between the tank's centre and the radius of the crater.
            Flatten();
            // A shift of 20 is half the distance of 40 between two surface points, so the tank
            // stands in the middle between them.
            const Vec3 place = GetLeft().GetTransform().GetWorldPosition() + Vec3{20, 0, 0};
            GetLeft().GetTransform().SetWorldPosition(place);
            // The distance from the tank to the middle of the crater. A gap of -10 puts the tank's
            // centre just inside the edge, and the others put it up to 25 units outside.
            const float way = Radius * ground.currentTerrain->terrainScale + gap;
            ground.DecreaseTerrain(place + Vec3{way * float(side), 0, 0}, Radius, DecalType::None, 1,
                                   BezierPlatformType::SmallExplodeCrater);
            Play(2);
            EXPECT_FALSE(GetLeft().GetEngine().IsHovering()) << side << " " << gap;
        }
    }
}

TEST_F(TankTest, NoTankStandsOnItsNoseInASmallCrater) {
    // The hull reaches 240 units to each side, so all these craters begin below it and off its
    // centre, and the ground gives way unevenly.
    for (const float way : {-120, -60, 60, 120}) {  // From the tank to the middle of the crater.
        Flatten();
        const Vec3 place = GetLeft().GetTransform().GetWorldPosition();
        TerrainManager::Instance().DecreaseTerrain(place + Vec3{way, 0, 0}, 0.9f, DecalType::None, 1,
                                                   BezierPlatformType::SmallExplodeCrater);
        Play(2);
        EXPECT_LT(std::abs(GetLeft().GetRealTankZAngle()), 20) << way;
    }
}

// The physics engine moves a thrown tank or, in online matches, TankEngine.
TEST_F(TankTest, AHardLandingSqueezesAndStopsTheTank) {
    const float mass = GetLeft().GetOwner().Find<RigidBody>()->GetMass();
    for (const bool isThrownByEngine : {false, true}) {
        // Has to be chosen before the throw begins, so that the whole flight is moved in one way.
        GetLeft().GetThrow().IsThrownByEngine = isThrownByEngine;
        GetLeft().SetFlyAfterExplode(true);
        // The push is an impulse, so the speed is multiplied by the mass. Both kinds of throw then
        // begin with the same speed, whatever the tank weighs.
        GetLeft().GetThrow().Push(Vec2{200, 3000} * mass);
        Play(0.6);
        // The tank is still in the air. This rules out a squeeze from the start of the throw, so
        // the one awaited next comes from the landing.
        ASSERT_FALSE(GetLeft().GetThrow().bounceAnimationTweenScale->IsRun());
        EXPECT_TRUE(PlayUntil([&] { return GetLeft().GetThrow().bounceAnimationTweenScale->IsRun(); }, 2))
            << isThrownByEngine;
        EXPECT_TRUE(PlayUntil([&] { return !GetLeft().IsFlyAfterExplode(); }, 3)) << isThrownByEngine;
        EXPECT_EQ(GetLeft().GetEngine().GetSpeed(), 0) << isThrownByEngine;
    }
}

TEST_F(TankTest, SmokesWhenItIsHurtAndBurnsWhenItIsNearlyDead) {
    // The long wait gives the old effect time to end and the new one time to appear. The three
    // levels of health cover no effect, smoke alone, and flames that replace the smoke.
    const auto hurt = [&](float ratio) {
        GetLeft().SetHealthPoints(int(ratio * float(GetLeft().GetMaxHealthPoints())));
        Play(12);
    };
    hurt(0.7f);
    EXPECT_FALSE(IsSeen("Smoke") || IsSeen("Flames"));
    hurt(0.5f);
    EXPECT_TRUE(IsSeen("Smoke") && !IsSeen("Flames"));
    hurt(0.2f);
    EXPECT_TRUE(IsSeen("Flames") && !IsSeen("Smoke"));
}

TEST_F(TankTest, TheEngineSoundEndsWithTheTank) {
    const SoundManager& sounds = SoundManager::Instance();
    GetLeft().SetMovingState(MovingState::MoveRight);
    EXPECT_TRUE(sounds.IsPlaying("TankMove_VARG_DRIVE"));
    // No time passes between the loss of all health and the check, so the sound has to stop at
    // once. The second half asks the same of the end of a match while the other tank is driving.
    GetLeft().SetHealthPoints(0);
    EXPECT_FALSE(sounds.IsPlaying("TankMove_VARG_DRIVE"));
    GetRight().SetMovingState(MovingState::MoveRight);
    EndMatch();
    EXPECT_FALSE(sounds.IsPlaying("TankMove_VARG_DRIVE"));
}

TEST_F(TankTest, FliesOffARampAndJumps) {
    TankEngine& engine = GetLeft().GetEngine();
    const float ground = GetLeft().GetTransform().GetWorldPosition().y;
    const auto isHigh = [&] { return GetLeft().GetTransform().GetWorldPosition().y > ground + 5; };
    engine.SetSpeed(900);
    // The first flag means driving to the right, followed by the slope behind and the slope ahead.
    // From 0.5 to 0.1 the ground drops away under the tank, while from 0.1 to 0.5 it rises against
    // it. Driving to the left mirrors this, so there -0.5 is the way up.
    EXPECT_TRUE(engine.IsNeedInitializeFlightAction(true, 0.5f, 0.1f));
    EXPECT_FALSE(engine.IsNeedInitializeFlightAction(true, 0.1f, 0.5f));
    EXPECT_TRUE(engine.IsNeedInitializeFlightAction(false, -0.5f, -0.1f));
    engine.FlightAction(true);
    EXPECT_TRUE(GetLeft().IsFly());
    EXPECT_TRUE(PlayUntil([&] { return !engine.IsFlight(); }, 3));
    EXPECT_FALSE(GetLeft().IsFly());
    // Landing sets the speed to half of speedForFlight, and does not keep the 900 from before.
    EXPECT_EQ(engine.GetSpeed(), engine.speedForFlight / 2);
    engine.Jump(500, 1);
    EXPECT_TRUE(PlayUntil(isHigh, 1));
    Play(1.2);
    EXPECT_NEAR(GetLeft().GetTransform().GetWorldPosition().y, ground, 1);
    // The slope is the rise divided by the way: 50 / 100 = 0.5.
    EXPECT_EQ(TankEngine::GetSlopeFactor({0, 0}, {100, 50}), 0.5f);
    EXPECT_FLOAT_EQ(engine.DeltaSpeedMultipliers(true), 1);
    EXPECT_TRUE(engine.IsMovementAvailable());
}

TEST_F(TankTest, IceSlowsOrStopsTheTank) {
    GetLeft().Freeze(FreezeType::CantMove);
    const float start = GetX();
    GetLeft().SetMovingState(MovingState::MoveRight);
    Play(0.5);
    EXPECT_EQ(GetX(), start);
    GetLeft().UnFreeze(FreezeType::CantMove);
    GetLeft().Freeze(FreezeType::DecreaseSpeed);
    // Frozen twice on purpose. The speed may be divided by the coefficient just once, and a single
    // thaw has to restore the full 900.
    GetLeft().Freeze(FreezeType::DecreaseSpeed);
    EXPECT_EQ(GetLeft().GetEngine().defaultSpeed, 900 / GetLeft().GetEngine().tankSpeedDecreaseCoef);
    GetLeft().UnFreeze(FreezeType::DecreaseSpeed);
    EXPECT_EQ(GetLeft().GetEngine().defaultSpeed, 900);
    GetLeft().SetMovingState(MovingState::MoveRight);
    Play(0.5);
    EXPECT_GT(GetX(), start);
}

// The turn in which the tank gets the acid counts as the first of the three.
TEST_F(TankTest, CarriesAcidForSomeRounds) {
    auto acid = std::make_shared<WeaponOnTerrainInfo>();
    acid->weaponOnTerrainType = WeaponOnTerrainType::Acid;
    acid->effectOnTerrainRoundCount = 3;
    acid->weaponOnTankDamageInfo.hitDamage = 7;
    // Given in round 4 with a count of 3, the acid acts in rounds 4, 5 and 6. The loop expects 7
    // points of damage in rounds 5 and 6 and none in round 7.
    GetMatch().SetRoundNumber(4);
    GetLeft().EnableEffectOnTank(acid);
    for (const auto& [round, damage] : {std::pair(5, 7), std::pair(6, 7), std::pair(7, 0)}) {
        GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
        GetMatch().SetRoundNumber(round);
        // Read during the opponent's turn, in which the acid must do nothing. The damage falls due
        // once the tank's own team has its turn.
        const int health = GetLeft().GetHealthPoints();
        Play(3);
        EXPECT_EQ(GetLeft().GetHealthPoints(), health);
        GetMatch().SetCurrentLevelState(LevelState::FirstTeamTargeting);
        Play(3);
        EXPECT_EQ(GetLeft().GetHealthPoints(), health - damage) << round;
        EXPECT_EQ(IsSeen("Bubbles"), damage > 0) << round;
        EXPECT_EQ(GetLeft().isUnderEffect, damage > 0) << round;
    }
}

TEST_F(TankTest, RemembersWhetherAcidHasKilledTheTank) {
    auto acid = std::make_shared<WeaponOnTerrainInfo>();
    // Deals exactly the health that is left, so one hit kills. The two calls need different tanks,
    // because each dies, and differ in whether the cause names a weapon on the terrain.
    const auto kill = [&](Tank& tank, const HitCause& cause) {
        DamageInfo hit;
        hit.hitDamage = float(tank.GetHealthPoints());
        GetMatch().ApplyHit(tank, hit, cause);
        return tank.IsDeadByTerrainEffect;
    };
    EXPECT_TRUE(kill(GetLeft(), {.terrainWeaponInfo = acid}));
    EXPECT_FALSE(kill(GetRight(), {}));
}

// Body undoes the tank's rotation of 180 degrees, so the corners of the hull lie above its position.
TEST_F(TankTest, KnowsItsCornersAndLoadsItsFirstWeapon) {
    const Vec3 place = GetLeft().GetTransform().GetWorldPosition();
    // The corners run from the lower left over the top to the lower right. The hull is 480 wide
    // and 250 high and begins 10 above the tank's position.
    const std::array wanted = {Vec2{-240, 10}, Vec2{-240, 260}, Vec2{240, 260}, Vec2{240, 10}};
    for (std::size_t i = 0; i < wanted.size(); ++i) {
        const Vec2 corner = GetLeft().GetTankBorderPositions()[i];
        EXPECT_NEAR(corner.x - place.x, wanted[i].x, 1) << i;
        EXPECT_NEAR(corner.y - place.y, wanted[i].y, 1) << i;
    }
    GetLeft().ChangeWeapon(nullptr);
    // Called for its side effect: a tank without a weapon loads the first of its available ones.
    GetLeft().GetWeapon();
    EXPECT_EQ(GetLeft().weapons.front()->weaponType, GetLeft().availableWeapons.front().type);
}

// Luck changes some damage at random, but only in matches against bots. Here the damage has to stay the same.
TEST_F(TankTest, LuckDoesNotChangeAMatchOfTwoPlayers) {
    // With a chance of 1, luck would strike at each hit if it applied here. The hit of 95 leaves 5
    // of 100 points, so little that a bot in a story match would die from it.
    GetRight().chanceATLAITank = GetRight().chanceATLPlayerTank = 1;
    GetRight().percentATLAITankHealth = GetRight().percentATLPlayerTankHealth = 10;
    GetRight().SetHealthPoints(100);
    EXPECT_EQ(GetRight().ApplyHit(95, {}), 95);
    EXPECT_EQ(GetRight().GetHealthPoints(), 5);
}

/// A match of the story, which is played against a bot.
class StoryTankTest : public TankTest {
protected:
    StoryTankTest() : TankTest(LevelType::StoryLevel) {}
};

TEST_F(StoryTankTest, AHitThatLeavesNearlyNothingKillsABot) {
    Tank& bot = GetRight();
    bot.chanceATLAITank = 1;
    bot.percentATLAITankHealth = 10;
    const int most = bot.GetMaxHealthPoints();
    // The hit leaves a twentieth of the health, which is below the limit of 10 percent, so it is
    // raised to the full amount. With 1000 points, a hit of 950 would leave 50, and therefore
    // counts as 1000.
    EXPECT_EQ(bot.ApplyHit(most - most / 20, {}), most);
    EXPECT_FALSE(bot.IsAlive());
}

TEST_F(StoryTankTest, AHitThatWouldKillThePlayerCountsHalf) {
    Tank& tank = GetLeft();
    tank.chanceATLPlayerTank = 1;
    tank.percentATLPlayerTankHealth = 10;
    tank.percentATLPlayerTankDamage = 50;
    const int most = tank.GetMaxHealthPoints();
    // This hit leaves half of the health and is not deadly, so it counts in full.
    EXPECT_EQ(tank.ApplyHit(most / 2, {}), most / 2);
    const int left = tank.GetHealthPoints();
    // Two points more than the tank has left would kill it, so 50 percent of the hit counts. With
    // 500 points left, a hit of 502 takes 251 and the tank survives with 249.
    EXPECT_EQ(tank.ApplyHit(left + 2, {}), (left + 2) / 2);
    EXPECT_TRUE(tank.IsAlive());
}

TEST_F(StoryTankTest, ABotFiresInEachOfItsTurns) {
    GetLeft().hpMultiplier = 100;
    // The multiplier is applied when the tank is initialized, so this has to run again. The
    // greater health lets the player outlast the bot's shots in all four rounds.
    GetLeft().InitializeTank();
    Level::OnLevelStateChanged.Add(this, [this](LevelState state, LevelState) {
        if (state != LevelState::SecondTeamShoot || GetMatch().GetWeapons().empty())
            return;
        const float shot = GetMatch().GetWeapons().front()->GetVelocityVector().GetAngle();
        // The remainder brings the difference into the range from -180 to 180. A barrel at 185 and
        // a shot at -175 point the same way, and their difference of 360 becomes 0.
        EXPECT_NEAR(std::remainder(GetRight().GetBarrelAngle() - shot, 360.0f), 0, 1)
            << "the aim has changed while the tank rolled";
    });
    for (int round = 0; round < 4; ++round) {
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        // A weak shot that just passes the turn to the bot, which then has 12 seconds to aim and
        // fire.
        Fire(60, 0.1f);
        ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
        ASSERT_TRUE(PlayUntil(LevelState::SecondTeamShoot, 12)) << round;
    }
    Level::OnLevelStateChanged.RemoveAll(this);
}

}
