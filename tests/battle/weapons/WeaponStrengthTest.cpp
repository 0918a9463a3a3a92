#include "tests/battle/weapons/ShootingRange.h"

#include <algorithm>

namespace GameFlow {
namespace {

/// A weapon, its planned damage at level 1 to a tank without upgrades, and an aim that does this damage.
struct Strength {
    WeaponType weapon;
    int damage;
    ShootingRange::Aim aim;
};

using enum WeaponType;

const Strength Strengths[] = {
    {BigShot, 22, {.angle = 20, .miss = -800}},
    {Bazooka, 24, {.angle = 20, .miss = -800}},
    {Flame, 22, {.angle = 20, .miss = -800}},
    {Needler, 22, {.angle = 70, .miss = -200}},
    {SkipCharge, 20, {.miss = -600}},
    {WaveShell, 26, {.miss = -400}},
    {Horizon, 26, {.angle = -1}},
    {HangStone, 39, {.angle = 0}},
    {ColorStrike, 34, {.angle = 70, .miss = -200}},
    {MagicArrow, 30, {.angle = 70, .miss = -200}},
    {Hyperblast, 32, {.miss = -600}},
    {PlasmaBlast, 36, {.angle = 20, .miss = -800}},
    {Nuke, 34, {.miss = -800}},
    {SillyBalls, 22, {.miss = -2200}},
    {BouncingBomb, 22, {.angle = 20, .miss = -800}},
    {MegaDigger, 24, {.angle = 20, .miss = -400}},
    {Shredders, 25, {.angle = 70, .miss = -1600}},
    {Boulder, 30, {.miss = -300}},
    {Bounsplode, 36, {.miss = -300}},
    {InverseBouncer, 36, {.angle = 70, .miss = -200}},
    {Rampage, 42, {.miss = 400}},
    {Unicorn, 36, {.angle = 20, .miss = -400}},
    {Grenade, 22, {.miss = -1200}},
    {Poison, 21, {.miss = -400}},
    {Uranium, 25, {.miss = -1200}},
    {DubstepGrenade, 28, {.miss = -1200}},
    {GrenadeLauncher, 30, {.miss = -300}},
    {AtomShot, 43, {.miss = -1000}},
    {TapTwins, 30, {.angle = 45, .miss = 0, .tap = 0.7f}},
    {RingBurst, 22, {.miss = -300}},
    {CurtainFall, 22, {.miss = 100}},
    {HeightBurst, 21, {.miss = -300}},
    {PeakBurst, 27, {.angle = 20, .miss = -600}},
    {DiveBurst, 26, {.miss = -400}},
    {Cactus, 25, {.angle = 20, .miss = -200}},
    {RapidFire, 21, {.miss = -200}},
    {MachineGun, 24, {.angle = -1}},
    {MiniV, 21, {.angle = 70}},
    {ScatterShot, 21, {.miss = -300}},
    {Rain, 24, {}},
    {Shrapnel, 25, {.miss = -300}},
    {SplitterBlast, 24, {.miss = -300}},
    {StoneBlast, 30, {.miss = -200}},
    {Magnets, 30, {.miss = -300}},
    {YinYang, 36, {.angle = 70}},
    {CircleShot, 36, {.miss = -400}},
    {SixPounder, 36, {.miss = -300}},
    {LoveStory, 36, {.angle = 20, .miss = -400}},
    {SweetBomb, 30, {.angle = 20, .miss = -800}},
    {PumpkinBombs, 40, {.miss = -800}},
    {AirStrike, 18, {.miss = -600}},
    {ArtillerySupport, 24, {.angle = 70, .miss = -400}},
    {PlaneBombing, 24, {.miss = -600}},
    {Kamikaze, 30, {.miss = -300}},
    {CloudsWrath, 26, {.miss = -400}},
    {Lightning, 36, {.miss = -600}},
    {CactusStrike, 32, {.angle = 20, .miss = -600}},
    {Flash, 30, {.angle = 70, .miss = -200}},
    {NapalmStrike, 24, {.angle = 70, .miss = -800}},
    {AcidStrike, 22, {.angle = 70, .miss = -400}},
    {Blizzard, 22, {.miss = -600}},
    {MineStrike, 30, {.angle = 45, .miss = -600}},
    {Airship, 33, {.miss = -250}},
    {SovietBomb, 36, {.miss = -1200}},
    {GeyserStrike, 19, {.miss = -1000}},
    {AugerStrike, 22, {.miss = -600}},
    {Spikes, 22, {.miss = -1000}},
    {AreaStrike, 18, {.miss = -600}},
    {Jackhammer, 25, {.angle = 20, .miss = -800}},
    {Vulcano, 32, {.angle = 20, .miss = -1000}},
    {AcidVolcano, 24, {}},
    {Graves, 24, {.angle = 70, .miss = -600}},
    {Subwoofer, 32, {.miss = -400}},
    {Zapper, 30, {.miss = -400}},
    {Sinkhole, 26, {.miss = -800}},
    {LandExploder, 30, {.angle = 70, .miss = -400}},
    {CrystalShot, 33, {.miss = -1000}},
    {Drill, 30, {.angle = 20, .miss = -600}},
    {EarthTomb, 36, {.miss = -400}},
    {Sunrise, 36, {.miss = -400}},
    {FlamePillar, 34, {.miss = -200}},
    {Equalizer, 40, {.miss = -600}},
    {Portal, 45, {.miss = -600}},
    {HeavyRoller, 22, {.miss = -1200}},
    {ReturnRoller, 26, {}},
    {FlameBall, 22, {.angle = 20, .miss = -800}},
    {Frostbite, 17, {.miss = -2000}},
    {BuzzSaw, 28, {.miss = -2400}},
    {LightningBall, 25, {.miss = -1600}},
    {FlameWall, 25, {.miss = -2000}},
    {BloodSaw, 30, {.miss = -1200}},
    {Tornado, 32, {.angle = 20, .miss = -1000}},
    {SpinnerShot, 22, {.miss = -200}},
    {DeadZone, 30, {.angle = 20, .miss = -800}},
    {Railgun, 36, {.angle = -1}},
    {Probe, 30, {.miss = -300}},
    {StaticLink, 30, {.miss = -400}},
    {RainbowBlast, 30, {.angle = 20, .miss = -1200}},
    {SoundWave, 30, {.angle = -1}},
    {Irradiation, 34, {.miss = -600}},
    {DiscoBall, 48, {}},
    {Homing, 19, {.miss = -800}},
    {DeadWeight, 25, {.miss = -200}},
    {RocketSwarm, 30, {.miss = -300}},
    {Wildfire, 24, {.miss = -1000}},
    {Skull, 34, {.miss = -600}},
    {CannonDrone, 23, {.miss = -300}},
    {Beacon, 26, {.miss = -600}},
    {FlameBeacon, 26, {.miss = -400}},
    {AssaultDrones, 30, {.angle = 70, .miss = -200}},
    {MinigunTurret, 35, {.angle = 20, .miss = -600}},
    {Bats, 30, {.miss = -800}},
    {LightningDrone, 39, {.miss = -300}},
    {Napalm, 19, {.angle = 20, .miss = -400}},
    {Frostblast, 19, {.angle = 20, .miss = -800}},
    {MineField, 22, {.angle = 20, .miss = -800}},
    {Barricades, 16, {.angle = 20, .miss = -800}},
    {Fireworks, 24, {}},
    {IceSplitter, 24, {.miss = -300}},
    {CorrosiveShot, 24, {.angle = 70, .miss = -200}},
    {Rupture, 32, {.angle = 70, .miss = -200}},
};

/// The tested levels of the weapons, each with the strength that weapons should have, relative to level 1.
constexpr std::pair<int, double> Levels[] = {{1, 1}, {3, 1.3}, {6, 1.8}};

class WeaponStrengthTest : public ShootingRange,
                           public testing::WithParamInterface<std::pair<int, double>> {};

// The best of three aims counts, each fired from both sides.
TEST_P(WeaponStrengthTest, HurtsAsMuchAsPlanned) {
    const auto [level, factor] = GetParam();
    Flatten();
    for (const auto& [weapon, damage, aim] : Strengths) {
        int best = 0;
        for (const float miss : {-200.0f, 0.0f, 200.0f})
            for (int side = 0; side < 2; ++side) {
                ShootingRange::Aim here = aim;
                here.miss += miss;
                here.level = level;
                best = std::max(best, Shoot(weapon, here));
            }
        EXPECT_NEAR(best / (damage * factor), 1, 0.2) << NameOf(weapon) << " does " << best;
    }
}

// A beam hurts in each physics step, and would never stop if it started in a tank or below a leaning one.
TEST_F(ShootingRange, NoBeamHurtsTwiceAsMuchAsPlanned) {
    Flatten();
    for (const auto& [weapon, damage, aim] : Strengths) {
        if (!std::ranges::count(
                std::array{Probe, DiscoBall, DeadZone, SpinnerShot, Irradiation, CrystalShot, Equalizer},
                weapon))
            continue;
        for (const float angle : {8.0f, 25.0f, 70.0f})
            for (const float crater : {-250.0f, 0.0f, 250.0f})
                for (float miss = -900; miss <= 300; miss += 150)
                    EXPECT_LT(Shoot(weapon, {.angle = angle, .miss = miss, .crater = crater}), 2 * damage)
                        << NameOf(weapon) << " at " << angle << " degrees, " << miss << ", crater " << crater;
    }
}

/// Fires weapons at all levels. Each case takes a share of the weapons, so that several cores can work.
class LevelsTest : public ShootingRange, public testing::WithParamInterface<std::size_t> {
public:
    static constexpr std::size_t Shares = 8;

protected:
    struct Damage {
        int sum = 0;  ///< The damage of all shots together.
        int best = 0;
    };

    LevelsTest() { Flatten(); }

    Damage ShootAround(const Strength& strength, int level) {
        Damage damage;
        for (float miss = -600; miss <= 600; miss += 100) {
            Aim here = strength.aim;
            here.miss += miss;
            here.level = level;
            const int one = Shoot(strength.weapon, here);
            damage = {damage.sum + one, std::max(damage.best, one)};
        }
        return damage;
    }

    /// Fires three good shots at the middle of the tank: flat, at 45 degrees and steeply.
    Damage ShootWell(const Strength& strength, int level) {
        Damage damage;
        for (const auto& [angle, miss] : {std::pair{20.0f, -700.0f}, {45, -400}, {70, -150}}) {
            const int one = Shoot(strength.weapon, {angle, miss, level, strength.aim.tap});
            damage = {damage.sum + one, std::max(damage.best, one)};
        }
        return damage;
    }
};

// Players pay for higher levels. Only shots that miss may do a little less damage, by chance.
TEST_P(LevelsTest, NoLevelIsWeakerThanTheOneBefore) {
    for (std::size_t i = GetParam(); i < std::size(Strengths); i += Shares) {
        const Strength& strength = Strengths[i];
        Damage aroundBefore;
        Damage wellBefore;
        for (int level = 1; level <= 6; ++level) {
            SCOPED_TRACE(std::string(NameOf(strength.weapon)) + " at level " + std::to_string(level));
            const Damage around = ShootAround(strength, level);
            const Damage well = ShootWell(strength, level);
            EXPECT_GE(around.sum, 0.93 * aroundBefore.sum);
            EXPECT_GE(well.sum, wellBefore.sum);
            EXPECT_GE(std::max(around.best, well.best), std::max(aroundBefore.best, wellBefore.best));
            aroundBefore = around;
            wellBefore = well;
        }
    }
}

// The pieces of these weapons come one after another, perhaps all from the left, so single shots may differ.
TEST_F(ShootingRange, WeaponsHurtAlikeFromBothSides) {
    Flatten();
    for (const WeaponType weapon :
         {AirStrike, SovietBomb, AcidStrike, ArtillerySupport, PlaneBombing, Airship, Probe, BloodSaw,
          AugerStrike, GrenadeLauncher, CannonDrone, StoneBlast, AssaultDrones, Spikes}) {
        std::array<int, 2> sums{};  // The damage that each of the two tanks has done.
        for (float miss = -1200; miss <= 600; miss += 50)
            for (int& sum : sums)
                sum += Shoot(weapon, {.miss = miss});
        const auto [weaker, stronger] = std::ranges::minmax(sums);
        EXPECT_GT(weaker, 0.85 * stronger) << NameOf(weapon);
    }
}

/// Shots on a ground as wide as in the game. Both tanks stand as close to its ends as they can drive.
class ArenaTest : public ShootingRange, public testing::WithParamInterface<int> {
protected:
    ArenaTest() : ShootingRange(Ground::AsInTheGame) { Flatten(); }
};

// Some shots would land beyond the end. Then up to two other aims are tried.
TEST_P(ArenaTest, EveryWeaponHurtsAtItsEndsAndIsSoonOver) {
    constexpr double LongestSeconds = 15;  // Seconds that a shot may take, with the change of turns.
    for (const auto& [weapon, damage, planned] : Strengths) {
        std::array<int, 2> sums{};  // The damage that each of the two tanks has done.
        for (Aim aim : {planned, {.angle = 70, .miss = -150}, {.miss = -1200}}) {
            aim.level = GetParam();
            for (int& sum : sums) {
                const double start = Time::Now();
                sum += Shoot(weapon, aim);
                EXPECT_LT(Time::Now() - start, LongestSeconds) << NameOf(weapon);
            }
            if (std::ranges::min(sums) > 0)
                break;
        }
        EXPECT_GT(std::ranges::min(sums), 0) << NameOf(weapon);
    }
}

INSTANTIATE_TEST_SUITE_P(Share, LevelsTest, testing::Range(std::size_t(0), LevelsTest::Shares));
INSTANTIATE_TEST_SUITE_P(Level, ArenaTest, testing::Range(1, 7));
INSTANTIATE_TEST_SUITE_P(Level, WeaponStrengthTest, testing::ValuesIn(Levels),
                         [](const auto& info) { return std::to_string(info.param.first); });

}
}
