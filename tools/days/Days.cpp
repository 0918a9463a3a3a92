/*
 * Lets simulated newcomers play several days and prints their average progress per day, and after
 * how many matches they reach certain goals. PlayAll spreads the players over processes, each of
 * which sends one Evening per player and day back to the main process, where Print evaluates them.
 * A Player keeps its data folder and diary for all days, while the game is created anew for each
 * sitting, as if the app had been closed in between.
 */
#include "engine/core/Instantiate.h"
#include "engine/core/Log.h"
#include "engine/Game.h"
#include "engine/render/Window.h"
#include "foundation/DateTime.h"
#include "progress/ProgressManager.h"
#include "tools/Folders.h"
#include "tools/player/Newcomer.h"
#include "tools/Processes.h"
#include "tools/Tool.h"

#include <algorithm>
#include <cstdio>
#include <filesystem>
#include <unistd.h>

using namespace GameFlow;

namespace {

constexpr const char* Help =
    R"(Simulates the first days of new players, who touch the real windows, and prints how far they get:
    days                       one player, ten days with eight matches each; takes some minutes
    days --players 20          twenty players with different random numbers
    days --days 3 --matches 5  three days with five matches each
    --processes 3              the number of players at the same time
    --miss 1.5                 the players miss by 1.5 times as much as the average player
    --seed 1000                simulates other players
The players start the game three times a day: at 9:00, 13:00 and 20:00.
)";

struct Options {
    int players = 1;
    int days = 10;
    int matches = 8;
    int processes = 3;
    int seed = 1;
    double miss = 1;
};

// PlayDay takes one entry for each of its three sittings, so a change of the length needs a change
// there too.
constexpr int Hours[] = {9, 13, 20};
constexpr int MostTanks = 20;

/// A player's progress at the end of a day, which a process sends to the main process.
struct Evening {
    // Only numbers and a fixed array, without pointers, which would mean nothing in another
    // process. Note fills the members by position, so their order must match the list there.
    int player, day, matches, won, coinsEarned, gemsEarned, coins, gems, chests, gifts, missions, tanks;
    int matchesUntilBestWeapon;
    // Index 0 belongs to the second tank. 0 means that the tank hasn't been reached yet.
    int matchesUntilTank[MostTanks];
};

class Player {
public:
    // The process id and the number make the folder unique, so players who run at the same time
    // don't share saved data.
    Player(const Options& options, int number)
        : _options(options),
          _number(number),
          _folder(std::filesystem::temp_directory_path() /
                  ("days" + std::to_string(getpid()) + "-" + std::to_string(number))) {}
    // The folder has to outlive all sittings of the player, because each new game continues from
    // it.
    ~Player() { std::filesystem::remove_all(_folder); }

    Evening PlayDay(int day) {
        for (int sitting = 0; sitting < 3; ++sitting) {
            // The clock is set before Sit creates the game, so the game already starts at the
            // simulated time.
            DateTime::SetNow(DateTime(2030, 5, 1, Hours[sitting], 0, 0, DateTime::Kind::Local).AddDays(day));
            // Splits the matches over three sittings, the earlier ones getting the remainder: 8
            // gives 10 / 3 = 3, 9 / 3 = 3 and 8 / 3 = 2.
            const int count = (_options.matches + 2 - sitting) / 3;
            // Gives each sitting its own seed. Players are 1000 apart and a day takes three seeds,
            // so the seeds of two players don't meet within the first 333 days.
            Sit(count, unsigned(_options.seed + _number * 1000 + day * 3 + sitting));
        }
        // Note leaves the day at 0. Days count from 1 here, as Print expects when it selects
        // evenings.
        _evening.day = day + 1;
        return _evening;
    }

private:
    void Sit(int matches, unsigned seed) {
        engine::Game game(engine::ContentFolder, engine::AtlasFolder, engine::FontFolder, {{480, 270}, {}},
                          {.dataFolder = _folder});
        game.device.store.SetInt("cons", 1);  // Saves that the player has already agreed to the terms.
        engine::Instantiate(game.templates.Get("Main"), game.GetRoot());
        // Half a second of game time passes before the newcomer begins to act.
        for (int frame = 0; frame < 30; ++frame)
            game.Advance(1 / 60.0);
        // The diary belongs to the player and not to this sitting, so one diary accompanies the
        // player through all days.
        Newcomer(game, _diary, seed, {.miss = _options.miss}).PlayMatches(matches);
        // Reads the progress while this sitting's game still exists. Later sittings overwrite the
        // result, so the last one of a day is what PlayDay returns.
        Note();
    }

    void Note() {
        const ProgressManager& progress = ProgressManager::Instance();
        _evening = {_number,
                    0,
                    _diary.matches,
                    _diary.won,
                    _diary.coinsEarned,
                    _diary.gemsEarned,
                    progress.Coins,
                    progress.Gems,
                    _diary.chests,
                    _diary.gifts,
                    _diary.missions,
                    int(progress.GetOpenedTanks().size()),
                    _diary.matchesUntilBestWeapon,
                    {}};
        // Copies at most MostTanks entries, so a longer diary can't write past the array. Entries
        // that the diary lacks stay 0, which means not reached.
        std::ranges::copy_n(_diary.matchesUntilTank.begin(),
                            std::min(std::size_t(MostTanks), _diary.matchesUntilTank.size()),
                            _evening.matchesUntilTank);
    }

    const Options& _options;
    const int _number;
    const std::string _folder;
    Diary _diary;
    Evening _evening = {};
};

std::vector<Evening> PlayAll(const Options& options) {
    return RecordInProcesses<Evening>(
        options.processes,
        [&](int process, const auto& record) {
            if (!std::freopen("/dev/null", "w", stdout))  // Drops the log of the running game.
                _exit(1);
            // Standard output is dropped by now, so errors go to the standard error stream to
            // remain visible.
            engine::Log::onError = [](const std::string& text) {
                std::fprintf(stderr, "%s\n", text.c_str());
            };
            engine::Window window("Days", 480, 270);
            // Each process takes every n-th player. With 20 players and 3 processes, process 0
            // plays 0, 3, ... 18, and process 2 plays 2, 5, ... 17, so no player is played twice.
            for (int number = process; number < options.players; number += options.processes) {
                // Created inside the loop, so the folder of one player is deleted before the next
                // one starts.
                Player player(options, number);
                for (int day = 0; day < options.days; ++day)
                    record(player.PlayDay(day));
            }
        });
}

template<typename Function>
double Mean(const std::vector<Evening>& evenings, int day, const Function& value) {
    double sum = 0, count = 0;
    for (const Evening& evening : evenings)
        if (evening.day == day) {
            sum += value(evening);
            ++count;
        }
    // A day without evenings gives 0 instead of a division by zero.
    return count == 0 ? 0 : sum / count;
}

// Prints after how many matches players reach something, such as their second tank. Players who haven't
// reached it by the last evening count as the slowest.
void PrintMatchesUntil(const char* what, std::vector<int> matches) {
    // 0 stands for "not reached" and would sort as the fastest. 9999 moves it to the end, and
    // print shows it as a dash.
    for (int& count : matches)
        count = count == 0 ? 9999 : count;
    std::ranges::sort(matches);
    const auto print = [](int count) { count == 9999 ? std::printf("     -") : std::printf("%6d", count); };
    std::printf("%-24s", what);
    // Picks from the sorted list without interpolation: of 20 players the values at index 10 and
    // 18, of a single player the same value twice. The list must not be empty.
    print(matches[matches.size() / 2]);
    print(matches[matches.size() * 9 / 10]);
    std::printf("\n");
}

void Print(const Options& options, const std::vector<Evening>& evenings) {
    std::printf(
        "day  matches   won  earned: coins  gems  left: coins  gems  chests  gifts  missions  tanks\n");
    for (int day = 1; day <= options.days; ++day) {
        const auto mean = [&](int Evening::*field) {
            return Mean(evenings, day, [=](const Evening& evening) { return evening.*field; });
        };
        std::printf("%3d %8.1f %5.1f %14.0f %5.0f %12.0f %5.0f %7.1f %6.1f %9.1f %6.1f\n", day,
                    mean(&Evening::matches), mean(&Evening::won), mean(&Evening::coinsEarned),
                    mean(&Evening::gemsEarned), mean(&Evening::coins), mean(&Evening::gems),
                    mean(&Evening::chests), mean(&Evening::gifts), mean(&Evening::missions),
                    mean(&Evening::tanks));
    }
    std::printf("\nMatches until             50 %%  90 %% of the players\n");
    // Takes one value per player from the last day, as the diary's counts are complete only then.
    const auto last = [&](const auto& value) {
        std::vector<int> values;
        for (const Evening& evening : evenings)
            if (evening.day == options.days)
                values.push_back(value(evening));
        return values;
    };
    // Without an evening of the last day, PrintMatchesUntil would read from an empty list.
    if (last([](const Evening& evening) { return evening.day; }).empty())
        return;
    // Tank 2 is at index 0, hence the shift by two. A number above MostTanks + 1 would read past
    // the array.
    for (const int tank : {2, 3, 5, 10})
        PrintMatchesUntil(("tank " + std::to_string(tank)).c_str(),
                          last([=](const Evening& evening) { return evening.matchesUntilTank[tank - 2]; }));
    PrintMatchesUntil("a weapon at level 6",
                      last([](const Evening& evening) { return evening.matchesUntilBestWeapon; }));
}

int Run(const Words& words) {
    Options options;
    for (std::size_t i = 0; i < words.size(); ++i)
        if (words[i] == "--players")
            options.players = ReadValue<int>(words, i);
        else if (words[i] == "--days")
            options.days = ReadValue<int>(words, i);
        else if (words[i] == "--matches")
            options.matches = ReadValue<int>(words, i);
        else if (words[i] == "--processes")
            options.processes = ReadValue<int>(words, i);
        else if (words[i] == "--miss")
            options.miss = ReadValue<double>(words, i);
        else if (words[i] == "--seed")
            options.seed = ReadValue<int>(words, i);
        else
            throw WrongWords();
    // With more processes than players, some would have nobody to play.
    options.processes = std::min(options.processes, options.players);
    Print(options, PlayAll(options));
    return 0;
}

}

int main(int count, char* arguments[]) {
    return RunTool(count, arguments, Help, Run);
}
