#pragma once

#include "battle/tanks/TankType.h"
#include "battle/terrain/BackgroundType.h"
#include "battle/weapons/base/WeaponType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// What an opponent of the story does in one round.
struct EnemyAggressivenessData {
    FIELDS(EnemyAggressivenessData, void, weaponType, weaponLevel, minSuccessfulValue, shootPositionError,
           movePositionError, enemyAggressivenessSuccessful, enemyAggressivenessUnsuccessful)

    WeaponType weaponType = WeaponType::None;
    int weaponLevel = 1;
    float minSuccessfulValue = 0;  ///< How many of 100 shots succeed.
    float shootPositionError = 0;  ///< By how much the others miss.
    float movePositionError = 0;
    float enemyAggressivenessSuccessful = 100;  ///< Per cent: at 100 a shot has no error, at 0 all of it.
    float enemyAggressivenessUnsuccessful = 0;
};

/// A crate that comes in a certain round.
struct BonusLevelData {
    FIELDS(BonusLevelData, void, roundNumber, weaponType, levelWeapon)

    int roundNumber = 0;
    WeaponType weaponType = WeaponType::None;
    int levelWeapon = 1;
};

/// A place where a hill has a certain height: both from 0 to 1. Hills are smooth, with flat tops and valleys.
struct HillPoint {
    FIELDS(HillPoint, void, x, height)

    float x = 0;
    float height = 0;
};

/// A level of the story: its ground, and how strong the opponent is and plays.
class LevelSetup : public Component {
    FIELDS(LevelSetup, Component, BackgroundType, EnemyTankType, tankHp, damageMultiplier,
           CoefficientScaleEnemy, levelCurve, enemyAggressiveness, bonusData)

public:
    GameFlow::BackgroundType BackgroundType = GameFlow::BackgroundType::None;
    TankType EnemyTankType = TankType::None;
    float tankHp = 100;
    float damageMultiplier = 1;
    float CoefficientScaleEnemy = 1;
    std::vector<HillPoint> levelCurve;
    std::vector<EnemyAggressivenessData> enemyAggressiveness;  ///< By rounds, again and again.
    std::vector<BonusLevelData> bonusData;

    float GetTankHp() const;
    float GetDamageMultiplier() const;

    // The random value is from 0 to 100.
    float GetPercentAggressiveness(int roundNumber, float randomValue) const;
    float GetErrorPositionAttack(int roundNumber, float randomValue) const;
    float GetMovePositionError(int roundNumber) const { return GetRow(roundNumber).movePositionError; }
    WeaponType GetWeaponType(int roundNumber) const { return GetRow(roundNumber).weaponType; }
    int GetWeaponLevel(int roundNumber) const { return GetRow(roundNumber).weaponLevel; }

private:
    const EnemyAggressivenessData& GetRow(int roundNumber) const;
};

}
