#pragma once

#include "tools/sounds/Signal.h"

#include <filesystem>
#include <string>

namespace sounds {

/// Writes an Ogg file with a quality from -1 to 10. "recipe" is the checksum of the sound's recipe, which the
/// file also contains. The same sound always gives the same bytes.
void Write(const std::filesystem::path& file, const Sound& sound, double quality, const std::string& recipe);

Sound Read(const std::filesystem::path& file);

/// Returns the checksum of the recipe from which a file was made, or an empty text if there is no such file.
std::string ReadRecipe(const std::filesystem::path& file);

}
