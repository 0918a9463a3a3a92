#pragma once

#include <string>
#include <vector>

namespace GameFlow {

/// One of up to 31 texts, at random. All come before one comes again, whenever the game was started.
std::string DealLine(const std::vector<std::string>& keys);

}
