#pragma once

#include "battle/LevelTeams.h"

namespace GameFlow {

class Level;

/// The preparation of a match: creates the ground and the tanks, and then shows both teams with the camera.
class MatchPreparation {
public:
    static constexpr float RiseSeconds = 1.6f;

    explicit MatchPreparation(Level& level) : _level(level) {}

    /// Takes a random nickname out of the list and returns it.
    static std::string TakeName(LevelTeams& teams, std::vector<std::string>& names);

    void CreateTerrain();
    void FillListTankTypes();

    /// Puts all tanks onto the ground after the current frame, when the ground is ready.
    Task<> UpdateTanksPositionAfterFrame() const;
    Tank& CreateTank(const Tank& tankTemplate, const std::string& driverId, bool isSecondTeam,
                     float xSpawnPos, bool shouldAddAi);
    float GetTankPosition(bool isLeftTank) const;
    void CreateCamera() const;
    Task<> ReviewTanks();
    void Rise() const;  ///< Moves the camera far above the ground.
    void LookAt(const Team& team) const;

private:
    void CreateTeam(bool isSecondTeam, int size, std::vector<std::string>& names);

    Level& _level;
};

}
