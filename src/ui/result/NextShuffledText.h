#pragma once

#include <string>
#include <vector>

namespace GameFlow {

/// Returns one of up to 31 text keys, like a shuffled playlist: in random order, about equally often, and
/// never the same key twice in a row. The device saves which keys have come.
std::string NextShuffledText(const std::vector<std::string>& keys);

}
