#pragma once

#include "foundation/GameFlow.h"

#include <string>
#include <vector>

namespace GameFlow {

DECLARE_ENUM(LevelState)
DECLARE_ENUM(LevelType)
class MatchRandom;
class Tank;

/// The tanks of one side, with those that are out of the match.
using Team = std::vector<Ref<Tank>>;

/// Who fights in a match, on which side, and whose turn it is.
class LevelTeams : public Component {
    FIELDS(LevelTeams, Component, levelType)

public:
    LevelTeams();
    ~LevelTeams() override;

    LevelType levelType{};

    Team firstTeamTanks;   ///< On the left.
    Team secondTeamTanks;  ///< On the right.
    Team tanks;            ///< All, in the order in which they came.
    int tankNumbrer = 0;   ///< Which one of the first team is the player's.

    /// Two players on one device.
    bool IsHotSeat() const;

    /// Everybody else is a bot, also at the player's side.
    bool IsAgainstBots() const;

    // Null as long as there is none.
    virtual Tank* GetPlayerTank() const;
    virtual void SetPlayerTank(Tank* tank);

    /// With two players on one device the tank whose turn it is, in all other matches the player's.
    virtual Tank* GetCurrentTank() const;
    virtual void SetCurrentTank(Tank* tank);

    /// The side whose turn it is. Null before the match has begun.
    const Team* GetCurrentTeam() const { return _currentTeam; }
    void SetCurrentTeam(const Team& team) { _currentTeam = &team; }
    const Team& GetEnemyTeam() const;  ///< The other one.

    const Team& GetPlayerTeam() const;
    bool IsPlayerStartLeftSide() const;

    /// Whether the player can still aim: it is that side's turn, and the shot is not given yet.
    bool IsPlayerTankShoot() const;

    // In which state each side aims.
    LevelState GetPlayerTargetingState() const;
    LevelState GetEnemyTargetingState() const;

    /// In which state the side aims that is not acting.
    LevelState GetNextTurn() const;

    static bool IsTeamAlive(const Team& team) { return AliveInTeamCount(team) > 0; }
    static int AliveInTeamCount(const Team& team);
    static Tank* GetFirstAlive(const Team& team);
    bool IsFirstTeamAlive() const { return IsTeamAlive(firstTeamTanks); }
    bool IsSecondTeamAlive() const { return IsTeamAlive(secondTeamTanks); }

    /// Whether all living tanks of a team have said that they are done aiming.
    static bool IsTeamReady(const Team& team);

    Tank* GetTankByID(const std::string& driverId) const;
    Tank* GetNearestAliveTank(const Vec3& position) const;

    // A tank of the side that is not acting: any, or the nearest one. It lived when the turn began; they
    // throw if there is none.
    Tank& GetAliveEnemy();
    Tank& GetNearestAliveEnemy(const Vec3& position) const;

    /// What decides the match is drawn here. Online both devices set the same source before each shot.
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
