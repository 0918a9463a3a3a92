#pragma once

#include "engine/core/Enum.h"

#include <string>

namespace GameFlow {

DECLARE_ENUM(LevelType)
DECLARE_ENUM(ReviveType)

/// The end of a battle as analytics reports describe it.
struct BattleFinish {
    std::string battleId;
    LevelType levelType{};
    /// Why the battle has ended: "normal", "leave", "disconnected" or "game_closed".
    std::string finishReason;
    std::string result;  ///< The player's result: "win", "lose", "draw", "leave" or "none".
    bool wasRevived = false;
    ReviveType reviveType{};
    int wave = 0;  ///< Number of the wave in a tournament, from 1 on. 0 in other matches.
    std::string tournamentDifficulty;
    float timeInLevel = 0;  ///< Duration of the battle in seconds.
    int droppedChests = 0;  ///< Number of crates, not chests, that have fallen.
    int lootedChests = 0;   ///< Number of crates that the player's tank has picked up.
    int hpLeft = 0;         ///< Health of the player's tank when the last turn began. 0 after a defeat.
    int turns = 0;          ///< Number of turns of the player's team.
    // Levels and types of the tanks. In a tournament, those of all tanks, with slashes between them.
    std::string playerLevel = "0";
    std::string enemyLevel = "0";
    std::string playerTank;
    std::string foeTank;
};

}
