#pragma once

#include "foundation/kinds/TankType.h"

#include <string>
#include <vector>

namespace balance {

using namespace GameFlow;

/// What the command line asks for.
struct Options {
    std::vector<int> levels;
    int matches = 60;
    int processes = 3;
    int seed = 0;
    double miss = 1;
    int ahead = 0;  ///< So many levels more on the player's tanks and weapons.
    TankType tank = TankType::Abrams;
    bool isWish = false;
    bool isPace = false;
    bool isCup = false;  ///< The levels are cups.

    static const char* const Help;

    static Options Read(const std::vector<std::string>& words);
};

}
