#pragma once

#include "engine/render/Pixels.h"

#include <filesystem>

namespace engine {

/// Pixels in a file that is read ten times as fast as a PNG. The atlas tool writes it, the game reads it.
/// Empty if the file is missing or damaged.
Pixels ReadPacked(const std::filesystem::path& file);
bool WritePacked(const Pixels& pixels, const std::filesystem::path& file);

}
