#pragma once

#include <string>
#include <vector>

namespace GameFlow {

/// The next one of some texts. Each comes once before the first one comes again, whenever the game was
/// started.
std::string DealLine(const std::vector<std::string>& keys);

}
