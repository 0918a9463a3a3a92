#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// Visual effects that code plays by name. Their templates are listed in EffectManager.yaml.
NAMED_ENUM(EffectType, int, None = 0, TankDust = 1, TankDustFinish = 2, TankShot = 3, TankFlameShot = 4,
           TankFlameExhaust = 5, TankFlameBurn = 6, TankMacoShot = 7, TankMacoLantern = 8, TankRocketShot = 9,
           TankRocketLantern = 10, VerticalSteam = 11, TankBuratinoShot = 12, TankAbramsLantern = 13,
           TankFlameLantern = 14, TankCoalitionLantern = 15, TankBuratinoLantern = 16, TankArtaLantern = 17,
           TankGermanShot = 18, TankSeigeShot = 19, TankChoose = 20, ResultVictoryIdle = 21,
           ResultVictorySplash = 22, ResultDefeatSplash = 24, TankBuy = 25, ResultLogoVictoryIdle = 26,
           ResultLogoDefeatIdle = 27, ResultTankExplode = 28, ArsenalIdle = 29, ArsenalRareIdle = 30,
           ArsenalUpgrade = 31, ArsenalShine = 32, ResultMVP = 33, HorizontalSteam = 34, ChestPopupIdle = 35,
           ChestOpenGreen = 36, ChestCardTrail = 37, ChestCardOpen = 38, ChestRegularIdle = 39,
           ChestShine = 40, ChestSparksLeft = 41, ChestSparksRight = 42, ResultVictoryIdleVert = 43,
           ResultVictorySplashVert = 45, ResultDefeatSplashVert = 46, TankIdleSmoke = 49, TankIdleSparks = 50,
           TankIdleBurning = 51, TankDieSpark = 52, TankDieExplosion = 53, TankDieSmoke = 54,
           TankDieBurning = 55, TankDustOneLeft = 56, TankDustOneRigth = 57, TankDustTwo = 58,
           TankCollisionFireSmall = 59, TankCollisionSmokeSmall = 60, ChooseCoinsRoulette = 61,
           ChooseWeaponRoulette = 62, TankHudFire = 63, ShopPopupStars = 68, ShopPopupCoins = 69,
           ShopStars = 70, ChestOpenGold = 71, ChestOpenSilver = 72, DailyChooseCoins = 73,
           DailyChestEffect = 74, DailyStars = 75, SelectWeapon = 76, ModeOpening = 77, UpgradeLine = 78,
           BonusBoxIdle = 79, UnlockedGoldChest = 80, UpgradeWeaponStar = 81, UpgradeWeaponArrows = 82,
           ClaimTournamentChest = 83, TournamentTankAppear = 84, BuyGems = 85,
           TournamentPlayerTankAppear = 86, ChestOpenEpic = 89, ChooseTankTournamentPanel = 90,
           TournamentMedalArrive = 91, DailyMissionChestIdle = 92, ChestCrystalShineIdle = 93,
           ChestCrystalSmokeOpen = 94, ChestCrystalSparksOpen = 95, ChestCrystalSideGlowLeft = 96,
           ChestCrystalSideGlowRight = 97, ChestCrystalOuterLock = 98, ChestCrystalInnerLock = 99,
           UpgradeTankIcon = 100, OrdinaryGoldInnerChestShine = 101, SimpleInnerChestShine = 102,
           TankHpUpdate = 103, RouletteWinGems = 104, CatMoneyThrowing = 105, TutorialDot = 107,
           TankUpgrade = 108, TankUpgradeMain = 109, DestroyGrave = 110, ChestNormalIdleBlue = 112,
           TankPinkyShot = 113, TankPinkyStarBig = 114, TankPinkyStarSmall = 115, TankToxicShot = 116,
           TankToxicSteam = 117, TankTigerSteamBig = 118, TankTigerSteamSmall = 119, TankAtomicLanter = 120,
           TankAtomicSign = 121, TankAtomicParticles = 122, TankAtomicShot = 123, TankAcid = 124,
           TankTigerSteamCycle = 125, TankAtomicParticleOnShot = 126, FullSplash = 127,
           WeaponCardUnlock = 128, TankDubstepBass = 129, TankDubstepBassBack = 130,
           TankHalloweenPumpkingEyes = 131, TankHalloweenWheelCandles = 132, TankHalloweenTopCandles = 133,
           TankHalloweenCauldron = 134, TankHalloweenBarrelEnd = 135, TankHalloweenBarrelCenter = 136,
           DailyPumpkinClaim = 137, DailyGiftOrangeGlow = 138, DailyGiftWhiteGlow = 139, PumpkinsTrail = 140,
           PumpkinFireEffect = 141, TankDubstepShot = 142, TankHalloweenShot = 143,
           TankHalloweenEyesBlink = 144, TankHalloweenCauldronEvent = 145, TankMountineLights = 146,
           EventHalloweenChestLight = 147, EventHalloweenProgressBar = 148, BuyGemsSmall = 149,
           BuyCoinsSmall = 150)

}
