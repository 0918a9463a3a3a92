#pragma once

#include <string>
#include <vector>

namespace GameFlow {

/// Returns one of up to 31 keys at random. No key comes again before all others have come, even if the game
/// was restarted meanwhile.
std::string NextShuffledText(const std::vector<std::string>& keys);

}
