#pragma once

#include <filesystem>
#include <functional>
#include <string>
#include <vector>

namespace engine {
class Game;
}

namespace app {

/// Reads the command line, opens a window, starts the game or shows a template, and plays until the player
/// closes the window. With --picture, draws a picture instead. Returns the exit code for main().
int Run(const std::vector<std::string>& arguments, const std::function<void(engine::Game&)>& startGame,
        const std::vector<std::filesystem::path>& moreTemplates = {});

}
