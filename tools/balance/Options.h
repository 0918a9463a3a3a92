#pragma once

#include "foundation/kinds/TankType.h"

#include <string>
#include <vector>

namespace balance {

using namespace GameFlow;

/// The command-line options of the tool "balance".
struct Options {
    std::vector<int> levels;
    int matches = 60;
    int processes = 3;
    int seed = 0;
    double miss = 1;
    int ahead = 0;  ///< The number of levels that the player's tanks and weapons are ahead of the average.
    TankType tank = TankType::Abrams;
    bool isWish = false;
    bool isPace = false;
    bool isCup = false;  ///< If true, "levels" are the numbers of tournaments.

    static const char* const Help;

    /// Takes the number of levels in the story, and that of all levels, with those after the story.
    static Options Read(const std::vector<std::string>& words, int storyCount, int levelCount);
};

}
