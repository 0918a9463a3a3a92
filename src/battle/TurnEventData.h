#pragma once

#include <string>

namespace GameFlow {

/// A turn in analytics reports.
struct TurnEventData {
    std::string Bullet;  ///< The weapon that was fired.
    int Dmg = 0;         ///< Health that all tanks have lost in the turn.
    int Drop = 0;        ///< Number of crates that the left team has picked up.
    int Fuel = 0;        ///< Percent of the fuel that was used.
    bool PerfectShoot = false;
    std::string BattleID;
    float Time = 0;           ///< Seconds since the turn began.
    std::string LevelNumber;  ///< Only in the story.
    std::string FromDrop;     ///< "1" if the weapon came out of a crate.
    // Number of turns that the left and the right team have had in the match.
    int TurnNumberFirstPlayer = 0;
    int TurnNumberSecondPlayer = 0;
    int PlayerType = 0;  ///< The team whose turn it is: 0 is the left one, and 1 the right one.
};

}
