#include "tools/balance/Options.h"

#include "tools/balance/Players.h"
#include "tools/Tool.h"

#include <numeric>

namespace balance {

const char* const Options::Help = R"(Plays the story without a picture and prints how hard each level is:
    balance                    all levels, 60 matches each: some minutes
    balance 2 3 --matches 400  only these, and more exactly: 60 matches are good to 6 points, 400 to 2.5
    balance --wish             with which damage factor each level would be as hard as wanted
    balance --pace             what players wait for between a shot and their next aim
    balance --cups             how hard the cups are; with --pace, what players wait for in them
    --processes 3              so many matches at a time
    --miss 1.5                 a hand that misses by half as much again
    --ahead 1                  players with so many levels more on their tanks and weapons
    --tank Koalitsia           what the player drives in the story; Abrams without it
    --seed 1000                other matches
)";

constexpr int Levels = 25;

Options Options::Read(const std::vector<std::string>& words) {
    Options options;
    for (std::size_t i = 0; i < words.size(); ++i)
        if (words[i] == "--wish")
            options.isWish = true;
        else if (words[i] == "--pace")
            options.isPace = true;
        else if (words[i] == "--cups")
            options.isCup = true;
        else if (words[i] == "--miss")
            options.miss = ReadValue<double>(words, i);
        else if (words[i] == "--ahead")
            options.ahead = ReadValue<int>(words, i);
        else if (words[i] == "--tank")
            options.tank = ReadValue<TankType>(words, i);
        else if (words[i] == "--matches")
            options.matches = ReadValue<int>(words, i);
        else if (words[i] == "--processes")
            options.processes = ReadValue<int>(words, i);
        else if (words[i] == "--seed")
            options.seed = ReadValue<int>(words, i);
        else if (const int level = ToNumber<int>(words[i]).value_or(0); level >= 1 && level <= Levels)
            options.levels.push_back(level);
        else
            throw WrongWords();
    if (options.levels.empty()) {
        options.levels.resize(options.isCup ? std::size(Cups) : Levels);
        std::iota(options.levels.begin(), options.levels.end(), 1);
    }
    return options;
}

}
