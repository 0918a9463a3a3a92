#pragma once

#include <string>

namespace engine {
class Game;
}

namespace app {

/// Adds any template to the game in such a way that it can be seen.
void ShowTemplate(engine::Game& game, const std::string& name);

}
