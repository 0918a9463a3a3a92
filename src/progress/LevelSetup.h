#pragma once

#include "engine/animation/Curve.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(BackgroundType)
DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

/// A crate that comes in a certain round.
struct BonusLevelData {
    FIELDS(BonusLevelData, void, roundNumber, weaponType, levelWeapon)

    int roundNumber = 0;
    WeaponType weaponType{};
    int levelWeapon = 1;
};

/// How an opponent of the story plays one shot.
struct EnemyAggressivenessData {
    FIELDS(EnemyAggressivenessData, void, weaponType, weaponLevel, minSuccessfulValue, shootPositionError,
           movePositionError, enemyAggressivenessSuccessful, enemyAggressivenessUnsuccessful)

    WeaponType weaponType{};  ///< One that flies straight would never miss.
    int weaponLevel = 1;
    float minSuccessfulValue = 0;  ///< So many shots of 100 succeed.

    // By how many units it misses its target, and the place to which it drives before, without any
    // aggressiveness; with 100 percent it does not miss.
    float shootPositionError = 0;
    float movePositionError = 0;
    float enemyAggressivenessSuccessful = 100;
    float enemyAggressivenessUnsuccessful = 0;
};

/// A level of the story: its ground, and how strong the opponent is and plays. They stand in templates/story.
class LevelSetup : public Component {
    FIELDS(LevelSetup, Component, BackgroundType, levelCurve, EnemyTankType, CoefficientScaleEnemy, tankHp,
           damageMultiplier, enemyAggressiveness, bonusData)

public:
    GameFlow::BackgroundType BackgroundType{};

    /// Places of the ground from 0 to 1 and their heights, where 1 is the highest hill that chance makes.
    /// Each such place is the top of a hill, the bottom of a valley or the edge of a plain.
    Curve levelCurve;

    TankType EnemyTankType{};
    float CoefficientScaleEnemy = 1;
    float tankHp = 100;
    float damageMultiplier = 1;

    std::vector<EnemyAggressivenessData> enemyAggressiveness;  ///< Its shots, again and again.
    std::vector<BonusLevelData> bonusData;

    float GetTankHp() const;
    float GetDamageMultiplier() const;

    /// The luck of a bot's turn, for the functions below: at least the first and less than the second.
    static constexpr int MinRandomValue = 0;
    static constexpr int MaxRandomValue = 101;
    static int GetRandomSuccessfulValue();

    // What the opponent does in a round.
    float GetPercentAggressiveness(int roundNumber, float randomValue) const;
    float GetErrorPositionAttack(int roundNumber, float randomValue) const;
    float GetMovePositionError(int roundNumber) const { return GetRow(roundNumber).movePositionError; }
    WeaponType GetWeaponType(int roundNumber) const { return GetRow(roundNumber).weaponType; }
    int GetWeaponLevel(int roundNumber) const { return GetRow(roundNumber).weaponLevel; }

private:
    const EnemyAggressivenessData& GetRow(int roundNumber) const;
};

}
