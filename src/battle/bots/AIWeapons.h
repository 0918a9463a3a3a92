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

    /// Returns the weapons that fly in an arc. If an enemy is in the line of fire, and the bot has weapons
    /// that fly straight, returns those instead, or both kinds if the bot must miss. To miss, it never uses
    /// those in Level::disabledForAIWeapons.
    std::vector<WeaponBarInfo> GetAvailable(bool isMustMiss) const;

    bool HasDirectWeapon() const;
    bool IsEnemyTankOnFireLine() const;

private:
    bool IsOnFireLine(const Tank& enemy) const;

    const Level& _level;
    const Tank& _tank;
};

}
