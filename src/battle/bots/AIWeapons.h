#pragma once

#include "foundation/GameFlow.h"
#include "progress/WeaponBarInfo.h"

namespace GameFlow {

class Level;
class Tank;

/// What a bot knows of its weapons: which of them fly straight, and whether an enemy stands there.
class AIWeapons {
public:
    AIWeapons(const Level& level, const Tank& tank) : _level(level), _tank(tank) {}

    /// Only what flies straight if an enemy is in its line of fire, and only what flies in an arc otherwise.
    /// A bot that must miss leaves what is too good for that.
    std::vector<WeaponBarInfo> GetAvailable(bool isMustMiss) const;

    bool HasDirectWeapon() const;
    bool IsEnemyTankOnFireLine() const;

private:
    bool IsOnFireLine(const Tank& enemy) const;

    const Level& _level;
    const Tank& _tank;
};

}
