#pragma once

#include "foundation/GameFlow.h"
#include "progress/WeaponBarInfo.h"

namespace GameFlow {

class Level;
class Tank;

/// Chooses the weapons that suit a bot's situation.
class AIWeapons {
public:
    AIWeapons(const Level& level, const Tank& tank) : _level(level), _tank(tank) {}

    /// Returns the weapons that fly straight if the bot has any and an enemy is in the line of fire, and
    /// otherwise those that fly in an arc. If the bot must miss, those that fly in an arc always suit, and
    /// those in Level::disabledForAIWeapons never.
    std::vector<WeaponBarInfo> GetAvailable(bool isMustMiss) const;

    bool HasDirectWeapon() const;
    bool IsEnemyTankOnFireLine() const;

private:
    bool IsOnFireLine(const Tank& enemy) const;

    const Level& _level;
    const Tank& _tank;
};

}
