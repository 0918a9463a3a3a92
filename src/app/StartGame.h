#pragma once

namespace engine {
class Game;
}

namespace app {

/// Starts everything that the template Main contains. In the version for developers, also adds the panel with
/// cheats and the switches of content/developer/.
void StartGame(engine::Game& game);

}
