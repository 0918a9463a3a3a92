#include "engine/device/Files.h"

#include <benchmark/benchmark.h>
#include <SDL.h>

#include <cstdlib>
#include <filesystem>

namespace app {
namespace {

// From the player's tap on the game's icon to the first frame and the end of the program, without a graphics
// chip. With the files in the disk cache it should be at most 0.5 s.
void Start(benchmark::State& state) {
    const std::filesystem::path game = engine::Files::GetProgramFolder() + "/tanks";
    const std::filesystem::path data = std::filesystem::temp_directory_path() / "benchmark-start";
    const std::string command =
        "SDL_VIDEODRIVER=offscreen '" + game.string() + "' --frames 1 --data '" + data.string() + "'";
    for ([[maybe_unused]] auto _ : state)
        if (std::system(command.c_str()) != 0)
            return state.SkipWithError("the game does not start");
    std::filesystem::remove_all(data);
}
BENCHMARK(Start)->Unit(benchmark::kMillisecond)->UseRealTime();

}
}
