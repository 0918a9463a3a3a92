#pragma once

#include <string>

namespace engine {
class Game;
}

namespace app {

/// Puts a template into the game so that it can be seen, whatever it is.
void ShowTemplate(engine::Game& game, const std::string& name);

}
