#pragma once

#include "foundation/GameFlow.h"

#include <string>
#include <vector>

namespace GameFlow {

DECLARE_ENUM(LevelState)
DECLARE_ENUM(LevelType)
class MatchRandom;
class Tank;

/// The tanks of one team, including the dead ones.
using Team = std::vector<Ref<Tank>>;

/// The teams of a match, and whose turn it is.
class LevelTeams : public Component {
    FIELDS(LevelTeams, Component, levelType)

public:
    LevelTeams();
    ~LevelTeams() override;

    LevelType levelType{};

    Team firstTeamTanks;   ///< The team on the left.
    Team secondTeamTanks;  ///< The team on the right.
    Team tanks;            ///< The tanks of both teams, in the order in which they were created.
    int tankNumbrer = 0;   ///< Index of the player's tank in the first team.

    /// Whether two players share one device.
    bool IsHotSeat() const;

    /// Whether all tanks except the player's are driven by bots, also those of the player's team. False in
    /// tournaments and conquests, which add their bots themselves.
    bool IsAgainstBots() const;

    // The player's tank. Null until it is created.
    virtual Tank* GetPlayerTank() const;
    virtual void SetPlayerTank(Tank* tank);

    /// Returns the player's tank. If two players share one device, returns the tank whose turn it is.
    virtual Tank* GetCurrentTank() const;
    virtual void SetCurrentTank(Tank* tank);

    /// The team whose turn it is. Null before the match has begun.
    const Team* GetCurrentTeam() const { return _currentTeam; }
    void SetCurrentTeam(const Team& team) { _currentTeam = &team; }
    const Team& GetEnemyTeam() const;  ///< The team that waits for its turn.

    const Team& GetPlayerTeam() const;
    bool IsPlayerStartLeftSide() const;

    /// Whether the player can still aim: it is the turn of the player's team, and the player hasn't fired
    /// yet.
    bool IsPlayerTankShoot() const;

    // The state of the match in which the player's team aims, and the one in which the other team aims.
    LevelState GetPlayerTargetingState() const;
    LevelState GetEnemyTargetingState() const;

    /// The state in which the next turn begins: the other team aims.
    LevelState GetNextTurn() const;

    static bool IsTeamAlive(const Team& team) { return AliveInTeamCount(team) > 0; }
    static int AliveInTeamCount(const Team& team);
    static Tank* GetFirstAlive(const Team& team);
    bool IsFirstTeamAlive() const { return IsTeamAlive(firstTeamTanks); }
    bool IsSecondTeamAlive() const { return IsTeamAlive(secondTeamTanks); }

    /// Whether all living tanks of a team have finished aiming.
    static bool IsTeamReady(const Team& team);

    Tank* GetTankByID(const std::string& driverId) const;
    Tank* GetNearestAliveTank(const Vec3& position) const;

    // Return an enemy of the team whose turn it is: a random one, or the nearest one. Only enemies that were
    // alive when the turn began count. If there are none, the functions throw an exception.
    Tank& GetAliveEnemy();
    Tank& GetNearestAliveEnemy(const Vec3& position) const;

    /// Random numbers for everything that decides the match. Online, both devices begin each shot with the
    /// same seed.
    MatchRandom& GetRandom();
    void SetRandom(const MatchRandom& random);
    float RandomFloat(float min, float max);

private:
    Ref<Tank> _playerTank;
    Ref<Tank> _currentTank;
    const Team* _currentTeam = nullptr;
    std::unique_ptr<MatchRandom> _random;
};

}
