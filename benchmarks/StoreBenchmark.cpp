#include "engine/device/Store.h"

#include <benchmark/benchmark.h>
#include <filesystem>

namespace engine {

/// Saves at the end of a frame in which one value has changed. It should take at most 0.1 ms.
static void SaveKey(benchmark::State& state) {
    const std::string folder = std::filesystem::temp_directory_path() / "benchmark-store";
    {
        Store store(folder);
        for (int i = 0; i < 500; ++i)
            store.SetInt("value" + std::to_string(i), i);
        int coins = 0;
        for ([[maybe_unused]] auto frame : state) {
            store.SetInt("coins", ++coins);
            store.Commit();
        }
    }
    std::filesystem::remove_all(folder);
}
BENCHMARK(SaveKey)->Unit(benchmark::kMillisecond);

}
