#pragma once

#include "tools/sounds/Signal.h"

#include <filesystem>
#include <string>
#include <utility>
#include <vector>

namespace sounds {

/// Draws each sound: its frequencies from 40 Hz at the bottom to 16 kHz at the top, with dotted lines at 100,
/// 1000 and 10000 Hz, and its loudness below.
void DrawSheet(const std::filesystem::path& png, const std::vector<std::pair<std::string, Sound>>& sounds);

}
