#pragma once

#include "engine/core/Instantiate.h"
#include "tests/EngineTest.h"
#include "tests/UnseenWindow.h"
#include "tools/Folders.h"

#include <filesystem>

namespace engine {

/// Starts the game like a player does, as often as it takes, with the same saved data.
class GameRunTest : public testing::Test, protected LogCapture {
protected:
    // A killed process with the same id may have left its data.
    GameRunTest() { std::filesystem::remove_all(folder); }
    ~GameRunTest() override { std::filesystem::remove_all(folder); }

    /// A run of the game. The next one begins when this one has ended.
    struct Run {
        /// The player has agreed to our papers before, and seen the opening film.
        explicit Run(const std::string& folder)
            : game(ContentFolder, AtlasFolder, FontFolder, {{480, 270}, {}},
                   {.dataFolder = folder, .server = Nowhere}) {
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

        /// The same, but nobody watches: much faster.
        void Play(double seconds) {
            for (double time = 0; time < seconds; time += Time::LongestFrame / 2) {
                game.loop.Advance(Time::LongestFrame / 2);
                game.device.store.Commit();
            }
        }

        static constexpr double Frame = 1 / 60.0;
        static constexpr auto Nowhere = "http://127.0.0.1:9";  // Somebody may run a server on this machine.
        Game game;
    };

    const UnseenWindow window{480, 270};
    const std::string folder = std::filesystem::temp_directory_path() / ("run" + std::to_string(getpid()));
};

}
