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

    /// Returns the weapons that the match may load: only those that fly straight if the bot has any and an
    /// enemy is in the line of fire, and otherwise only those that fly in an arc. A bot that must miss may
    /// use both kinds in the first case, but never a weapon of Level::disabledForAIWeapons.
    std::vector<WeaponBarInfo> GetAvailable(bool isMustMiss) const;

    bool HasDirectWeapon() const;
    bool IsEnemyTankOnFireLine() const;

private:
    bool IsOnFireLine(const Tank& enemy) const;

    const Level& _level;
    const Tank& _tank;
};

}
