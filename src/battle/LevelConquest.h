#pragma once

#include "battle/ConquestDifficultyLevel.h"
#include "battle/Level.h"

namespace GameFlow {

/// One tank against all enemies of a round.
class LevelConquest : public Level {
    FIELDS(LevelConquest, Level, conquestDifficultyLevels)

public:
    static constexpr float DISTANCE_SPAWN_TANK_BETTWEN_BORDER = 1000;  ///< Teams line up from so far outside.

    // Where the player is. A conquest begins anew with the next start of the game.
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
