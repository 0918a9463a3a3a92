/*
 * Plays many simulated matches in several processes and prints Markdown tables that show how hard
 * the levels are. Run first has the levels counted, reads the options with these counts, and then
 * either times the rounds for --pace or plays the matches and prints one of the other reports. The
 * playing processes hand each result to a callback, and the tables pick their records by level, so
 * the order in which records arrive doesn't matter to them. A Stage has to exist wherever game
 * content is read, and this process opens its own only after the playing processes are done.
 */
#include "battle/tanks/Tank.h"
#include "devtools/DebugMatch.h"
#include "engine/core/Log.h"
#include "engine/Game.h"
#include "engine/render/Window.h"
#include "gameflow/GUIScreenManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"
#include "tools/balance/Match.h"
#include "tools/balance/Pace.h"
#include "tools/balance/Wish.h"
#include "tools/Folders.h"
#include "tools/Processes.h"
#include "tools/Tool.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <cstdlib>

using namespace balance;

namespace {

constexpr float MissUnit = 2500;  // The table shows how far bots miss in multiples of this distance.

/// A game without a visible window.
class Stage {
public:
    Stage() {
        // Errors go to stderr, which keeps them out of the tables on stdout.
        engine::Log::onError = [](const std::string& text) { std::fprintf(stderr, "%s\n", text.c_str()); };
    }
    // Declared before the game, so that it is constructed first and destroyed last.
    engine::Window window{"Balance", 480, 270};
    engine::Game game{engine::ContentFolder, engine::AtlasFolder, engine::FontFolder, {{480, 270}, {}}};
};

// Splits the matches among the processes by stepping through a common numbering. With 2 levels, 60
// matches and 3 processes, process 1 plays numbers 1, 4, 7 and so on. Number 61 among them is the
// second level (61 / 60 = 1) with seed + 1 (61 % 60 = 1). So each level is played with the same
// row of seeds, and one Stage serves all matches of a process.
std::vector<Record> PlayAll(const Options& options) {
    return RecordInProcesses<Record>(
        options.processes,
        [&](int process, const auto& record) {
            Stage stage;
            const int count = int(options.levels.size()) * options.matches;
            for (int i = process; i < count; i += options.processes)
                record(Match(stage.game, options, options.levels[std::size_t(i / options.matches)],
                             options.seed + i % options.matches)
                           .Play());
        });
}

// Plays the matches for --pace, with the battle window, because a match waits for its banner of praise.
std::vector<Round> WatchAll(const Options& options) {
    return RecordInProcesses<Round>(
        options.processes,
        [&](int process, const auto& record) {
            const int count = int(options.levels.size()) * options.matches;
            for (int i = process; i < count; i += options.processes) {
                const int level = options.levels[std::size_t(i / options.matches)];
                // Unlike in PlayAll, each match gets a new Stage. The order of these declarations
                // matters: Pace has to listen before the match starts, and it unsubscribes from
                // the game's loop in its destructor, so it must be gone before the Stage is.
                Stage stage;
                GUIScreenManager::Instance();
                const Pace pace(stage.game, record);
                Match(stage.game, options, level, options.seed + i % options.matches).Play();
            }
        });
}

// Keeps the order of the records. The result is empty if the level has no records.
std::vector<Record> OfLevel(const std::vector<Record>& records, int level) {
    std::vector<Record> some;
    std::ranges::copy_if(records, std::back_inserter(some),
                         [&](const Record& record) { return record.level == level; });
    return some;
}

// Takes the field as a pointer to a member, so that it works for numbers and flags alike. A flag
// counts as 0 or 1: if 3 of 4 records are won, the mean of isWon is 0.75.
template<typename Field>
double Mean(const std::vector<Record>& records, Field Record::*field) {
    double sum = 0;
    for (const Record& record : records)
        sum += double(record.*field);
    // Without records the mean is 0, which avoids a division by zero, for example for the health
    // left if no match was won.
    return records.empty() ? 0 : sum / double(records.size());
}

double GetWon(const std::vector<Record>& records) {
    return 100 * Mean(records, &Record::isWon);
}

// Levels after the story shall be unlike each other, so only their mean has a goal.
std::string GetGoal(int level) {
    // The last entry of Goals marks the end of the story. Its own level still has a goal, while
    // the next one gets an empty cell.
    const bool isInStory = level <= int(Goals[std::size(Goals) - 1].level);
    return isInStory ? std::to_string(std::lround(At(Goals, level, &Goal::won))) : "";
}

void PrintSetups(const Options& options, const std::vector<Record>& all) {
    // The setups and the localized tank names come from the game's managers, so a game must exist
    // while they are read.
    const Stage stage;
    std::puts(
        "| level | opponent | weapons in order | weapon level | health | damage factor | hits, % | misses by "
        "| won, % |");
    std::puts("|---|---|---|---|---|---|---|---|---|");
    for (const int level : options.levels) {
        const LevelSetup& setup = DebugMatch::ChooseLevel(level);
        const std::vector<EnemyAggressivenessData>& rows = setup.enemyAggressiveness;
        std::vector<std::string> weapons;
        // Lists each weapon once, in the order of its first row: rows with A, B, A give "A, B".
        for (const EnemyAggressivenessData& row : rows)
            if (const std::string name(NameOf(row.weaponType)); std::ranges::count(weapons, name) == 0)
                weapons.push_back(name);
        std::printf(
            "| %d | %s | ", level,
            ContentManager::Instance().GetTankByType(setup.EnemyTankType)->GetTankNameLocalization().c_str());
        // The comparison of addresses finds the first element, which gets no comma before it.
        for (const std::string& weapon : weapons)
            std::printf("%s%s", &weapon == &weapons.front() ? "" : ", ", weapon.c_str());
        // Needs at least one row of aggressiveness. Weapon level and hits are those of the first
        // row only.
        std::printf(" | %d | %g | %g | %g |", rows.front().weaponLevel, setup.GetTankHp(),
                    setup.GetDamageMultiplier(), rows.front().minSuccessfulValue);
        // Shows at most the first four rows. An error of 5000 is printed as 2, because MissUnit is
        // 2500.
        for (std::size_t i = 0; i < std::min<std::size_t>(rows.size(), 4); ++i)
            std::printf(" %g", rows[i].shootPositionError / MissUnit);
        std::printf(" | %.0f |\n", GetWon(OfLevel(all, level)));
    }
}

void PrintMeasures(const Options& options, const std::vector<Record>& all) {
    std::puts(
        "\n| level | won, % | wanted, % | shots | seconds | health left after a win, % "
        "| player's hits, % | bot's hits, % | matches with a hit of the bot, % | matches |");
    std::puts("|---|---|---|---|---|---|---|---|---|---|");
    const auto print = [](const std::string& name, const std::string& wanted,
                          const std::vector<Record>& records) {
        std::vector<Record> won;
        // The health left is averaged over won matches only, because lost ones would pull it down.
        std::ranges::copy_if(records, std::back_inserter(won), &Record::isWon);
        // Dividing mean hits by mean shots gives all hits divided by all shots, so long matches
        // weigh more. One hit in 2 shots and 6 in 8 give 70 percent, not the 62.5 that the mean of
        // both shares would be.
        const double shots = Mean(records, &Record::shots);
        const double botShots = Mean(records, &Record::botShots);
        const auto hurt = std::ranges::count_if(records, [](const Record& record) { return record.botHits; });
        std::printf("| %s | %.0f | %s | %.1f | %.0f | %.0f | %.0f | %.0f | %.0f | %zu |\n", name.c_str(),
                    GetWon(records), wanted.c_str(), shots, Mean(records, &Record::seconds),
                    100 * Mean(won, &Record::healthLeft), 100 * Mean(records, &Record::hits) / shots,
                    100 * Mean(records, &Record::botHits) / botShots,
                    100 * double(hurt) / double(records.size()), records.size());
    };
    for (const int level : options.levels)
        print(std::to_string(level), GetGoal(level), OfLevel(all, level));
    // With a single level, this row would only repeat the one above.
    if (options.levels.size() > 1)
        print("mean", "", all);
}

void PrintCups(const Options& options, const std::vector<Record>& all) {
    std::puts("| cup | won, % | wanted, % | shots | seconds | matches |\n|---|---|---|---|---|---|");
    // Tournaments are numbered from 1, hence the index cup - 1. OfLevel works here too, because
    // Match stores the number of the tournament in Record::level.
    for (const int cup : options.levels) {
        const std::vector<Record> records = OfLevel(all, cup);
        std::printf("| %d | %.0f | %.0f | %.1f | %.0f | %zu |\n", cup, GetWon(records), Cups[cup - 1].won,
                    Mean(records, &Record::shots), Mean(records, &Record::seconds), records.size());
    }
}

void PrintWishes(const Options& options, const std::vector<Record>& all) {
    // Must outlive the reference to the tank, which belongs to the game's templates.
    Stage stage;
    const auto& tank = stage.game.templates.Get("FightingTank").Get<Tank>();
    std::puts("| level | health | damage factor | won with it, % | wanted, % | factor for that |");
    std::puts("|---|---|---|---|---|---|");
    for (const int level : options.levels) {
        const float health = DebugMatch::ChooseLevel(level).GetTankHp(),
                    factor = DebugMatch::ChooseLevel(level).GetDamageMultiplier();
        const std::vector<Record> records = OfLevel(all, level);
        const Wish wish(records, health, factor, tank);
        const double wanted = At(Goals, level, &Goal::won);
        // Goals are percentages, but Wish works with shares: a goal of 60 is passed as 0.6, and
        // the share from GetWon is multiplied by 100.
        std::printf("| %d | %g | %g | %.0f | %.0f | %.2f |\n", level, health, factor,
                    100 * wish.GetWon(factor), wanted, wish.FindFactor(wanted / 100));
    }
}

// Returns the number of levels in the story, and that of all levels. Counts in another process, because this
// one must not open a window before it starts those that play.
std::vector<int> CountLevels() {
    // Run relies on the order of the two records: first the story, then all levels.
    return RecordInProcesses<int>(
        1,
        [](int, const auto& record) {
            const Stage stage;
            record(StoryManager::Instance().CalculateMaxLevels());
            record(DebugMatch::CountLevels());
        });
}

int Run(const Words& words) {
    const std::vector<int> counts = CountLevels();
    const Options options = Options::Read(words, counts.at(0), counts.at(1));
    // Asked first, so that --pace together with --cups times tournaments. Match itself looks at
    // isCup to choose what it plays.
    if (options.isPace)
        return Pace::Print(WatchAll(options)), 0;
    const std::vector<Record> records = PlayAll(options);
    if (options.isCup)
        return PrintCups(options, records), 0;
    if (options.isWish)
        return PrintWishes(options, records), 0;
    PrintSetups(options, records);
    PrintMeasures(options, records);
    return 0;
}

}

int main(int count, char* arguments[]) {
    return RunTool(count, arguments, Options::Help, Run);
}
