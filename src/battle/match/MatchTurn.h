#pragma once

#include "battle/LevelTeams.h"

namespace GameFlow {

class Level;
class WeaponGeneral;

/// The start of a team's turn: loads a weapon into each tank and refills the fuel. Also knows which bots miss
/// on purpose.
class MatchTurn {
public:
    explicit MatchTurn(Level& level) : _level(level) {}

    /// Notes whether this is the first match of a session, which is a period in which the player plays.
    /// Sessions begin at least an hour apart.
    void BeginMatch();
    bool IsFirstMatchBySession() const { return _isFirstMatchBySession; }

    /// Sets the physics layer of all tanks: "CurrentTank" for the team whose turn it is, "Tank" for the other
    /// one.
    void SetTankLayers(const Team& acting) const;

    /// Lets some bots miss on purpose from now on, to help new players. Bots of the story ignore that.
    void MercifulBotsMiss(const Team& team) const;

    void TakeWeapon(const Team& team) const;
    void IncreaseTanksFuelVoulume(const Team& team) const;

private:
    bool MustMiss(const Tank& bot) const;
    const WeaponGeneral* ChooseWeapon(const Tank& tank) const;
    Task<> IncreaseFuel(Ref<Tank> tank) const;

    Level& _level;
    bool _isFirstMatchBySession = false;
};

}
