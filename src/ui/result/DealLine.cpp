#include "ui/result/DealLine.h"

#include "foundation/Saved.h"

namespace GameFlow {

// How many were dealt is saved under the name of the first one.
std::string DealLine(const std::vector<std::string>& keys) {
    Saved<int> dealt(keys.front().c_str());
    const std::size_t next = std::size_t(dealt.Get()) % keys.size();
    dealt = int(next) + 1;
    return keys[next];
}

}
