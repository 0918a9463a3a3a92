#pragma once

#include "tools/sounds/Signal.h"

#include <filesystem>
#include <string>

namespace sounds {

/// Writes an Ogg file that says from which recipe it was made. The same sound gives the same bytes.
void Write(const std::filesystem::path& file, const Sound& sound, double quality, const std::string& recipe);

Sound Read(const std::filesystem::path& file);

/// What Write has noted about the recipe; empty if there is no such file.
std::string ReadRecipe(const std::filesystem::path& file);

}
