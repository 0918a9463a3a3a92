/*
 * Starts two games as separate processes that play against each other through a server, and judges
 * whether their reports agree. The same program has both roles: with --player it plays as one side
 * and reports on its standard output, otherwise PlayBoth starts the server, a relay if wanted, and
 * the players. Each player's output is read in its own thread and handed to one Comparison. The
 * exit code is 0 only if both players finish well and the comparison is good.
 */
#include "tools/duel/Comparison.h"
#include "tools/duel/Player.h"
#include "tools/duel/Process.h"
#include "tools/Folders.h"
#include "tools/Tool.h"

#include <cstdio>
#include <filesystem>
#include <mutex>
#include <sstream>
#include <thread>
#include <unistd.h>

namespace {

constexpr const char* Help =
    R"(Lets two games play online matches against each other, and compares what happens on the two devices:
    duel                   plays one match in real time
    --matches 100          the number of matches
    --speed 10             plays ten times as fast
    --slow                 one game draws only 30 frames a second, some of them late
    --bad                  the other game has a bad network
    --weapons              fires all weapons in order, with tanks that have very much health
    --weapon Napalm,Drill  fires only these weapons
    --rounds 30            ends a match after this many rounds
    --kill 3               kills the server in this round
    --server ADDRESS       uses a server that is already running
    --other PROGRAM        the other game runs this program, for example build/release/duel
    --log                  prints everything that the games report
    --steps                compares each step of a shot, to find where the games begin to differ
)";

struct Options {
    std::vector<std::string> passed;  // The options that both players get.
    std::string server;
    std::string other;   // The program of the second game. If empty, both run this one.
    std::string player;  // If set, this process is the player with this name, "A" or "B".
    bool isSlow = false;
    bool isBad = false;
    int lastRound = 0;  // If not 0, the server is killed in this round.
    bool isEachWeapon = false;
    GameFlow::PlayerOptions game;
};

Options ReadOptions(const std::vector<std::string>& words) {
    Options options;
    for (std::size_t i = 0; i < words.size(); ++i) {
        const std::string& word = words[i];
        // ReadValue moves i on to the option's value, so the words from first to i are the whole
        // option, such as "--speed 10", and can be passed on together.
        const std::size_t first = i;
        bool isForBoth = true;
        if (word == "--matches")
            options.game.matches = ReadValue<int>(words, i);
        else if (word == "--speed")
            options.game.speed = ReadValue<double>(words, i);
        else if (word == "--rounds")
            options.game.longest = ReadValue<int>(words, i);
        else if (word == "--seed")
            options.game.seed = ReadValue<unsigned>(words, i);
        else if (word == "--steps")
            options.game.tellsSteps = true;
        else if (word == "--weapons")
            options.isEachWeapon = options.game.isTough = true;
        else if (word == "--weapon") {
            // Splits the names at the commas: "Napalm,Drill" adds two weapons, in this order.
            std::istringstream names(ReadValue<std::string>(words, i));
            for (std::string name; std::getline(names, name, ',');)
                options.game.weapons.push_back(ToValue<GameFlow::WeaponType>(name));
            options.isEachWeapon = options.game.isTough = true;
        } else {
            // These options concern only one player or the process that starts both, so they
            // aren't passed on as they are. PlayBoth itself hands over --player, --server and
            // --data, and adds --slow for B.
            isForBoth = false;
            if (word == "--slow")
                options.isSlow = true;
            else if (word == "--bad")
                options.isBad = true;
            else if (word == "--kill")
                options.lastRound = ReadValue<int>(words, i);
            else if (word == "--server")
                options.server = ReadValue<std::string>(words, i);
            else if (word == "--other")
                options.other = ReadValue<std::string>(words, i);
            else if (word == "--player")
                options.player = ReadValue<std::string>(words, i);
            else if (word == "--data")
                options.game.data = ReadValue<std::string>(words, i);
            else
                throw WrongWords();
        }
        if (isForBoth)
            options.passed.insert(options.passed.end(), words.begin() + long(first),
                                  words.begin() + long(i) + 1);
    }
    return options;
}

int PlayOne(Options options) {
    const bool isFirst = options.player == "A";
    options.game.name = options.player;
    options.game.server = options.server;
    options.game.isSlow = options.isSlow;
    // Gives the two players different seeds although both get the same option: with --seed 7, A
    // uses 15 and B uses 14. No other value of --seed leads to the same pair.
    options.game.seed = options.game.seed * 2 + isFirst;
    // When weapons are fired in order, the two sides begin at different places of the order.
    if (options.isEachWeapon)
        options.game.firstWeapon = isFirst ? 0 : 50;
    // Into a pipe, standard output would be buffered in large blocks. Flushing each line lets
    // PlayBoth see a turn when it happens, which --kill depends on.
    std::setvbuf(stdout, nullptr, _IOLBF, 0);
    if (engine::Log::isQuiet && !std::freopen("/dev/null", "w", stderr))
        return 1;
    try {
        GameFlow::Player(options.game).Play();
        return 0;
    } catch (const std::exception& error) {
        // Comparison prints lines that start with "error" together with the name of the player, so
        // the message reaches the user even without --log.
        std::printf("error %s\n", error.what());
        return 1;
    }
}

/// A server process, to which other processes connect.
struct Listener {
    // Empty if there is no process of our own, as with --server, and then only the address is
    // used.
    std::unique_ptr<Process> process;
    std::string address;
};

// Starts a server process, and waits until it has printed its port.
Listener Listen(const std::vector<std::string>& command) {
    Listener listener{std::make_unique<Process>(command), {}};
    std::string line;
    // No line at all means that the process has ended or closed its output before it was ready.
    if (!listener.process->ReadLine(line))
        throw std::runtime_error(command.front() + " does not start");
    // The port is the last word of the line. It has to be read from there, because port 0 lets the
    // system choose a free one.
    listener.address = "http://127.0.0.1:" + line.substr(line.rfind(' ') + 1);
    return listener;
}

int PlayBoth(const Options& options) {
    // The path of the running program itself, so that the players run the same build wherever the
    // tool was called from.
    const std::string program = std::filesystem::read_symlink("/proc/self/exe");
    const std::filesystem::path root = engine::ContentFolder.parent_path();
    Listener server{nullptr, options.server};
    if (server.address.empty())
        server = Listen({root / "serve", "--port", "0", "--host", "127.0.0.1"});
    // Without --bad the relay is just another name for the server's address. With it, only B
    // connects through the relay, while A stays directly connected.
    Listener relay{nullptr, server.address};
    if (options.isBad)
        relay = Listen({"node", root / "server/relay.js", "--port", "0", "--every", "45", "--speed",
                        std::to_string(options.game.speed), "--to",
                        server.address.substr(server.address.rfind('/') + 1)});
    // The process id keeps several duels at the same time apart. Below it each player has a folder
    // of its own, so they don't share saved data.
    const std::filesystem::path data =
        std::filesystem::temp_directory_path() / ("duel" + std::to_string(getpid()));
    // Guards everything that both reading threads touch: the comparison, isGood, the server
    // process and the printed lines.
    std::mutex mutex;
    Comparison comparison;
    bool isGood = true;
    const auto play = [&](int number, const std::string& game) {
        const std::string name = number == 0 ? "A" : "B";
        std::vector<std::string> command = {
            game,     "--player", name, "--server", number == 0 ? server.address : relay.address,
            "--data", data / name};
        command.insert(command.end(), options.passed.begin(), options.passed.end());
        // Only B, the game with number 1, is slowed down, so a slow device meets a fast one.
        if (options.isSlow && number == 1)
            command.emplace_back("--slow");
        if (!engine::Log::isQuiet)
            command.emplace_back("--log");
        Process process(command);
        // Waits for a line without holding the lock, so a silent player doesn't block the other.
        // The loop ends when the player closes its output.
        for (std::string line; process.ReadLine(line);) {
            const std::lock_guard lock(mutex);
            comparison.Add(number, line);
            // The space at the end keeps round 3 from matching "turn 30". The second player's line
            // for this round finds the pointer already empty, and resetting it again does nothing.
            if (options.lastRound > 0 && line.starts_with("turn " + std::to_string(options.lastRound) + ' '))
                server.process.reset();
            if (!engine::Log::isQuiet)
                std::printf("%s %s\n", name.c_str(), line.c_str());
        }
        // Called before locking, so the other thread can go on reading if this has to wait.
        const bool hasFinished = process.Finish();
        const std::lock_guard lock(mutex);
        isGood &= hasFinished;
    };
    // B runs in a second thread and A in this one. The thread uses local variables of this
    // function by reference, so it has to be joined before they are read or go out of scope.
    std::thread other(play, 1, options.other.empty() ? program : options.other);
    play(0, program);
    other.join();
    std::filesystem::remove_all(data);
    // Report stands first, so its results are printed even if a player has failed.
    return comparison.Report(options.isEachWeapon) && isGood ? 0 : 1;
}

int Run(const Words& words) {
    const Options options = ReadOptions(words);
    // A player name is what PlayBoth gives to the processes it starts, so these play instead of
    // starting further ones.
    return options.player.empty() ? PlayBoth(options) : PlayOne(options);
}

}

int main(int count, char* arguments[]) {
    return RunTool(count, arguments, Help, Run);
}
