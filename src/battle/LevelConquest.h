#pragma once

#include "battle/ConquestDifficultyLevel.h"
#include "battle/Level.h"

namespace GameFlow {

/// A match of a conquest: one tank against all enemies of a ConquestRound.
class LevelConquest : public Level {
    FIELDS(LevelConquest, Level, conquestDifficultyLevels)

public:
    /// The row of a team begins this far outside of the ground. See GetTankPosition.
    static constexpr float DISTANCE_SPAWN_TANK_BETTWEN_BORDER = 1000;

    // Keys for the saved indices of the difficulty level and of the round. The game never raises these
    // indices, and sets that of the round to 0 when it closes.
    static constexpr const char* CURRENT_CONQUEST_DIFICULTY_LEVEL_PPKEY = "currentConquestDifficultyLevel";
    static constexpr const char* CURRENT_CONQUEST_ROUND_PPKEY = "currentConquestRound";

    std::vector<ConquestDifficultyLevel> conquestDifficultyLevels;

    void FillListTankTypes() override;

    void OnEnable() override;

private:
    const ConquestRound& GetRound() const;
    void AddTank(TankType type, bool isEnemy);
    void GameManager_OnGameUnload();
};

}
