#pragma once

#include "engine/render/Pixels.h"

#include <filesystem>

namespace engine {

/// A format that loads ten times as fast as PNG. tools/atlas writes such files, the game reads them.
/// ReadPacked returns empty pixels if the file is missing or damaged.
Pixels ReadPacked(const std::filesystem::path& file);
bool WritePacked(const Pixels& pixels, const std::filesystem::path& file);

}
