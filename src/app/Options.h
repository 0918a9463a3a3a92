#pragma once

#include "engine/core/Vec2.h"
#include "engine/device/DeviceOptions.h"

#include <string>
#include <vector>

namespace app {

/// What the command line says about how to start.
struct Options {
    static const char* const Help;

    std::string show = {};  ///< A template to be shown instead of the game.
    engine::Vec2 size = {1920, 1080};
    float notch = 0;
    std::string picture = {};  ///< A file to draw into instead of a window.
    int frames = 0;            ///< 0: until the player ends the game, or 60 for a picture.
    std::vector<engine::Vec2> taps = {};
    bool isLonger = false;
    std::vector<std::string> saved = {};  ///< Like "coins=300".
    bool wantsHelp = false;
    engine::DeviceOptions device = {};

    /// Where the player's progress is kept unless --data names another place.
    static std::string GetOwnFolder();

    /// Throws std::invalid_argument if an option is unknown or lacks its value.
    static Options Read(const std::vector<std::string>& arguments);
};

}
