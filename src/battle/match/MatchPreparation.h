#pragma once

#include "battle/LevelTeams.h"

namespace GameFlow {

class Level;

/// Sets up a match: the ground, the tanks and their names. Then the camera shows both sides.
class MatchPreparation {
public:
    static constexpr float RiseSeconds = 1.6f;

    explicit MatchPreparation(Level& level) : _level(level) {}

    /// Draws a nickname and takes it out of the list.
    static std::string TakeName(Level& level, std::vector<std::string>& names);

    void CreateTerrain();
    void FillListTankTypes();
    Tank& CreateTank(const Tank& tankTemplate, const std::string& driverId, bool isSecondTeam,
                     float xSpawnPos, bool shouldAddAi);
    float GetTankPosition(bool isLeftTank) const;
    void CreateCamera() const;
    Task<> ReviewTanks();
    void Rise() const;  ///< The camera, far above the ground.
    void LookAt(const Team& team) const;

private:
    void CreateTeam(bool isSecondTeam, int size, std::vector<std::string>& names);

    Level& _level;
};

}
