#pragma once

#include "battle/LevelTeams.h"

namespace GameFlow {

class Level;
class WeaponGeneral;

/// What a team gets when its turn begins: a loaded weapon, and full fuel.
class MatchTurn {
public:
    explicit MatchTurn(Level& level) : _level(level) {}

    /// Whether this is the first match after some hours. The next one is not.
    static bool BeginSession();

    /// New players are spared: some bots miss on purpose from now on.
    void MercifulBotsMiss(const Team& team) const;

    void TakeWeapon(const Team& team) const;
    void IncreaseTanksFuelVoulume(const Team& team) const;

private:
    bool MustMiss(const Tank& bot) const;
    const WeaponGeneral* ChooseWeapon(const Tank& tank) const;
    Task<> IncreaseFuel(Ref<Tank> tank) const;

    Level& _level;
};

}
