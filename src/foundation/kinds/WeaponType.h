#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The kinds of weapons. The numbers are saved, so they must never change. The word of a removed weapon stays
/// here: otherwise the next new weapon could get its number, and with it the levels that players had.
NAMED_ENUM(WeaponType, int, None = 0, BigShot = 10, Bazooka = 62, Flame = 64, Needler = 30, SkipCharge = 94,
           WaveShell = 102, Horizon = 68, SillyBalls = 55, BouncingBomb = 53, MegaDigger = 52, Shredders = 54,
           Grenade = 56, Poison = 57, TapTwins = 98, RingBurst = 95, CurtainFall = 96, HeightBurst = 104,
           PeakBurst = 105, DiveBurst = 181, Cactus = 65, RapidFire = 75, MachineGun = 74, MiniV = 49,
           ScatterShot = 103, Rain = 130, AirStrike = 4, ArtillerySupport = 16, GeyserStrike = 22,
           AugerStrike = 99, Spikes = 27, AreaStrike = 7, Jackhammer = 123, HeavyRoller = 34,
           ReturnRoller = 93, FlameBall = 38, Frostbite = 90, SpinnerShot = 35, Homing = 28, CannonDrone = 69,
           Beacon = 76, Napalm = 1, Frostblast = 111, MineField = 14, Barricades = 161,
           DefensiveProtocol = 23, RepairZone = 24, SmokeScreen = 20, HangStone = 100, ColorStrike = 70,
           MagicArrow = 66, Boulder = 50, Bounsplode = 51, InverseBouncer = 171, Rampage = 86, Uranium = 58,
           DubstepGrenade = 59, GrenadeLauncher = 61, Shrapnel = 71, SplitterBlast = 72, StoneBlast = 73,
           Magnets = 83, YinYang = 85, CircleShot = 125, SixPounder = 162, LoveStory = 150, SweetBomb = 151,
           PlaneBombing = 41, Kamikaze = 9, CloudsWrath = 17, Lightning = 60, CactusStrike = 48, Flash = 18,
           NapalmStrike = 67, AcidStrike = 101, Blizzard = 26, MineStrike = 2, Vulcano = 21, AcidVolcano = 5,
           Graves = 44, Subwoofer = 45, Zapper = 31, Sinkhole = 12, LandExploder = 141, CrystalShot = 177,
           Drill = 158, BuzzSaw = 36, LightningBall = 40, FlameWall = 37, BloodSaw = 46, DeadZone = 6,
           Railgun = 13, Probe = 77, StaticLink = 79, RainbowBlast = 146, SoundWave = 170, DeadWeight = 15,
           RocketSwarm = 63, Wildfire = 84, FlameBeacon = 78, AssaultDrones = 87, MinigunTurret = 97,
           Bats = 174, Fireworks = 3, IceSplitter = 11, CorrosiveShot = 115, ShieldBarrier = 25,
           LuckyShot = 29, Hyperblast = 112, PlasmaBlast = 127, Nuke = 39, Unicorn = 147, AtomShot = 81,
           PumpkinBombs = 201, Airship = 42, SovietBomb = 19, Armagedon = 32, EarthTomb = 43, Sunrise = 33,
           FlamePillar = 8, Equalizer = 200, Portal = 172, Tornado = 47, Irradiation = 82, DiscoBall = 80,
           Skull = 173, LightningDrone = 180, Rupture = 132, SmokeOnTerrain = 88, RepairOnTerrain = 89,
           FlameOnTerrain = 91, IceOnTerrain = 92, AcidOnTerrain = 118, RadiationOnTerrain = 156)

}
