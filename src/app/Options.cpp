#include "app/Options.h"

#include <cstdio>
#include <cstdlib>
#include <functional>
#include <map>
#include <stdexcept>

namespace app {

const char* const Options::Help = R"(Tanks for Tea

    --show TEMPLATE       opens one template by itself; the name alone does the same
    --picture FILE.png    draws a picture instead of opening a window
    --size WxH            size of the window or picture in pixels, like 2340x1080
    --frames N            ends after so many frames, 60 a second; then a picture is drawn
    --tap X,Y             touches that pixel then and goes on; can stand there several times
    --notch N             pixels that the phone covers at the left and right
    --set KEY=NUMBER      saves a number first, like coins=12480; can stand there several times
    --language NAME       speaks that language, like de
    --longer              makes all texts a third longer, like other languages do

    --data FOLDER         where the player's progress is kept
    --server ADDRESS      the server for matches with friends
    --remote FILE         settings tuned from afar, like {"battleCountUnlockOnlineMode": 3}; an address works too
    --device ID           plays as another device: two games on one machine need two
    --offline             plays as if there were no network
    --developer           shows the square that opens the panel with cheats
    --help                shows this list
)";

namespace {

// Reads two positive numbers with an "x" or a comma between them.
engine::Vec2 ReadPair(const std::string& text) {
    engine::Vec2 pair;
    char rest = 0;
    if (std::sscanf(text.c_str(), "%f%*[x,]%f%c", &pair.x, &pair.y, &rest) != 2 || pair.x < 0 || pair.y < 0)
        throw std::invalid_argument("expected two numbers instead of \"" + text + "\"");
    return pair;
}

float ReadNumber(const std::string& text) {
    char* end = nullptr;
    const float number = std::strtof(text.c_str(), &end);
    if (text.empty() || *end || !(number >= 0 && number < 1e6f))
        throw std::invalid_argument("expected a number instead of \"" + text + "\"");
    return number;
}

engine::Vec2 ReadSize(const std::string& text) {
    const engine::Vec2 size = ReadPair(text);
    if (size.x < 1 || size.y < 1 || size.x > 8192 || size.y > 8192)
        throw std::invalid_argument("a screen cannot be " + text + " pixels large");
    return size;
}

// The server is reached through http, but some people write ws://.
std::string ReadAddress(const std::string& text) {
    return text.starts_with("ws://") || text.starts_with("wss://") ? "http" + text.substr(2) : text;
}

}

std::string Options::GetOwnFolder() {
    if (const char* data = std::getenv("XDG_DATA_HOME"))
        return std::string(data) + "/tanks-for-tea";
    const char* home = std::getenv("HOME");
    return home ? std::string(home) + "/.local/share/tanks-for-tea" : "";
}

Options Options::Read(const std::vector<std::string>& arguments) {
    Options options;
    const std::map<std::string, std::function<void()>> switches = {
        {"--longer", [&] { options.isLonger = true; }},
        {"--offline", [&] { options.device.reachability = engine::Reachability::None; }},
        {"--developer", [&] { options.device.isDeveloper = true; }},
        {"--help", [&] { options.wantsHelp = true; }},
    };
    const std::map<std::string, std::function<void(const std::string&)>> values = {
        {"--show", [&](const std::string& value) { options.show = value; }},
        {"--picture", [&](const std::string& value) { options.picture = value; }},
        {"--size", [&](const std::string& value) { options.size = ReadSize(value); }},
        {"--frames", [&](const std::string& value) { options.frames = int(ReadNumber(value)); }},
        {"--tap", [&](const std::string& value) { options.taps.push_back(ReadPair(value)); }},
        {"--set", [&](const std::string& value) { options.saved.push_back(value); }},
        {"--language", [&](const std::string& value) { options.device.language = value; }},
        {"--notch", [&](const std::string& value) { options.notch = ReadNumber(value); }},
        {"--data", [&](const std::string& value) { options.device.dataFolder = value; }},
        {"--server", [&](const std::string& value) { options.device.server = ReadAddress(value); }},
        {"--remote", [&](const std::string& value) { options.device.remoteConfig = value; }},
        {"--device", [&](const std::string& value) { options.device.id = value; }},
    };
    for (std::size_t i = 0; i < arguments.size(); ++i) {
        const std::string& word = arguments[i];
        if (!word.starts_with('-')) {
            options.show = word;
        } else if (const auto found = switches.find(word); found != switches.end()) {
            found->second();
        } else if (const auto found = values.find(word); found != values.end()) {
            if (++i == arguments.size())
                throw std::invalid_argument(word + " needs a value");
            found->second(arguments[i]);
        } else {
            throw std::invalid_argument(word + " is no option; --help lists them");
        }
    }
    // Pictures and single templates must not change the player's progress.
    if (options.device.dataFolder.empty() && options.picture.empty() && options.show.empty())
        options.device.dataFolder = GetOwnFolder();
    return options;
}

}
