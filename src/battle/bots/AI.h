#pragma once

#include "battle/LevelState.h"
#include "foundation/GameFlow.h"
#include "progress/WeaponBarInfo.h"

namespace GameFlow {

class Level;
class Tank;

/// Plays a tank: aims at an enemy, with an error, and fires.
class AI : public Component {
    FIELDS(AI, Component)

public:
    bool IsMustMiss = false;
    std::vector<WeaponBarInfo> AvailableWeapons() const;

    void OnEnable() override;
    void OnDisable() override;

private:
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    Task<> Shoot();
    void Targeting(Level& level) const;
    float GetError(Level& level) const;

    int _currentRound = 0;
};

}
