/*
 * Turns the command line into Options. Read looks up each word in one of two tables: switches
 * stand alone, while the others take the next word as their value. The small readers before it
 * check and convert such values. An unknown option, a missing value or one that a reader refuses
 * throws std::invalid_argument, so the caller never gets half-read options. The folder for saving
 * is chosen last, since it depends on what else was given.
 */
#include "app/Options.h"

#include <charconv>
#include <cstdio>
#include <cstdlib>
#include <functional>
#include <map>
#include <pwd.h>
#include <stdexcept>
#include <unistd.h>

namespace app {

// This text is kept by hand: a new option in the tables of Read needs a line here too.
const char* const Options::Help = R"(Tanks for Tea

    --show TEMPLATE       shows one template instead of the game; the name alone does the same
    --picture FILE.png    draws a picture instead of opening a window
    --size WxH            size of the window or picture in pixels, such as 2340x1080
    --frames N            ends after N frames, 60 a second. A picture shows the last of them
    --tap X,Y             for pictures: taps this pixel, and then plays N frames more. Can be repeated
    --notch N             leaves N pixels free at the left and right, as on devices with a notch
    --set KEY=NUMBER      stores a number before the start, such as coins=12480. Can be repeated
    --language NAME       language of the texts, such as de
    --longer              makes all texts a third longer, to test the space for other languages

    --data FOLDER         folder for all that the game saves, instead of ~/.local/share/tanks-for-tea. Two games
                          at the same time need different ones. Without it, --show and --picture save nothing
    --server ADDRESS      server for online matches
    --remote FILE         file or address with remote settings, such as {"battleCountUnlockOnlineMode": 3}
    --device ID           id of this device, instead of its usual one
    --offline             plays as if there were no network
    --developer           shows the square that opens the panel with cheats
    --help                shows this list
)";

namespace {

// Reads two numbers from 0 on, with an "x" or a comma between them. Throws for any other text.
engine::Vec2 ReadPair(const std::string& text) {
    engine::Vec2 pair;
    char rest = 0;
    // The last %c catches whatever follows the second number: 2340x1080 gives 2 results, but
    // 2340x1080p gives 3 and is refused. The skipped separator isn't counted.
    if (std::sscanf(text.c_str(), "%f%*[x,]%f%c", &pair.x, &pair.y, &rest) != 2 || pair.x < 0 || pair.y < 0)
        throw std::invalid_argument("expected two numbers instead of \"" + text + "\"");
    return pair;
}

float ReadNumber(const std::string& text) {
    char* end = nullptr;
    const float number = std::strtof(text.c_str(), &end);
    // An empty text needs its own test, because strtof stops at its end and returns 0, as if all
    // were well. The range is written with ! so that NaN fails too. The upper limit also keeps the
    // number small enough for the conversion to int in --frames.
    if (text.empty() || *end || !(number >= 0 && number < 1e6f))
        throw std::invalid_argument("expected a number instead of \"" + text + "\"");
    return number;
}

engine::Vec2 ReadSize(const std::string& text) {
    const engine::Vec2 size = ReadPair(text);
    // Only sizes need at least 1: --tap uses ReadPair directly, as 0,0 is a pixel too.
    if (size.x < 1 || size.y < 1 || size.x > 8192 || size.y > 8192)
        throw std::invalid_argument("the size must be from 1x1 to 8192x8192 pixels, not " + text);
    return size;
}

std::pair<std::string, int> ReadEntry(const std::string& text) {
    // Without "=", find returns npos, and adding 1 wraps round to 0. So start is 0 without "=", 1
    // with an empty key and at least 2 for a proper entry: coins=12480 gives 6, and the key is the
    // first 5 characters.
    const std::size_t start = text.find('=') + 1;
    const char* end = text.data() + text.size();
    int number = 0;
    const auto [rest, error] = std::from_chars(text.data() + start, end, number);
    // Numbers too large for an int set error, and text after the number, as in 12a, leaves rest
    // before the end. Negative numbers are accepted.
    if (start < 2 || error != std::errc() || rest != end)
        throw std::invalid_argument(
            "expected KEY=NUMBER, with a whole number up to 2147483647, instead of \"" + text + "\"");
    return {text.substr(0, start - 1), number};
}

// Returns the address of the server with http. Some people write ws:// instead, or nothing.
std::string ReadAddress(const std::string& text) {
    if (!text.empty() && text.find("://") == std::string::npos)
        return "http://" + text;
    return text.starts_with("ws://") || text.starts_with("wss://") ? "http" + text.substr(2) : text;
}

}

// Some services and containers set no HOME. An XDG_DATA_HOME that is empty or relative doesn't count.
std::string Options::GetOwnFolder() {
    if (const char* data = std::getenv("XDG_DATA_HOME"); data && *data == '/')
        return std::string(data) + "/tanks-for-tea";
    std::string home = std::getenv("HOME") ? std::getenv("HOME") : "";
    // The user database is asked only if HOME is missing or empty. It returns null for a user
    // without an entry; home then stays empty.
    if (const passwd* user = home.empty() ? getpwuid(getuid()) : nullptr)
        home = user->pw_dir;
    return home + "/.local/share/tanks-for-tea";
}

Options Options::Read(const std::vector<std::string>& arguments) {
    Options options;
    // The functions in both tables write to options by reference, so they must not be used after
    // Read returns.
    const std::map<std::string, std::function<void()>> switches = {
        {"--longer", [&] { options.isLonger = true; }},
        {"--offline", [&] { options.device.reachability = engine::Reachability::None; }},
        {"--developer", [&] { options.device.isDeveloper = true; }},
        {"--help", [&] { options.wantsHelp = true; }},
    };
    // If an option is repeated, the last value counts, except for --tap and --set, which collect
    // theirs.
    const std::map<std::string, std::function<void(const std::string&)>> values = {
        {"--show", [&](const std::string& value) { options.show = value; }},
        {"--picture", [&](const std::string& value) { options.picture = value; }},
        {"--size", [&](const std::string& value) { options.size = ReadSize(value); }},
        {"--frames", [&](const std::string& value) { options.frames = int(ReadNumber(value)); }},
        {"--tap", [&](const std::string& value) { options.taps.push_back(ReadPair(value)); }},
        {"--set", [&](const std::string& value) { options.saved.push_back(ReadEntry(value)); }},
        {"--language", [&](const std::string& value) { options.device.language = value; }},
        {"--notch", [&](const std::string& value) { options.notch = ReadNumber(value); }},
        {"--data", [&](const std::string& value) { options.device.dataFolder = value; }},
        {"--server", [&](const std::string& value) { options.device.server = ReadAddress(value); }},
        {"--remote", [&](const std::string& value) { options.device.remoteConfig = value; }},
        {"--device", [&](const std::string& value) { options.device.id = value; }},
    };
    for (std::size_t i = 0; i < arguments.size(); ++i) {
        const std::string& word = arguments[i];
        // An empty argument also ends up here, and has the same effect as naming no template.
        if (!word.starts_with('-')) {
            options.show = word;
        } else if (const auto found = switches.find(word); found != switches.end()) {
            found->second();
        } else if (const auto found = values.find(word); found != values.end()) {
            // Moves on to the value, so that the loop doesn't take it for an option. The value
            // isn't looked up, so it may begin with a dash.
            if (++i == arguments.size())
                throw std::invalid_argument(word + " needs a value");
            found->second(arguments[i]);
        } else {
            // Also happens after --help, which only sets a flag and doesn't end the reading.
            throw std::invalid_argument(word + " is no option; --help lists all options");
        }
    }
    // Without a data folder nothing is saved: pictures and single templates must not change the progress.
    if (options.device.dataFolder.empty() && options.picture.empty() && options.show.empty())
        options.device.dataFolder = GetOwnFolder();
    return options;
}

}
