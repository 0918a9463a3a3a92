#pragma once

#include "engine/core/Vec2.h"
#include "engine/device/DeviceOptions.h"

#include <string>
#include <utility>
#include <vector>

namespace app {

/// The options from the command line.
struct Options {
    static const char* const Help;

    std::string show = {};  ///< Template that is shown instead of the game.
    engine::Vec2 size = {1920, 1080};
    float notch = 0;           ///< Pixels that stay free at the left and right.
    std::string picture = {};  ///< If set, saves a screenshot into this file instead of opening a window.
    /// Number of frames to play. 0 means 60 for a screenshot, otherwise until the player closes the game.
    int frames = 0;
    std::vector<engine::Vec2> taps = {};
    bool isLonger = false;  ///< If true, all texts are a third longer, to test the space for them.
    std::vector<std::pair<std::string, int>> saved = {};  ///< Stored before the start.
    bool wantsHelp = false;
    engine::DeviceOptions device = {};

    /// Folder for the player's progress, unless --data names another one.
    static std::string GetOwnFolder();

    /// Reads the command line. Throws std::invalid_argument if an option is unknown or lacks its value.
    static Options Read(const std::vector<std::string>& arguments);
};

}
