#pragma once

#include "engine/animation/Curve.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(BackgroundType)
DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

/// A crate that falls in a story level, before the turn roundNumber. The first turn has the number 1.
struct BonusLevelData {
    FIELDS(BonusLevelData, void, roundNumber, weaponType, levelWeapon)

    int roundNumber = 0;
    WeaponType weaponType{};
    int levelWeapon = 1;
};

/// How the opponent in a story level plays one of its shots.
struct EnemyAggressivenessData {
    FIELDS(EnemyAggressivenessData, void, weaponType, weaponLevel, minSuccessfulValue, shootPositionError,
           movePositionError, enemyAggressivenessSuccessful, enemyAggressivenessUnsuccessful)

    /// Must not be a weapon whose projectile flies straight: that hits even when the opponent should miss.
    WeaponType weaponType{};
    int weaponLevel = 1;
    float minSuccessfulValue = 0;  ///< Chance in percent that the opponent's shot succeeds.

    // The opponent's errors in units, when it aims and when it drives. Its aggressiveness, in percent, makes
    // them smaller: at 100 there is no error.
    float shootPositionError = 0;
    float movePositionError = 0;
    float enemyAggressivenessSuccessful = 100;
    float enemyAggressivenessUnsuccessful = 0;
};

/// A level: the ground, and the strength and behaviour of the opponent. All levels are in templates/story.
class LevelSetup : public Component {
    FIELDS(LevelSetup, Component, BackgroundType, levelCurve, EnemyTankType, CoefficientScaleEnemy, tankHp,
           damageMultiplier, enemyAggressiveness, bonusData)

public:
    GameFlow::BackgroundType BackgroundType{};

    /// The hills: x goes from 0 on the left to 1 on the right, and a height of 1 is that of the highest
    /// random hills. Each point is the top of a hill, the bottom of a valley or the edge of a plain.
    Curve levelCurve;

    TankType EnemyTankType{};
    float CoefficientScaleEnemy = 1;
    float tankHp = 100;
    float damageMultiplier = 1;

    /// The opponent's shots in order. After the last shot, the list starts again.
    std::vector<EnemyAggressivenessData> enemyAggressiveness;
    std::vector<BonusLevelData> bonusData;

    float GetTankHp() const;
    float GetDamageMultiplier() const;

    // A random number from MinRandomValue to MaxRandomValue - 1 decides whether the opponent's shot succeeds.
    static constexpr int MinRandomValue = 0;
    static constexpr int MaxRandomValue = 101;
    static int GetRandomSuccessfulValue();

    // roundNumber counts the opponent's earlier shots, and randomValue comes from GetRandomSuccessfulValue.
    float GetPercentAggressiveness(int roundNumber, float randomValue) const;
    float GetErrorPositionAttack(int roundNumber, float randomValue) const;
    float GetMovePositionError(int roundNumber) const { return GetRow(roundNumber).movePositionError; }
    WeaponType GetWeaponType(int roundNumber) const { return GetRow(roundNumber).weaponType; }
    int GetWeaponLevel(int roundNumber) const { return GetRow(roundNumber).weaponLevel; }

private:
    const EnemyAggressivenessData& GetRow(int roundNumber) const;
};

}
