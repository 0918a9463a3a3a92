#pragma once

#include "engine/core/Instantiate.h"
#include "tests/EngineTest.h"
#include "tests/LocalServer.h"
#include "tests/UnseenWindow.h"
#include "tools/Folders.h"

#include <filesystem>
#include <unistd.h>

namespace engine {

/// Starts the whole game as often as a test needs, always with the same folder of saved data.
class GameRunTest : public testing::Test, protected LogCapture {
protected:
    // An earlier test with the same process id may have been killed and have left this folder.
    GameRunTest() { std::filesystem::remove_all(folder); }
    ~GameRunTest() override { std::filesystem::remove_all(folder); }

    /// One run of the game. Destroy it before the next one is created.
    struct Run {
        /// Creates the game of a player who has already agreed to the terms and seen the opening film.
        explicit Run(const std::string& folder)
            : game(ContentFolder, AtlasFolder, FontFolder, {{480, 270}, {}},
                   {.dataFolder = folder, .server = LocalServer::Nowhere}) {
            game.device.store.SetInt("cons", 1);
            game.device.store.SetInt("was_super_foolish_popup_closed", 1);
        }

        void Start() {
            Instantiate(game.templates.Get("Main"), game.GetRoot());
            Advance(2);
        }
        void Advance(double seconds) {
            for (double time = 0; time < seconds; time += Frame)
                game.Advance(Frame);
        }

        /// Advances the game without drawing it, which is much faster.
        void Play(double seconds) {
            for (double time = 0; time < seconds; time += Time::LongestFrame / 2) {
                game.loop.Advance(Time::LongestFrame / 2);
                game.device.store.Commit();
            }
        }

        static constexpr double Frame = 1 / 60.0;
        Game game;
    };

    const UnseenWindow window{480, 270};
    const std::string folder = std::filesystem::temp_directory_path() / ("run" + std::to_string(getpid()));
};

}
