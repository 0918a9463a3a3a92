#pragma once

#include "battle/tanks/TankType.h"
#include "battle/terrain/BackgroundType.h"
#include "battle/weapons/base/WeaponType.h"
#include "engine/animation/Curve.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// A crate that comes in a certain round.
struct BonusLevelData {
    FIELDS(BonusLevelData, void, roundNumber, weaponType, levelWeapon)

    int roundNumber = 0;
    WeaponType weaponType = WeaponType::None;
    int levelWeapon = 1;
};

/// A level of the story: its ground, and how strong the opponent is and plays. They stand in templates/story.
class LevelSetup : public Component {
    FIELDS(LevelSetup, Component, BackgroundType, levelCurve, EnemyTankType, CoefficientScaleEnemy, tankHp,
           damageMultiplier, weapons, weaponLevel, hitsOfHundred, shootPositionErrors, movePositionError,
           bonusData)

public:
    GameFlow::BackgroundType BackgroundType = GameFlow::BackgroundType::None;

    /// Places of the ground and their heights: both go from 0 to 1. Each such place is the top of a hill, the
    /// bottom of a valley or the edge of a plain.
    std::vector<Curve::Point> levelCurve;

    TankType EnemyTankType = TankType::None;
    float CoefficientScaleEnemy = 1;
    float tankHp = 100;
    float damageMultiplier = 1;

    /// Fired in this order, again and again. Those that fly straight would never miss.
    std::vector<WeaponType> weapons;
    int weaponLevel = 1;
    float hitsOfHundred = 0;                 ///< So many of its shots go where the other tank stands.
    std::vector<float> shootPositionErrors;  ///< By how much the others miss: the first shot, the second ...
    float movePositionError = 0;             ///< By how much it misses the place to which it drives.

    std::vector<BonusLevelData> bonusData;

    float GetTankHp() const;
    float GetDamageMultiplier() const;

    // What the opponent does in a round. The random value is from 0 to 100.
    float GetPercentAggressiveness(int roundNumber, float randomValue) const;
    float GetErrorPositionAttack(int roundNumber, float randomValue) const;
    float GetMovePositionError(int) const { return movePositionError; }
    WeaponType GetWeaponType(int roundNumber) const { return weapons.at(roundNumber % weapons.size()); }
    int GetWeaponLevel(int) const { return weaponLevel; }
};

}
