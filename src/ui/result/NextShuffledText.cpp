#include "ui/result/NextShuffledText.h"

#include "engine/core/Random.h"
#include "foundation/Saved.h"

namespace GameFlow {

// Saves one bit for each key that was returned, under the name of the first key. After the last missing key,
// only the bit of that key stays set, so that the same key doesn't come twice in a row.
std::string NextShuffledText(const std::vector<std::string>& keys) {
    Saved<int> dealt(keys.front().c_str());
    std::vector<int> left;
    for (int i = 0; i < int(keys.size()); ++i)
        if ((dealt >> i & 1) == 0)
            left.push_back(i);
    const int next = left.empty() ? 0 : left[std::size_t(engine::Random::Range(0, int(left.size())))];
    dealt = (left.size() > 1 ? dealt.Get() : 0) | 1 << next;
    return keys[std::size_t(next)];
}

}
