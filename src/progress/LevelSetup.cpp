/*
 * Works out how strong and how accurate the opponent is. Hit points and damage are scaled by the
 * first difficulty coefficient in StoryManager, so that list must not be empty. For a shot, the
 * caller draws one random value and passes it with the shot's number: GetRow picks the settings,
 * and the value selects one of their two aggressiveness levels.
 */
#include "progress/LevelSetup.h"

#include "engine/core/Random.h"
#include "progress/StoryManager.h"

namespace GameFlow {

COMPONENT(LevelSetup)

float LevelSetup::GetTankHp() const {
    return tankHp * StoryManager::Instance().coefficientDifficultyLoopLevels.front();
}

float LevelSetup::GetDamageMultiplier() const {
    return damageMultiplier * StoryManager::Instance().coefficientDifficultyLoopLevels.front();
}

int LevelSetup::GetRandomSuccessfulValue() {
    return Random::Range(MinRandomValue, MaxRandomValue);
}

const EnemyAggressivenessData& LevelSetup::GetRow(int roundNumber) const {
    // With 3 rows, shots 0 to 3 use rows 0, 1, 2 and 0.
    return enemyAggressiveness.at(std::size_t(roundNumber) % enemyAggressiveness.size());
}

float LevelSetup::GetPercentAggressiveness(int roundNumber, float randomValue) const {
    const EnemyAggressivenessData& row = GetRow(roundNumber);
    // With a minSuccessfulValue of 70, a value of 69 succeeds and 70 does not.
    return randomValue < row.minSuccessfulValue ? row.enemyAggressivenessSuccessful
                                                : row.enemyAggressivenessUnsuccessful;
}

// An error of 2 units at an aggressiveness of 75 leaves 2 * 25 * 0.01 = 0.5 units.
float LevelSetup::GetErrorPositionAttack(int roundNumber, float randomValue) const {
    return GetRow(roundNumber).shootPositionError *
           (100 - GetPercentAggressiveness(roundNumber, randomValue)) * 0.01f;
}

}
