#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The kinds of weapons. Saved progress holds the numbers, so they never change.
NAMED_ENUM(WeaponType, int, None = 0, Napalm = 1, MineStrike = 2, Fireworks = 3, AirStrike = 4,
           AcidVolcano = 5, DeadZone = 6, AreaStrike = 7, FlamePillar = 8, Kamikaze = 9, BigShot = 10,
           IceSplitter = 11, Sinkhole = 12, Railgun = 13, MineField = 14, DeadWeight = 15,
           ArtillerySupport = 16, CloudsWrath = 17, Flash = 18, SovietBomb = 19, SmokeScreen = 20,
           Vulcano = 21, GeyserStrike = 22, DefensiveProtocol = 23, RepairZone = 24, ShieldBarrier = 25,
           Blizzard = 26, Spikes = 27, Homing = 28, LuckyShot = 29, Needler = 30, Zapper = 31, Armagedon = 32,
           Sunrise = 33, HeavyRoller = 34, SpinnerShot = 35, BuzzSaw = 36, FlameWall = 37, FlameBall = 38,
           Nuke = 39, LightningBall = 40, PlaneBombing = 41, Airship = 42, EarthTomb = 43, Graves = 44,
           Subwoofer = 45, BloodSaw = 46, Tornado = 47, CactusStrike = 48, MiniV = 49, Boulder = 50,
           Bounsplode = 51, MegaDigger = 52, BouncingBomb = 53, Shredders = 54, SillyBalls = 55, Grenade = 56,
           Poison = 57, Uranium = 58, DubstepGrenade = 59, Lightning = 60, GrenadeLauncher = 61, Bazooka = 62,
           RocketSwarm = 63, Flame = 64, Cactus = 65, MagicArrow = 66, NapalmStrike = 67, Horizon = 68,
           CannonDrone = 69, ColorStrike = 70, Shrapnel = 71, SplitterBlast = 72, StoneBlast = 73,
           MachineGun = 74, RapidFire = 75, Beacon = 76, Probe = 77, FlameBeacon = 78, StaticLink = 79,
           DiscoBall = 80, AtomShot = 81, Irradiation = 82, Magnets = 83, Wildfire = 84, YinYang = 85,
           Rampage = 86, AssaultDrones = 87, SmokeOnTerrain = 88, RepairOnTerrain = 89, Frostbite = 90,
           FlameOnTerrain = 91, IceOnTerrain = 92, ReturnRoller = 93, SkipCharge = 94, RingBurst = 95,
           CurtainFall = 96, MinigunTurret = 97, TapTwins = 98, AugerStrike = 99, HangStone = 100,
           AcidStrike = 101, WaveShell = 102, ScatterShot = 103, HeightBurst = 104, PeakBurst = 105,
           Frostblast = 111, Hyperblast = 112, CorrosiveShot = 115, AcidOnTerrain = 118, Jackhammer = 123,
           CircleShot = 125, PlasmaBlast = 127, Rain = 130, Rupture = 132, LandExploder = 141,
           RainbowBlast = 146, Unicorn = 147, LoveStory = 150, SweetBomb = 151, RadiationOnTerrain = 156,
           Drill = 158, Barricades = 161, SixPounder = 162, SoundWave = 170, InverseBouncer = 171,
           Portal = 172, Skull = 173, Bats = 174, CrystalShot = 177, LightningDrone = 180, DiveBurst = 181,
           Equalizer = 200, PumpkinBombs = 201)

}
