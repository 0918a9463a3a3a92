/*
 * Helps Saved to report unreadable values and to add without overflow.
 */
#include "foundation/Saved.h"

#include "engine/core/Log.h"

#include <algorithm>
#include <limits>
#include <set>

namespace GameFlow {

void ReportDamagedValue(const char* key, const std::exception& error) {
    static std::set<std::string> reported;
    if (reported.insert(key).second)
        engine::Log::Error("The saved value " + std::string(key) + " is damaged. " + error.what());
}

int AddUpTo(int number, int added) {
    using Limits = std::numeric_limits<int>;
    // For 2147483647 + 1, the long long holds 2147483648, and the clamp gives 2147483647.
    return int(std::clamp<long long>((long long)(number) + added, Limits::min(), Limits::max()));
}

}
