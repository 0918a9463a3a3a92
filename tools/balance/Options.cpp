/*
 * Turns the words of the command line into Options and holds the help text of the tool. Read goes
 * through the words once, from left to right, and fills in the default levels at the end.
 */
#include "tools/balance/Options.h"

#include "tools/balance/Players.h"
#include "tools/Tool.h"

#include <numeric>

namespace balance {

// The precision given for matches is the standard error for a level won half of the time: the root
// of 0.25 / 60 is about 0.06, that of 0.25 / 400 is 0.025. The defaults named here repeat the
// initial values in Options and must change with them.
const char* const Options::Help = R"(Plays the story without a window and prints how hard each level is:
    balance                    plays all levels of the story, 60 matches each; takes some minutes
    balance 2 3 --matches 400  plays only these levels. 60 matches are exact to 6 percent, 400 to 2.5
    balance --after            plays the levels that come at random after the story; their numbers follow
    balance --wish             prints the damage factor with which each level would be as hard as planned
    balance --pace             prints how long players wait between a shot and their next aim, and for what
    balance --cups             plays the tournaments instead of the story; also together with --pace
    --processes 3              the number of matches at the same time
    --miss 1.5                 the player misses by 1.5 times as much as the average player
    --ahead 1                  the player's tanks and weapons are one level above the average
    --tank Koalitsia           the player's tank in the story (default: Abrams)
    --seed 1000                plays other matches
)";

Options Options::Read(const std::vector<std::string>& words, int storyCount, int levelCount) {
    Options options;
    // Fills the whole list, replacing levels named before. If the story has 50 levels of 60,
    // --after gives 51 to 60.
    const auto addLevels = [&](int first, int last) {
        options.levels.resize(std::size_t(last - first + 1));
        std::iota(options.levels.begin(), options.levels.end(), first);
    };
    // Single levels are added in the given order. A word that is no number becomes 0, which is
    // outside the range, and so ends in WrongWords like any unknown option.
    for (std::size_t i = 0; i < words.size(); ++i)
        if (words[i] == "--wish")
            options.isWish = true;
        else if (words[i] == "--pace")
            options.isPace = true;
        else if (words[i] == "--cups")
            options.isCup = true;
        else if (words[i] == "--after")
            addLevels(storyCount + 1, levelCount);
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
        else if (const int level = ToNumber<int>(words[i]).value_or(0); level >= 1 && level <= levelCount)
            options.levels.push_back(level);
        else
            throw WrongWords();
    // Decided only after the loop, because --cups may be the last word and changes which numbers
    // are the default.
    if (options.levels.empty())
        addLevels(1, options.isCup ? int(std::size(Cups)) : storyCount);
    return options;
}

}
