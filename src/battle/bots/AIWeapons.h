#pragma once

#include "foundation/GameFlow.h"
#include "progress/WeaponBarInfo.h"

namespace GameFlow {

class Level;
class Tank;

/// Says which of a bot's weapons suit its situation: some fly straight, and some fly in an arc.
class AIWeapons {
public:
    AIWeapons(const Level& level, const Tank& tank) : _level(level), _tank(tank) {}

    /// Returns the weapons that suit the situation: those that fly straight if the bot has any and an enemy
    /// is in the line of fire, and otherwise those that fly in an arc. If the bot must miss, weapons that fly
    /// in an arc suit in both cases, and those in Level::disabledForAIWeapons in none.
    std::vector<WeaponBarInfo> GetAvailable(bool isMustMiss) const;

    bool HasDirectWeapon() const;
    bool IsEnemyTankOnFireLine() const;

private:
    bool IsOnFireLine(const Tank& enemy) const;

    const Level& _level;
    const Tank& _tank;
};

}
