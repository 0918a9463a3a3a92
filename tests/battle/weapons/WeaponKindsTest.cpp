/*
 * Fires single kinds of weapons on a flat plain in a simulated match and compares what follows
 * with expected numbers. The fixture subscribes to static events of the match, and its callbacks
 * append explosions, hits, crater radii and flight angles to member lists. A typical test loads a
 * weapon for the tank whose turn it is, fires, plays until a piece appears or the shot ends, and
 * then reads those lists. They grow for the whole test, and the turn passes to the other tank
 * after a shot, so tests with several shots clear lists and mirror angles and positions. At the
 * end, two equally seeded matches are compared.
 */
#include "battle/AchivementInfo.h"
#include "battle/AutoReturnToPoolEffect.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/match/MatchReports.h"
#include "battle/MatchRandom.h"
#include "battle/tanks/TankEngine.h"
#include "battle/tanks/TankShieldBarrier.h"
#include "battle/tanks/TankThrow.h"
#include "battle/terrain/AnimalObject.h"
#include "battle/terrain/ObjectsOnTerrainManager.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/EffectOnTerrain.h"
#include "battle/weapons/base/Emission.h"
#include "battle/weapons/base/EmissionTile.h"
#include "battle/weapons/base/WeaponDamage.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponFlyType.h"
#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"
#include "battle/weapons/flight/CollisionInfo.h"
#include "battle/weapons/flight/MovementsPhysics.h"
#include "battle/weapons/kinds/bouncers/SillyBalls.h"
#include "battle/weapons/kinds/drones/LightningDrone.h"
#include "battle/weapons/kinds/drones/LightningDroneUpgradeSettings.h"
#include "battle/weapons/kinds/grenades/Grenade.h"
#include "battle/weapons/kinds/underground/EarthTomb.h"
#include "battle/weapons/kinds/underground/EarthTombEmpty.h"
#include "engine/core/Angle.h"
#include "engine/render/ParticleEffect.h"
#include "engine/render/Sprite.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/pool/ObjectPoolHelper.h"
#include "progress/CharacterManager.h"
#include "progress/ProgressManager.h"
#include "tests/battle/weapons/ShootingRange.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <set>
#include <sstream>

namespace GameFlow {

/// Tests what is special about individual kinds of weapons, on a plain.
class WeaponKindsTest : public ShootingRange {
protected:
    // Puts the shooter at x = -3000 and its target at x = 8000, on ground whose surface is at y =
    // 2000. The callbacks are added after this set-up, so the lists start empty and contain just
    // what the test itself causes.
    WeaponKindsTest() {
        Flatten();
        Prepare(-3000, 8000);
        // The subscriptions use the fixture as their key, which lets the destructor find them
        // again.
        Level::OnExplode.Add(
            this, [this](const DamageInfo& blast) { blasts.push_back(blast.position); });
        Level::OnApplyHit.Add(
            this, [this](const AchivementInfo&) { ++hits; });
        TerrainManager::OnTerrainChanged.Add(
            this, [this](Vec2, float radius) { craters.push_back(radius); });
        // Rounding to whole degrees lets tests compare the angles exactly, for example as a set of
        // floats.
        MovementsPhysics::OnAnyCollision.Add(this, [this](const CollisionInfo&, SceneObject& weapon) {
            angles.push_back(std::round(weapon.Find<WeaponGeneral>()->GetStartVelocityAngle()));
        });
    }
    // The events are static and outlive the fixture. A callback left behind would write into the
    // lists of a destroyed object as soon as a later test fires a shot.
    ~WeaponKindsTest() override {
        Level::OnExplode.RemoveAll(this);
        Level::OnApplyHit.RemoveAll(this);
        TerrainManager::OnTerrainChanged.RemoveAll(this);
        MovementsPhysics::OnAnyCollision.RemoveAll(this);
    }

    /// Loads a weapon and returns it, so that a test can change it before the shot.
    template<typename T = WeaponGeneral>
    T& Take(WeaponType type, int level = 1) {
        // The loaded weapon is the first one of the tank whose turn it is. The cast to a reference
        // throws if the weapon is of another class, so a test can't go on with the wrong kind. A
        // test that needs the weapon after the shot should keep a Ref, because the object may be
        // gone by then.
        Load(type, level);
        return dynamic_cast<T&>(*GetShooter().weapons.front());
    }

    /// Lets the other team fire without a hit, so that it is the same tank's turn again.
    void EndTurn() {
        // The right tank fires at 45 degrees and the left one at 135, so both shoot away from
        // their opponent. Whatever this shot causes is recorded in the lists of the fixture, too.
        Load(WeaponType::BigShot, 1);
        Fire(GetShooter().IsRightTank ? 45 : 135, 0.5f);
        PlayShot();
    }

    /// Returns the first piece into which the projectile splits, or null after 10 seconds.
    WeaponGeneral* WaitForPiece() {
        // The projectile that was fired has DivideNumber 0 and its pieces count from 1. A piece
        // whose start position is still zero is passed over, so callers can rely on the start
        // position of the result.
        const auto find = [this]() -> WeaponGeneral* {
            for (const Ref<WeaponGeneral>& weapon : GetMatch().GetWeapons())
                if (weapon && weapon->DivideNumber == 1 && weapon->GetStartPosition() != Vec3{})
                    return weapon.Get();
            return nullptr;
        };
        // The search runs once more after waiting, because PlayUntil just reports whether the
        // condition came true. The result is a plain pointer: it must be put into a Ref if the
        // test plays on and looks at the piece again.
        PlayUntil([&] { return find(); }, 10);
        return find();
    }

    // World positions in the order of the explosions. Some tests depend on this order, such as
    // those that compare one pair of explosions with the pair before it.
    std::vector<Vec3> blasts;
    // Counts each report of a hit, whichever tank it concerns. One projectile can add many.
    int hits = 0;
    // One radius for each change of the terrain, not for each explosion: several explosions may
    // share a crater, and some dig none.
    std::vector<float> craters;
    /// The direction in which the projectile flies after each contact, in degrees.
    std::vector<float> angles;
};

// Sets off the explosion by hand at chosen distances, without a flight. The expected loss is ten
// times 12 * 1.5 = 18, which makes 180 health points at 200 units. At 600 units half of it is
// left, and at 801 units, just outside of the radius of 800, nothing.
TEST_F(WeaponKindsTest, ExplosionsAreStrongerAtHigherLevelsAndWeakerFartherAway) {
    WeaponGeneral& weapon = Take(WeaponType::BigShot);
    WeaponDamage& damage = *weapon.GetWeaponDamage();
    damage.damageInfo.explosionDamage = 12;
    damage.damageInfo.radius = 800;
    damage.damageInfo.maxForce = 0.5f;
    damage.damageInfo.disableFlyingForTank = true;
    damage.GetDamageInfo();
    weapon.GetWeaponLevelUpgradeSettings()->weaponLevelSettings[0].damageMultiplier = 1.5f;
    // The level is applied twice, but its multiplier must count once. If it piled up, the damage
    // would be 12 * 1.5 * 1.5 = 27 instead of 18, and the losses below would not fit.
    weapon.WeaponLevelActivity();
    weapon.WeaponLevelActivity();
    for (const auto& [distance, lost] : {std::pair{200.0f, 180}, {600.0f, 90}, {801.0f, 0}}) {
        // The health is read again for each distance because the losses of the earlier explosions
        // remain.
        const int health = GetTarget().GetHealthPoints();
        weapon.SetCollidePosition(GetTarget().GetTransform().GetWorldPosition() + Vec3{distance, 0, 0});
        damage.Explode();
        EXPECT_EQ(health - GetTarget().GetHealthPoints(), lost) << distance;
    }
}

// At level 2, neighbouring projectiles of a drone's gun fly 20 degrees apart.
TEST_F(WeaponKindsTest, EachGunOfADroneFiresToItsOwnSide) {
    auto& drone = Take<LightningDrone>(WeaponType::LightningDrone, 2);
    // Both guns start at the outside and turn towards -90 degrees, straight down. The left one
    // goes from -120 to -100, the right one from -60 to -80, which is why the steps have opposite
    // signs.
    for (const auto& [side, angle, step] :
         {std::tuple{GunMoveSide::Left, -120.0f, 20.0f}, {GunMoveSide::Right, -60.0f, -20.0f}}) {
        SceneObject& object = GetMatch().GetOwner().AddChild("Barrel");
        // The list has one entry per level, so the drone of level 2 uses the second one with 20
        // degrees. The first entry with 10 would show up as a wrong step if the index were off by
        // one.
        object.Add<LightningDroneUpgradeSettings>().customWeaponLevelSettings = {{{}, 10}, {{}, 20}};
        auto& emission = object.Add<Emission>();
        auto& barrel = object.Add<LightningDroneBarrel>();
        DroneGun gun{.GunRoot = drone.leftRayRoot, .MoveSide = side};
        gun.SetBarrel(barrel);
        // Create is what fills in the emission, so it has to come after the settings, the emission
        // and the barrel have been added and the gun knows its barrel.
        gun.Barrel->Create(drone, gun);
        EXPECT_EQ(emission.angle, angle);
        EXPECT_EQ(emission.stepAngle, step);
        EXPECT_EQ(barrel.GetPosition(), drone.leftRayRoot->transform.GetWorldPosition());
    }
}

TEST_F(WeaponKindsTest, AChandelierSwingsCloserBeforeItsBulbsFall) {
    const Ref drone = Take<LightningDrone>(WeaponType::LightningDrone);
    Fire(70, 0.6f);
    EXPECT_EQ(drone->GetTransform().GetScale().x, 1);
    // More than one weapon in the match means that the first bulb has joined the drone. The scale
    // has to be about 1.15 at this moment, after exactly 1 right after the shot.
    ASSERT_TRUE(PlayUntil([this] { return GetMatch().GetWeapons().size() > 1; }, 10));
    EXPECT_NEAR(drone->GetTransform().GetScale().x, 1.15f, 0.01f);
}

// With a step of 10 degrees, four pairs of bulbs fly at -90 plus and minus 0, 10, 20 and 30
// degrees. The first pair therefore gives -90 twice, which a plain set would merge. Sorting the
// angles also makes the order of landing irrelevant.
TEST_F(WeaponKindsTest, EachPairOfBulbsOfAChandelierSpreadsWider) {
    Take<LightningDrone>(WeaponType::LightningDrone).stepAngle = 10;
    Fire(70, 0.6f);
    PlayShot();
    EXPECT_EQ(std::multiset(angles.begin(), angles.end()),
              (std::multiset<float>{-120, -110, -100, -90, -90, -80, -70, -60}));
}

// A player who changes the weapon keeps the power.
TEST_F(WeaponKindsTest, AllWeaponsThatFlyInAnArcFlyEquallyFar) {
    // The velocity is copied, since the loop goes on to load other weapons in place of this one.
    const float velocity = Take(WeaponType::BigShot).GetMaxVelocity();
    for (const WeaponType type : ValuesOf<WeaponType>()) {
        if (type == WeaponType::None || !CharacterManager::HasWeapon(type))
            continue;
        const WeaponGeneral& weapon = Take(type);
        // Weapons that don't fly in an arc, or have no movement physics, are left out of the
        // comparison.
        if (weapon.GetWeaponFlyType() != WeaponFlyType::PhysicalArc || !weapon.GetMovementsPhysics())
            continue;
        EXPECT_EQ(weapon.GetMaxVelocity(), velocity) << NameOf(type);
    }
}

TEST_F(WeaponKindsTest, APlaneDropsItsBombsFromTheMarkOnAndFliesOn) {
    Take(WeaponType::PlaneBombing);
    Fire(45, 0.5f);
    // The first piece is the plane. Its bombs are pieces, too, and also start with DivideNumber 1,
    // so they are told apart below by having the plane as their parent.
    const Ref<WeaponGeneral> plane = WaitForPiece();
    ASSERT_TRUE(plane);
    std::optional<float> firstX;
    ASSERT_TRUE(PlayUntil(
        [&] {
            for (const Ref<WeaponGeneral>& weapon : GetMatch().GetWeapons())
                if (weapon && weapon->ParentWeapon == plane && weapon->DivideNumber == 1)
                    firstX = weapon->ParentWeaponCachedPosition.x;
            return firstX.has_value();
        },
        10));
    // The cached parent position of a piece is where its parent was at the split: for the bomb it
    // is the place of the plane, for the plane it is the mark. The difference is how far from the
    // mark the first bomb was dropped.
    const float way = *firstX - plane->ParentWeaponCachedPosition.x;
    // The allowed range is 120 units wide, more than the 110 units of a step, so whatever the
    // plane's offset from the mark, at least one of its steps falls into it.
    EXPECT_GE(way, -60);
    EXPECT_LT(way, 60) << "the plane flies 110 units in a step";
    // Waiting also ends when the plane disappears, which saves the full 10 seconds. The last
    // operand then makes the expectation fail, since the plane has to reach x = 9000.
    EXPECT_TRUE(PlayUntil([&] { return !plane || plane->GetPosition().x > 9000; }, 10) && plane);
    PlayShot();
    EXPECT_EQ(blasts.size(), 6u);
}

TEST_F(WeaponKindsTest, EffectsFadeSlowlyOnlyFromTheThirdBattleOn) {
    // The number counts finished battles, so 2 stands for the third battle.
    for (const auto& [battles, isLingering] : {std::pair{0, false}, {1, false}, {2, true}}) {
        ProgressManager::Instance().SetBattleCount(battles);
        const Ref<SceneObject> effect = ObjectPoolHelper::Take(*game.templates.Find("Blast").GetObject());
        const auto& ending = *effect->Find<AutoReturnToPoolEffect>();
        const float delay = ending.beforeMoveToPoolDelay;
        // Looks at the effect in the middle of its extra delay and again half a delay after the
        // end of it. Just a lingering effect is visible the first time, and none is the second
        // time. An effect that no longer exists counts as hidden.
        Play(ending.lifeTime + delay / 2);
        EXPECT_EQ(effect && effect->IsActiveInHierarchy(), isLingering) << battles;
        Play(delay);
        EXPECT_FALSE(effect && effect->IsActiveInHierarchy()) << battles;
    }
}

// Splits a projectile without firing it. Five pieces spread over 40 degrees around 90 leave 40 / 4
// = 10 degrees between neighbours, so they fly at 70, 80, 90, 100 and 110 degrees.
TEST_F(WeaponKindsTest, PiecesFlyInAFanAndGetTheDataOfTheirProjectile) {
    WeaponGeneral& weapon = Take(WeaponType::HeightBurst, 2);
    Emission& emission = *weapon.GetEmission();
    emission.isEmissionOnRealAngle = false;
    emission.angle = 90;
    emission.spreadAngle = 40;
    weapon.GetOwner().SetActive(true);
    emission.Divide();
    // No step is played after the split, so the pieces are still in the queue and not yet among
    // the weapons of the match.
    const auto& pieces = GetMatch().GetWeaponsAddQueue();
    ASSERT_EQ(pieces.size(), 5u);
    for (int i = 0; i < 5; ++i) {
        const WeaponGeneral& piece = *pieces[std::size_t(i)];
        EXPECT_FLOAT_EQ(piece.GetStartVelocityAngle(), 70 + 10 * float(i));
        // The identifier is the one of the driver with the number of the piece, which starts at 1
        // while the index starts at 0.
        EXPECT_EQ(piece.WeaponId, GetShooter().DriverID + ";" + std::to_string(i + 1));
        EXPECT_EQ(piece.weaponType, WeaponType::HeightBurst);
        EXPECT_EQ(piece.tankOwner.Get(), &GetShooter());
        EXPECT_EQ(piece.GetWeaponLevel(), 2);
    }
}

// The projectiles land 300 units apart, the right one first, and come from the left, whoever fires.
TEST_F(WeaponKindsTest, TheProjectilesOfAStrikeLandSideBySide) {
    for (const float angle : {45.0f, 135.0f}) {
        Take(WeaponType::AcidStrike);
        Fire(angle, 0.5f);
        WeaponGeneral* first = WaitForPiece();
        ASSERT_TRUE(first && first->ParentWeapon);
        int count = 0;
        for (const Ref<WeaponGeneral>& item : GetMatch().GetWeapons()) {
            // Skips empty entries and the mark itself.
            if (!item || item->DivideNumber == 0)
                continue;
            ++count;
            // Checks where a projectile starts to find out where it will land. The first of five
            // has to land at 300 * (3 - 1) = 600 to the right of the mark. It starts 3500 - 600 =
            // 2900 above it and, at 85 degrees, 2900 / 11.43 = 254 to the left of its landing
            // point, so at about 346. The fifth one starts 4100 above the mark and lands at -600,
            // later because it has farther to fall.
            const float landing = 300 * float(3 - item->DivideNumber);
            const Vec3 place = item->GetStartPosition() - item->ParentWeapon->GetCollidePosition();
            EXPECT_NEAR(place.y, 3500 - landing, 1);
            EXPECT_NEAR(place.x, landing - place.y / std::tan(ToRadians(85)), 1);
        }
        EXPECT_EQ(count, 5);
        PlayShot();
    }
}

TEST_F(WeaponKindsTest, ABallBouncesOffAtTheAngleAtWhichItLands) {
    auto& ball = Take<SillyBalls>(WeaponType::SillyBalls);
    ball.bounceCount = 3;
    Fire(45, 0.3f);
    PlayShot();
    // Each contact adds an angle, so bounceCount is the number of contacts including the last one.
    // The single crater below shows that the bounces before it leave the ground as it is.
    ASSERT_EQ(angles.size(), 3u);
    // The muzzle is a little above the plain, so the shot lands at a steeper angle than it is fired.
    EXPECT_NEAR(angles[0], 50, 6);
    EXPECT_NEAR(angles[1], angles[0], 3);
    EXPECT_EQ(craters.size(), 1u);
}

// After the bounce, the projectile may be inside of the hull already in the next physics step.
TEST_F(WeaponKindsTest, AShotThatLandsJustInFrontOfATankHitsIt) {
    // Negative values make the shot fall short of the tank. Small steps of 20 units move the
    // bounce relative to the hull, so that among the 17 shots there are some that are inside of it
    // in the next step.
    for (float miss = -760; miss <= -440; miss += 20)
        EXPECT_GT(Shoot(WeaponType::SillyBalls, {.miss = miss}), 0) << miss;
}

// At level 5 the projectile touches the ground five times. It is fired at 60 degrees and turns
// back at its first contact, hence 120, 60, 120, 60. The fifth angle isn't compared because that
// contact ends the flight with the explosion.
TEST_F(WeaponKindsTest, AMeatballHopsBackAndForthAndExplodesOnce) {
    Take(WeaponType::Boulder, 5);
    Fire(60, 0.4f);
    PlayShot();
    ASSERT_EQ(angles.size(), 5u);
    EXPECT_EQ(std::vector(angles.begin(), angles.begin() + 4), (std::vector<float>{120, 60, 120, 60}));
    EXPECT_EQ(blasts.size(), 1u);
    EXPECT_EQ(craters, std::vector{400.0f});
}

TEST_F(WeaponKindsTest, AFuseBurnsFasterBecauseShotsAreSpedUp) {
    Take<Grenade>(WeaponType::Grenade).delayBeforeDestroy = 3;
    Fire(70, 0.9f);
    double seconds = 0;
    // Advances the loop in small steps to measure the time at which the first explosion happens.
    // The limit of 5 seconds keeps the test from hanging if there is none.
    for (; blasts.empty() && seconds < 5; seconds += 0.02)
        game.loop.Advance(0.02);
    // Shots run 1.3 times as fast, so a fuse of 3 seconds burns for about 2.31 seconds. The
    // tolerance has to be larger than the step of 0.02 seconds with which the time is measured.
    EXPECT_NEAR(seconds, 3 / 1.3, 0.05);
}

TEST_F(WeaponKindsTest, RollersRollAwayFromTheirOwner) {
    for (const auto& [level, way] : {std::pair{1, 1000.0f}, {2, 3000.0f}}) {
        blasts.clear();
        // The side is 1 if the left tank fires to the right and -1 in the opposite case.
        // Multiplying positions and distances by it mirrors the scene, so both turns share the
        // same expected numbers.
        const float side = GetShooter().IsRightTank ? -1 : 1;
        Prepare(-3000 * side, -4000 * side);  // Keeps the other tank out of the projectile's way.
        Take(WeaponType::HeavyRoller, level);
        Fire(side > 0 ? 45 : 135, 0.5f);
        const WeaponGeneral* roller = WaitForPiece();
        ASSERT_TRUE(roller);
        // The start is copied now because the roller doesn't outlast the shot.
        const float start = roller->GetStartPosition().x;
        PlayShot();
        ASSERT_EQ(blasts.size(), 1u);
        // Positive values lead away from the owner. If the right tank's roller starts at 500 and
        // explodes at -2500, the result is (-2500 - 500) * -1 = 3000.
        EXPECT_NEAR((blasts[0].x - start) * side, way, 100);
    }
}

TEST_F(WeaponKindsTest, ARollerRunsOverTheAnimalsInItsWay) {
    Take(WeaponType::HeavyRoller, 2);
    Fire(45, 0.4f);
    const WeaponGeneral* roller = WaitForPiece();
    ASSERT_TRUE(roller);
    // Places a sheep on the terrain point that belongs to a distance from the start of the roller.
    // It needs the roller to be alive, so both sheep are created before the shot is played to its
    // end.
    const auto putSheep = [&](float way) -> Ref<ObjectOnTerrain> {
        const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
        const int index = ground.GetRoutIndex(roller->GetStartPosition().x + way);
        return ObjectsOnTerrainManager::Instance().CreateObject(
            *Template<ObjectOnTerrain>(game.templates.Find("Animal.Sheep")),
            Vec3::From(ground.startTerrainPoints[std::size_t(index)]));
    };
    // At level 2 the roller covers about 3000 units, so a sheep 1500 units ahead is in its way.
    // The Ref to it becomes empty when the animal is removed.
    const auto ahead = putSheep(1500);
    const auto behind = putSheep(-1000);
    PlayShot();
    EXPECT_FALSE(ahead);
    EXPECT_TRUE(behind);
}

TEST_F(WeaponKindsTest, TheMarksOfMosquitoesDoNotOverlap) {
    Shoot(WeaponType::AssaultDrones, {.miss = -2500});
    const std::size_t marks = TerrainManager::Instance().currentTerrain->decalsOnTerrain.size();
    EXPECT_GT(marks, 0u);
    EXPECT_LT(marks, 5u) << "although sixteen bullets have hit the ground";
}

TEST_F(WeaponKindsTest, TheRuleForTheHeightAppliesAfterItsDelayEvenOnTheWayUp) {
    auto& rule = *Take(WeaponType::HeightBurst).GetOwner().Find<WeaponActivation>();
    rule.activationHieght = 5000;
    rule.checkingHieghtActivationDelay = 1.5f;
    const Ref<WeaponGeneral> cone = GetShooter().weapons.front();
    Fire(80, 0.7f);
    // The start position is set when the cone begins to fly. Time is measured from there, so that
    // anything that happens between the command to fire and the launch isn't counted.
    ASSERT_TRUE(PlayUntil([&] { return cone->GetStartPosition() != Vec3{}; }, 5));
    const double start = Time::Now();
    const WeaponGeneral* seed = WaitForPiece();
    ASSERT_TRUE(seed);
    EXPECT_NEAR(Time::Now() - start, 0.6, 0.05);
    // An upward velocity proves that the split happened before the highest point of the flight.
    EXPECT_GT(seed->GetVelocityVector().y, 0);
}

TEST_F(WeaponKindsTest, ACartHitsATankOnceAndDrivesOn) {
    Prepare(-3000, 5000);
    Take(WeaponType::BuzzSaw, 2);
    Fire(45, 0.5f);
    PlayShot();
    EXPECT_EQ(hits, 1);
    ASSERT_FALSE(blasts.empty());
    EXPECT_GT(blasts.back().x, 2500);
}

TEST_F(WeaponKindsTest, FireBurnsForItsRounds) {
    GetMatch().SetRoundNumber(3);
    WeaponGeneral& sauce = Take(WeaponType::Napalm);
    sauce.GetWeaponEffect()->CreateWeaponOnTerrain({0, 2000, 0}, sauce);
    GetMatch().SetRoundNumber(4);
    // Doesn't create a second patch of fire so close to the first one, but lets that one burn longer.
    sauce.GetWeaponEffect()->CreateWeaponOnTerrain({100, 2000, 0}, sauce);
    EXPECT_EQ(GetMatch().weaponsOnTerrain.size(), 1u);
    // Round 9 shows whether the second call has had an effect. A patch lasts 6 rounds: the one
    // from round 3 would be gone at 3 + 6 = 9, but renewed in round 4 it lasts until 4 + 6 = 10.
    GetMatch().SetRoundNumber(9);
    EXPECT_EQ(GetMatch().weaponsOnTerrain.size(), 1u);
    GetMatch().SetRoundNumber(10);
    EXPECT_TRUE(GetMatch().weaponsOnTerrain.empty());
    sauce.GetWeaponEffect()->CreateWeaponOnTerrain({0, 2000, 0}, sauce);
    EXPECT_EQ(GetMatch().weaponsOnTerrain.size(), 1u) << "the same place can burn again";
}

TEST_F(WeaponKindsTest, ColumnsOfFireAndCandlesLeaveBurningGround) {
    for (const auto& [weapon, angle] :
         {std::pair(WeaponType::FlamePillar, 45.0f), {WeaponType::FlameBeacon, 135.0f}}) {
        Take(weapon);
        Fire(angle, 0.5f);
        PlayShot();
        EXPECT_FALSE(GetMatch().weaponsOnTerrain.empty()) << NameOf(weapon);
        // Twenty rounds are enough for the fire to go out. Otherwise the patches of the first
        // weapon would make the check of the second one succeed by themselves.
        GetMatch().SetRoundNumber(GetMatch().GetRoundNumber() + 20);
    }
}

// The number of patches isn't limited, and each of them needs flames of its own.
TEST_F(WeaponKindsTest, AllBurningPatchesAreVisible) {
    WeaponGeneral& sauce = Take(WeaponType::Napalm);
    std::set<const SceneObject*> flames;
    // There are 38 places from -9500 to 9000. They are 500 units apart, since patches as close as
    // 100 units would be joined into one.
    for (float x = -9500; x < 9500; x += 500)
        if (const SceneObject* patch = sauce.GetWeaponEffect()->CreateWeaponOnTerrain({x, 2000, 0}, sauce))
            flames.insert(patch->FindInChildren<ParticleEffect>()->GetOwner().GetParent());
    // The set contains the parents of the flames. If two patches shared an effect, it would appear
    // there once and the set would be smaller than 38.
    EXPECT_EQ(flames.size(), 38u);
    EXPECT_EQ(GetMatch().weaponsOnTerrain.size(), 38u);
    GetMatch().SetRoundNumber(GetMatch().GetRoundNumber() + 20);
    EXPECT_TRUE(GetMatch().weaponsOnTerrain.empty());
}

TEST_F(WeaponKindsTest, ATrapExplodesAndDigsACrater) {
    SceneObject& trap = Instantiate(game.templates.Get("MineStrikeWeapon.Trap"), GetMatch().GetOwner());
    trap.transform.SetWorldPosition({0, 2000, 0});
    // Sets off the mines around a point 100 units beside the trap, so nothing has to hit it
    // directly. The result tells whether there was a mine in reach.
    EXPECT_TRUE(EffectsOnTerrainManager::Instance().SetOffMines({100, 2000, 0}));
    EXPECT_EQ(craters.size(), 1u);
    EXPECT_EQ(blasts.size(), 1u);
}

TEST_F(WeaponKindsTest, AnAnvilFloatsHorizontallyAfterASteepShot) {
    Load(WeaponType::HangStone, 1);
    Fire(80, 1);
    const Ref<WeaponGeneral> anvil = WaitForPiece();
    ASSERT_TRUE(anvil);
    // The anvil has to move more than 100 units sideways in half a second, while its height is
    // compared exactly: it must not fall or rise at all.
    const Vec3 start = anvil->GetPosition();
    Play(0.5);
    EXPECT_GT(anvil->GetPosition().x, start.x + 100);
    EXPECT_EQ(anvil->GetPosition().y, start.y);
}

// An anvil floats as fast after a steep shot as after a flat one. It would hang above its tank otherwise.
TEST_F(WeaponKindsTest, ASteepShotOfAnAnvilSoonEnds) {
    for (const float angle : {84.0f, 90.0f, 96.0f}) {
        Prepare(-7000, 8000);
        Load(WeaponType::HangStone, 1);
        Fire(angle, 1);
        // The shot has to end by itself within 8 seconds. The following PlayShot finishes it even
        // if this check fails, and EndTurn gives the turn back to the same tank for the next
        // angle.
        EXPECT_TRUE(PlayUntil([this] { return !GetMatch().IsShooting(); }, 8)) << angle;
        PlayShot();
        EndTurn();
    }
}

TEST_F(WeaponKindsTest, CherriesSplitOnlyAtATap) {
    // Nobody taps here, so after 1.5 seconds the single projectile must still be alone. Many shots
    // are fired because one that splits now and then could slip through a single try.
    for (int shot = 0; shot < 12; ++shot) {
        Load(WeaponType::TapTwins, 1);
        Fire(60, 0.6f);
        Play(1.5);
        EXPECT_EQ(GetMatch().GetWeapons().size(), 1u);
        PlayShot();
        EndTurn();
    }
}

// This weapon fires a pea, and forks come up where the pea comes to rest. It must not roll down the slope.
TEST_F(WeaponKindsTest, ForksHurtTheTankThatTheirPeaHits) {
    MatchTest::Flatten(-0.5f, -3000, 3000);
    const Tank& target = GetTarget();
    const int health = target.GetHealthPoints();
    Load(WeaponType::Spikes, 1);
    Fire(45, 0.5f);
    Play(0.1);
    WeaponGeneral& pea = *GetMatch().GetWeapons().front();
    // Takes over the pea in flight to make it hit for certain. It starts 300 to the left of the
    // centre of the tank and 600 above it and heads down at 60 degrees. After 300 units sideways
    // it has sunk by about 520, so it passes roughly 80 units above the centre.
    pea.SetPosition(target.GetCenterPoint() + Vec3{-300, 600, 0});
    pea.ChangeMoveParametrs(-60, 6000);
    EXPECT_TRUE(PlayShot());
    EXPECT_GE(health - target.GetHealthPoints(), 18);
}

// The banner that praises the player must not start again with each hit.
TEST_F(WeaponKindsTest, AShotThatHitsManyTimesIsPraisedOnce) {
    for (const WeaponType type : {WeaponType::RainbowBlast, WeaponType::Bats}) {
        // The number of praised shots is static and carries over from one weapon to the next, so
        // both counters start again at zero.
        MatchReports::amountPerfectShots = hits = 0;
        Shoot(type, {.miss = -300});
        EXPECT_GE(hits, 5) << NameOf(type);
        EXPECT_EQ(MatchReports::amountPerfectShots, 1) << NameOf(type);
    }
}

TEST_F(WeaponKindsTest, TheSoundOfAPlaneEndsWithItsCrash) {
    const SoundManager& sounds = SoundManager::Instance();
    const auto isWhistling = [&] { return sounds.IsPlaying("WeaponAdditionalSound_FALLING_PLANE"); };
    Load(WeaponType::Kamikaze, 1);
    Fire(45, 0.5f);
    // The sound must have been heard first. Without this check the last one would also pass if the
    // sound were missing altogether.
    EXPECT_TRUE(PlayUntil(isWhistling));
    EXPECT_TRUE(PlayUntil([&] { return !GetMatch().IsShooting(); }));
    EXPECT_FALSE(isWhistling());
}

// The flash of a shot points in the direction of the barrel, to the right and to the left.
TEST_F(WeaponKindsTest, EachShotShowsAFlashAndThenSmoke) {
    for (const float angle : {60.0f, 120.0f}) {
        // The turn changes during the loop, but this reference stays with the tank that fires, and
        // the lambda looks at its barrel.
        const Tank& shooter = GetShooter();
        const auto getEffects = [&] { return shooter.barrel->FindAllInChildren<AutoReturnToPoolEffect>(); };
        Load(WeaponType::BigShot, 1);
        EXPECT_TRUE(getEffects().empty());
        Fire(angle, 0.6f);
        Play(0.1);
        ASSERT_EQ(getEffects().size(), 1u);
        EXPECT_NEAR(getEffects().front()->GetTransform().GetWorldMatrix().right.GetAngle(), angle, 15);
        // One second after the shot the flash is still attached to the barrel, so it is counted
        // together with the smoke.
        Play(0.9);
        EXPECT_EQ(getEffects().size(), 2u) << "the flash and the smoke";
        PlayShot();
    }
}

TEST_F(WeaponKindsTest, AMushroomCloudIsShownForAWhileAndLeavesAGlow) {
    Take(WeaponType::Nuke, 4);
    Fire(45, 0.7f);
    PlayUntil([this] { return !blasts.empty(); }, 20);
    // The shot still counts as running 1.8 seconds after the explosion, which leaves time to see
    // the cloud before the next turn.
    Play(1.8);
    EXPECT_TRUE(GetMatch().IsShooting());
    EXPECT_TRUE(PlayShot());
    EXPECT_EQ(GetMatch().weaponsOnTerrain.size(), 8u);
}

TEST_F(WeaponKindsTest, NoGlowFloatsBeyondTheEndOfTheGround) {
    Take(WeaponType::Nuke);
    Fire(45, 0.8f);
    ASSERT_TRUE(PlayShot());
    // Demands some glows first, because the loop below would pass without checking anything if the
    // list were empty.
    EXPECT_GE(GetMatch().weaponsOnTerrain.size(), 4u);
    for (const Ref<EffectOnTerrain>& glow : GetMatch().weaponsOnTerrain)
        EXPECT_LT(glow->GetTransform().GetWorldPosition().x,
                  TerrainManager::Instance().currentTerrain->rightBorder);
}

// One flying saucer flies to each side, also if the shot goes to the left.
TEST_F(WeaponKindsTest, SaucersFlyToBothSidesAndDoNotHurtTheirOwner) {
    for (const float angle : {80.0f, 100.0f}) {
        // The health and the owner are taken before the shot. Afterwards GetShooter returns the
        // other tank.
        const int health = GetShooter().GetHealthPoints();
        Tank& owner = GetShooter();
        Take(WeaponType::Probe);
        Fire(angle, 0.5f);
        ASSERT_TRUE(WaitForPiece());
        std::vector<float> ways;
        for (const Ref<WeaponGeneral>& saucer : GetMatch().GetWeapons())
            ways.push_back(saucer->GetVelocityVector().x);
        ASSERT_EQ(ways.size(), 2u);
        // Equal speeds with opposite signs mean that one saucer flies to each side, whichever
        // comes first in the list.
        EXPECT_FLOAT_EQ(ways[0], -ways[1]);
        PlayShot();
        EXPECT_EQ(owner.GetHealthPoints(), health);
        Prepare(GetShooter().IsRightTank ? 3000 : -3000, GetShooter().IsRightTank ? -8000 : 8000);
    }
}

TEST_F(WeaponKindsTest, BeamsCrystalsAndPipesHurtInEachStep) {
    using enum WeaponType;
    for (const auto& [weapon, miss] : {std::pair{Probe, 0.0f},
                                       {DiscoBall, 0.0f},
                                       {DeadZone, -500.0f},
                                       {SpinnerShot, -400.0f},
                                       {Irradiation, -1800.0f},
                                       {CrystalShot, -600.0f},
                                       {Equalizer, -400.0f}}) {
        int longest = 0;
        int row = 0;
        double last = 0;
        // Finds the longest series of consecutive steps with a hit. The address of a local
        // variable is the key, so this callback can be removed without touching the one of the
        // fixture. It has to be removed before the variable goes out of scope.
        Level::OnApplyHit.Add(&row, [&](const AchivementInfo&) {
            // Gives the number of steps since the previous hit. Several hits in the same step give
            // 0 and leave the row as it is, 1 extends it, and a larger gap starts again at 1. Hits
            // in steps 10, 10, 11, 12 and 15 give rows of 1, 1, 2, 3 and 1, so the longest is 3.
            const long steps = std::lround((Time::Now() - std::exchange(last, Time::Now())) / Time::Step);
            row = steps > 1 ? 1 : row + int(steps);
            longest = std::max(longest, row);
        });
        Shoot(weapon, {.miss = miss});
        Level::OnApplyHit.RemoveAll(&row);
        EXPECT_GE(longest, 4) << NameOf(weapon);
    }
}

// The rays of these weapons hurt every tank, so they have to begin outside of the hull of their own tank.
TEST_F(WeaponKindsTest, RaysLeaveTheBarrelWithoutHurtingTheirOwner) {
    for (const WeaponType weapon : {WeaponType::Railgun, WeaponType::SoundWave})
        for (const int level : {1, 6})
            for (const float angle : {-10.0f, 0.0f, 20.0f, 50.0f, 90.0f}) {
                // Has to be taken before the shot, since the turn has passed to the other tank
                // when Shoot returns.
                const Tank& owner = GetShooter();
                Shoot(weapon, {.angle = angle, .level = level});
                EXPECT_EQ(owner.GetHealthPoints(), owner.GetMaxHealthPoints())
                    << NameOf(weapon) << " " << angle;
            }
}

TEST_F(WeaponKindsTest, TheLaserIsSeenBeyondItsTarget) {
    Take(WeaponType::Railgun);
    Fire(45, 0.5f);
    Play(0.1);
    const SceneObject& laser = GetMatch().GetWeapons().front()->GetOwner();
    // The visible length of the beam is the scale of its last child times the length of an
    // unscaled piece.
    EXPECT_GT(laser.GetChildren().back()->transform.GetScale().x * EmissionTile::PieceLength, 8000);
}

TEST_F(WeaponKindsTest, TheMusicGoesOnAlthoughEachHitPlaysABell) {
    Prepare(-3000, 6000);
    Take(WeaponType::DiscoBall, 6);
    Fire(45, 0.55f);
    // Looks at the music while the shot is still going on, after 66 hits.
    ASSERT_TRUE(PlayUntil([this] { return hits >= 66; }, 10));
    EXPECT_TRUE(SoundManager::Instance().IsPlaying("DISCO_BALL_MUSIC"));
}

TEST_F(WeaponKindsTest, CablesAndDrillsDigNoCrater) {
    for (const WeaponType weapon : {WeaponType::StaticLink, WeaponType::Drill}) {
        blasts.clear();
        // Even with a radius that isn't zero these weapons must leave the ground unchanged. The
        // list of craters isn't cleared between the two shots, so the check after the loop covers
        // both.
        Take(weapon).terrainDestroyRadius = 2;
        Fire(GetShooter().IsRightTank ? 135 : 45, 0.4f);
        PlayShot();
        ASSERT_EQ(blasts.size(), 1u);
        EXPECT_NEAR(blasts[0].y, 2000, 20) << NameOf(weapon);
    }
    EXPECT_TRUE(craters.empty());
}

TEST_F(WeaponKindsTest, SaucersExplodeInTheAir) {
    Take(WeaponType::Probe);
    Fire(70, 0.5f);
    PlayShot();
    ASSERT_EQ(blasts.size(), 2u);
    // The plain is at 2000, so the first explosion happens more than 500 units above it.
    EXPECT_GT(blasts[0].y, 2500);
}

TEST_F(WeaponKindsTest, TheMiddleMagnetIsTheFastest) {
    Take(WeaponType::Magnets);
    Fire(60, 0.5f);
    ASSERT_TRUE(WaitForPiece());
    // The index is the number of the piece, from 1 to 5, and at throws for a larger one. The
    // speeds are compared as ratios, which makes the test independent of the power of the shot:
    // 1.3 / 1.5 = 0.867 for the first piece and 1.4 / 1.5 = 0.933 for the fourth.
    std::array<float, 6> speeds{};
    for (const Ref<WeaponGeneral>& magnet : GetMatch().GetWeapons())
        speeds.at(std::size_t(magnet->DivideNumber)) = magnet->GetMovementsPhysics()->GetVelocity();
    EXPECT_NEAR(speeds[1] / speeds[3], 1.3 / 1.5, 0.001);
    EXPECT_NEAR(speeds[4] / speeds[3], 1.4 / 1.5, 0.001);
}

// "places" contains the distance of each pair of trapdoors from the first one, in the order of opening.
TEST_F(WeaponKindsTest, TrapdoorsOpenOutwardsAndFromLevelTwoOnBackAgain) {
    for (const auto& [level, places] :
         {std::pair{1, std::vector<float>{0, 300, 600}}, {2, std::vector<float>{0, 300, 600, 300}}}) {
        blasts.clear();
        Take(WeaponType::Sinkhole, level);
        Fire(GetShooter().IsRightTank ? 135 : 45, 0.5f);
        PlayShot();
        ASSERT_EQ(blasts.size(), 2 * places.size());
        // Two explosions in a row form a pair, so i / 2 is its index. Taking the absolute value
        // treats both sides of the first place alike. At level 2 the eight distances are 0, 0,
        // 300, 300, 600, 600, 300, 300.
        for (std::size_t i = 0; i < blasts.size(); ++i)
            EXPECT_NEAR(std::abs(blasts[i].x - blasts[0].x), places[i / 2], 1);
        Prepare(GetShooter().IsRightTank ? 3000 : -3000, GetShooter().IsRightTank ? -8000 : 8000);
    }
}

TEST_F(WeaponKindsTest, AZipClosesFromBothEnds) {
    Take(WeaponType::LandExploder);
    Fire(45, 0.5f);
    PlayShot();
    ASSERT_EQ(blasts.size(), 8u);
    // Toggling the lowest bit gives the partner in a pair: 2 and 3, 4 and 5, 6 and 7. The distance
    // between the partners must be smaller than in the pair before, so for i = 4 the explosions 4
    // and 5 have to be closer together than 2 and 3.
    for (std::size_t i = 2; i < 8; ++i)
        EXPECT_LT(std::abs(blasts[i].x - blasts[i ^ 1].x), std::abs(blasts[i - 2].x - blasts[(i - 2) ^ 1].x));
}

TEST_F(WeaponKindsTest, EachSliceOfAPizzaMakesItsCraterLarger) {
    Take(WeaponType::Sunrise, 3);
    Fire(45, 0.5f);
    PlayShot();
    // Four explosions but a single change of the terrain: the crater is dug once in its final
    // size.
    EXPECT_EQ(blasts.size(), 4u);
    EXPECT_EQ(craters, std::vector{512.0f});
}

TEST_F(WeaponKindsTest, AHenFiresAllItsEggsFromTheBarrel) {
    const Ref<WeaponGeneral> hen = Take(WeaponType::SixPounder, 6);
    Fire(45, 0.5f);
    Play(1);
    // The hen itself stays where it started while its eggs fly, so after a second both positions
    // are still exactly equal.
    EXPECT_EQ(hen->GetPosition(), hen->GetStartPosition());
    PlayShot();
    EXPECT_EQ(blasts.size(), 8u);
}

// The meatball hops back and forth through the tank.
TEST_F(WeaponKindsTest, AMeatballHitsATankOnce) {
    int contacts = 0;
    // Counts how often a contact with the target begins. The callback refers to a local variable
    // and is therefore removed before the test ends.
    MovementsPhysics::OnCollisionStart.Add(&contacts, [&](const CollisionInfo& collision, SceneObject&) {
        contacts += collision.tank == &GetTarget();
    });
    Shoot(WeaponType::Boulder, {.angle = 70});
    MovementsPhysics::OnCollisionStart.RemoveAll(&contacts);
    EXPECT_EQ(contacts, 1);
}

// The tank is hurt longer at higher levels of the weapon.
TEST_F(WeaponKindsTest, ARainbowStillHurtsATankThatHasLeftIt) {
    for (const auto& [level, count] : {std::pair{1, 10}, {6, 18}}) {
        const float side = GetShooter().IsRightTank ? -1 : 1;
        Prepare(-1500 * side, 3000 * side);
        hits = 0;
        Take(WeaponType::RainbowBlast, level);
        Fire(side > 0 ? 45 : 135, 0.35f);
        // Waits for the first hit and then puts the tank 3000 units farther away. The expected
        // count includes that first hit, and the rest has to come from the effect that stays on
        // the tank.
        PlayUntil([this] { return hits > 0; }, 10);
        GetTarget().GetTransform().SetWorldPosition({6000 * side, 2000, 0});
        PlayShot();
        EXPECT_EQ(hits, count);
    }
}

// Wrong Door drops a tank, which the physics engine moves or, in online matches, TankEngine.
TEST_F(WeaponKindsTest, ATankFallsThroughTheDoorAndLands) {
    // Runs the same fall with both ways of moving a tank and expects the same result: lifted by
    // more than 600 units, back on the ground when the explosion comes, and 45 health points lost.
    for (const bool isThrownByEngine : {false, true}) {
        const float side = GetShooter().IsRightTank ? -1 : 1;
        Prepare(-1500 * side, 3000 * side);
        Tank& target = GetTarget();
        target.GetThrow().IsThrownByEngine = isThrownByEngine;
        const int health = target.GetHealthPoints();
        const float ground = target.GetTransform().GetWorldPosition().y;
        Take(WeaponType::Portal);
        // Removes the explosions of the previous round, since the wait below ends as soon as the
        // list isn't empty.
        blasts.clear();
        Fire(side > 0 ? 45 : 135, 0.37f);
        const auto getHeight = [&] { return target.GetTransform().GetWorldPosition().y - ground; };
        EXPECT_TRUE(PlayUntil([&] { return getHeight() > 600; }, 20));
        EXPECT_TRUE(PlayUntil([&] { return !blasts.empty(); }, 1)) << isThrownByEngine;
        EXPECT_LT(getHeight(), 50);
        EXPECT_EQ(health - target.GetHealthPoints(), 45);
        PlayShot();
        EXPECT_LT(getHeight(), 50);
    }
}

TEST_F(WeaponKindsTest, GlowWormsBeyondTheEndOfTheGroundLeaveNoGlow) {
    Take(WeaponType::Uranium);
    // The left tank fires away from its opponent with full power, over the left end of the ground.
    Fire(135, 1);
    PlayShot();
    EXPECT_TRUE(GetMatch().weaponsOnTerrain.empty());
}

TEST_F(WeaponKindsTest, AFortuneCookieBecomesTheChosenWeapon) {
    // This is the shared definition of the weapon, not the loaded one. It is looked at again after
    // both shots, because the data of the drawn weapon must not end up in it.
    const WeaponGeneral& cookie = *CharacterManager::Instance().WeaponByType(WeaponType::LuckyShot);
    for (int shot = 0; shot < 2; ++shot) {
        Prepare(GetShooter().IsRightTank ? 3000 : -3000, 1000);
        const WeaponGeneral& weapon = Take(WeaponType::LuckyShot);
        // The type has already been replaced when the weapon is loaded, so the player sees the
        // name of the drawn weapon before firing.
        const WeaponType drawn = weapon.weaponType;
        EXPECT_NE(drawn, WeaponType::LuckyShot);
        EXPECT_EQ(weapon.GetWeaponName(), CharacterManager::Instance().WeaponByType(drawn)->GetWeaponName());
        Fire(GetShooter().IsRightTank ? 135 : 45, 0.5f);
        const WeaponGeneral* released = WaitForPiece();
        ASSERT_TRUE(released) << NameOf(drawn);
        EXPECT_EQ(released->weaponType, drawn);
        PlayShot();
    }
    EXPECT_TRUE(cookie.GetWeaponLevelUpgradeSettings()->weaponLevelSettings[0].weaponSpawnObjects.empty());
}

TEST_F(WeaponKindsTest, ASecondShieldRenewsTheFirstOne) {
    Tank& tank = GetShooter();
    Take(WeaponType::ShieldBarrier, 6);
    Fire(45, 0.5f);
    PlayShot();
    ASSERT_TRUE(tank.tankShieldBarrier);
    const Ref<TankShieldBarrier> barrier = tank.tankShieldBarrier;
    EXPECT_EQ(barrier->RoundCount, 12);
    EXPECT_EQ(barrier->ShieldBarrierHealthPointsProtection, 50);
    // Weakens the barrier, so that a renewed protection of 50 can be told from one that was never
    // touched.
    barrier->ShieldBarrierHealthPointsProtection = 1;
    // This is the other tank's turn. It fires weakly straight up, which keeps its projectile away
    // from the barrier.
    Take(WeaponType::BigShot);
    Fire(90, 0.2f);
    PlayShot();
    Take(WeaponType::ShieldBarrier, 6);
    Fire(45, 0.5f);
    PlayShot();
    // The same object must be in use again and registered once. A second barrier would leave two
    // entries in the list of the manager.
    EXPECT_EQ(tank.tankShieldBarrier, barrier);
    EXPECT_EQ(barrier->ShieldBarrierHealthPointsProtection, 50);
    EXPECT_EQ(EffectsOnTerrainManager::Instance().tankShieldBarriers.size(), 1u);
}

TEST_F(WeaponKindsTest, AMothFindsTheTankDespiteABadAim) {
    for (const float miss : {-1000.0f, 1000.0f})
        EXPECT_GT(Shoot(WeaponType::Homing, {.miss = miss}), 0) << miss;
}

// The teams take turns, so the second shot flies the other way.
TEST_F(WeaponKindsTest, WaspsFindOnlyTanksThatAreNear) {
    for (int shot = 1; shot <= 2; ++shot)
        EXPECT_EQ(Shoot(WeaponType::Wildfire, {.miss = -3000}), 0) << shot;
}

TEST_F(WeaponKindsTest, CratersGrowWithTheLevel) {
    for (const int level : {1, 2, 4}) {
        Load(WeaponType::BigShot, level);
        Fire(GetShooter().IsRightTank ? 120 : 60, 0.3f);
        PlayShot();
    }
    // Level 2 adds 80 to the radius of 400 and level 4 adds 160. Comparing the whole list also
    // proves that each shot digs exactly one crater.
    EXPECT_EQ(craters, (std::vector{400.0f, 480.0f, 560.0f}));
}

TEST_F(WeaponKindsTest, HigherLevelsHaveMorePieces) {
    struct Case {
        WeaponType weapon;
        std::array<std::size_t, 3> pieces;  ///< How many pieces a shot has at weapon levels 1, 3 and 6.
    };
    for (const Case& more : {Case{WeaponType::AirStrike, {3, 4, 5}}, Case{WeaponType::Zapper, {1, 2, 3}},
                             Case{WeaponType::Graves, {5, 6, 7}}})
        for (std::size_t i = 0; i < 3; ++i) {
            Prepare(GetShooter().IsRightTank ? 3000 : -3000, GetShooter().IsRightTank ? -6000 : 6000);
            Take(more.weapon, std::array{1, 3, 6}[i]);
            Fire(GetShooter().IsRightTank ? 135 : 45, 0.4f);
            // Two pieces may have the same WeaponId, so their pointers are compared, too.
            std::set<std::pair<std::string, const WeaponGeneral*>> pieces;
            // Looks at the weapons every 0.02 seconds and collects them in a set, because the
            // pieces of a shot needn't all exist at the same time. The mark has DivideNumber 0 and
            // isn't counted.
            for (double time = 0; time < 8 && GetMatch().IsShooting(); time += 0.02) {
                Play(0.02);
                for (const Ref<WeaponGeneral>& weapon : GetMatch().GetWeapons())
                    if (weapon && weapon->DivideNumber > 0)
                        pieces.emplace(weapon->WeaponId, weapon.Get());
            }
            EXPECT_EQ(pieces.size(), more.pieces[i]) << NameOf(more.weapon);
            PlayShot();
        }
}

// The shot lands on the edge of a step in the ground, so the dominoes start at different heights.
TEST_F(WeaponKindsTest, AllDominoesSinkToTheSameDepth) {
    TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    // Raises the ground by 300 from x = 0 to the right. The upper bound is inclusive because a
    // line of n surfaces has n + 1 points.
    for (int i = ground.GetRoutIndex(0.0f); i <= ground.GetSurfaceCount(); ++i)
        ground.startTerrainPoints[std::size_t(i)].y = 2300;
    TerrainManager::Instance().UpdateTerrain(std::vector(ground.startTerrainPoints));
    auto& tomb = Take<EarthTomb>(WeaponType::EarthTomb);
    tomb.bigStoneTemplate = {};
    // From above the edge, a weak shot straight up comes down on the step itself.
    GetShooter().GetTransform().SetWorldPosition({0, 2800, 0});
    Fire(90, 0.1f);
    ASSERT_TRUE(WaitForPiece());
    // Moves the tank away, because otherwise the projectiles would land on it.
    GetShooter().GetTransform().SetWorldPosition({-3000, 2000, 0});
    EXPECT_TRUE(PlayShot());
    // Five dominoes stand 240 units apart. All of them have to reach about 1950, which is 50 below
    // the lower part of the ground but 350 below the upper one.
    for (const float x : {-480.0f, -240.0f, 0.0f, 240.0f, 480.0f})
        EXPECT_NEAR(TerrainManager::Instance().GetTerrainPositionForCurrentXPosition(x).y, 1950, 5) << x;
}

TEST_F(WeaponKindsTest, ForksDominoesAndGnomesAppearAsSoonAsTheirMarkRests) {
    for (const WeaponType type : {WeaponType::Spikes, WeaponType::EarthTomb, WeaponType::Graves}) {
        const Ref<WeaponGeneral> mark = Take(type);
        Fire(GetShooter().IsRightTank ? 135 : 45, 0.4f);
        // The mark has come to rest when its physics is switched off. The first pieces have to
        // follow within 0.05 seconds.
        PlayUntil([&] { return mark->IsDisablePhysic; }, 10);
        Play(0.05);
        EXPECT_GT(GetMatch().GetWeapons().size(), 1u) << NameOf(type);
        PlayShot();
    }
}

TEST_F(WeaponKindsTest, TheJetsOfABurstPipeStartOnTheSurfaceAlsoWhereItIsSteep) {
    const Ref<WeaponGeneral> mark = Take(WeaponType::GeyserStrike);
    Fire(GetShooter().IsRightTank ? 135 : 45, 0.4f);
    PlayUntil([&] { return mark->IsDisablePhysic; }, 10);
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    std::vector<Vec2> points = ground.startTerrainPoints;
    // Raises every second point by 400 after the mark has come to rest, which turns the plain into
    // a steep zigzag. The jets must therefore use the ground as it is when they start, at their
    // own x.
    for (std::size_t i = 1; i < points.size(); i += 2)
        points[i].y += 400;
    TerrainManager::Instance().UpdateTerrain(points);
    ASSERT_TRUE(PlayUntil([&] { return GetMatch().GetWeapons().size() > 1; }, 2));
    for (const Ref<WeaponGeneral>& jet : GetMatch().GetWeapons())
        if (jet && jet->DivideNumber > 0) {
            // The surface height is asked for in the coordinates of the terrain, so its world
            // position is subtracted first.
            const Vec3 start = jet->GetStartPosition() - ground.GetTransform().GetWorldPosition();
            EXPECT_NEAR(start.y, ground.GetSurfaceHeight(start.x), 1);
        }
}

TEST_F(WeaponKindsTest, AllCorkscrewsAndPotsAppearBeforeTheirMarkEnds) {
    for (const auto& [type, count] : {std::pair{WeaponType::AugerStrike, 7}, {WeaponType::Vulcano, 3}}) {
        const Ref<WeaponGeneral> mark = Take(type, 6);
        Fire(GetShooter().IsRightTank ? 135 : 45, 0.4f);
        int last = 0;
        PlayUntil(
            [&] {
                // Remembers the highest number among the pieces of this mark until the mark is
                // gone. A piece that came later would be missing from the result, so 7 and 3 prove
                // that all of them were in time.
                for (const Ref<WeaponGeneral>& piece : GetMatch().GetWeapons())
                    if (piece && mark && piece->ParentWeapon.Get() == mark.Get())
                        last = std::max(last, piece->DivideNumber);
                return !mark;
            },
            10);
        EXPECT_EQ(last, count) << NameOf(type);
        PlayShot();
    }
}

// The same weapon brings up forks in the canyon, chopsticks in Chinatown and tridents in the port.
TEST_F(WeaponKindsTest, EachGroundHasItsOwnForks) {
    for (const BackgroundType type :
         {BackgroundType::Canyon, BackgroundType::Chinatown, BackgroundType::Port}) {
        TerrainManager::Instance().currentTerrain->type = type;
        Take(WeaponType::Spikes);
        Fire(GetShooter().IsRightTank ? 135 : 45, 0.4f);
        ASSERT_TRUE(WaitForPiece());
        bool areSeen = true;
        // A picture that can't be found would have no width. Every fork is checked, not just the
        // first one.
        for (const Ref<WeaponGeneral>& fork : GetMatch().GetWeapons())
            if (fork && fork->DivideNumber > 0)
                areSeen &= fork->GetOwner().FindInChildren<Sprite>()->GetNaturalSize().x > 0;
        EXPECT_TRUE(areSeen) << NameOf(type);
        PlayShot();
    }
}

TEST_F(WeaponKindsTest, AVacuumHitsATankOnceOnEachWay) {
    Prepare(-3000, 5800);
    Take(WeaponType::BloodSaw);
    Fire(45, 0.52f);
    PlayShot();
    EXPECT_EQ(hits, 3);
}

TEST_F(WeaponKindsTest, ATornadoDrawsTanksNearer) {
    Tank& target = GetTarget();
    // The fuel is noted before the shot. Being drawn by the tornado must not use any of it and
    // must not leave the tank in a moving state, while a drive of its own afterwards does cost
    // fuel.
    const float fuel = target.GetEngine().gasTankVolume;
    GetShooter().IsRightTank ? Prepare(3000, -5400) : Prepare(-3000, 5400);
    const float before = target.GetTransform().GetWorldPosition().x;
    Take(WeaponType::Tornado);
    Fire(GetShooter().IsRightTank ? 135 : 45, 0.5f);
    PlayShot();
    const float way = target.GetTransform().GetWorldPosition().x - before;
    EXPECT_GT(target.IsRightTank ? way : -way, 300);
    EXPECT_EQ(target.GetEngine().gasTankVolume, fuel);
    EXPECT_EQ(target.GetMovingState(), MovingState::None);
    target.SetMovingState(MovingState::MoveRight);
    Play(0.5);
    EXPECT_LT(target.GetEngine().gasTankVolume, fuel) << "the next drive costs fuel again";
}

/// A match in which each shot depends on random numbers.
class LuckyMatch : public ShootingRange {
public:
    // Writes down everything that random numbers could change: the health of both tanks after each
    // weapon and finally the shape of the ground. The fixed seed makes two runs comparable.
    // Heights are printed with the usual six significant digits of a stream.
    std::string FireAll() {
        GetMatch().SetRandom(MatchRandom(5));
        std::ostringstream result;
        for (const WeaponType weapon : {WeaponType::Bounsplode, WeaponType::Armagedon, WeaponType::Lightning,
                                        WeaponType::Wildfire, WeaponType::LuckyShot}) {
            Load(weapon, 4);
            Fire(GetShooter().IsRightTank ? 130 : 50, 0.6f);
            PlayShot();
            result << GetLeft().GetHealthPoints() << " " << GetRight().GetHealthPoints() << " ";
        }
        for (const Vec2 point : TerrainManager::Instance().currentTerrain->startTerrainPoints)
            result << point.y << " ";
        // The next random number shows whether both runs have drawn equally many before. A
        // difference would be noticed here even if it hadn't changed the match yet.
        result << GetMatch().GetRandom().Next(1000000);
        return result.str();
    }

private:
    // The base class of googletest leaves this function abstract. It is defined so that a test can
    // create the match as an ordinary object.
    void TestBody() override {}
};

TEST(LuckTest, RandomShotsAreTheSameForBothPlayers) {
    // The temporary match is destroyed at the end of this statement, so the second one begins
    // after the first has released what both use.
    const std::string first = LuckyMatch().FireAll();
    EXPECT_EQ(LuckyMatch().FireAll(), first);
}

}
