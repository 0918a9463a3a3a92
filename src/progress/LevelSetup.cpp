#include "progress/LevelSetup.h"

#include "progress/StoryManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(LevelSetup)

float LevelSetup::GetTankHp() const {
    return tankHp * StoryManager::Instance().coefficientDifficulty;
}

float LevelSetup::GetDamageMultiplier() const {
    return damageMultiplier * StoryManager::Instance().coefficientDifficulty;
}

float LevelSetup::GetPercentAggressiveness(int, float randomValue) const {
    return randomValue < hitsOfHundred ? 100 : 0;
}

// The last error also counts for all later shots.
float LevelSetup::GetErrorPositionAttack(int roundNumber, float randomValue) const {
    if (randomValue < hitsOfHundred || shootPositionErrors.empty())
        return 0;
    return shootPositionErrors[std::min(roundNumber, int(shootPositionErrors.size()) - 1)];
}

}
