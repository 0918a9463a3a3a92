#include "foundation/Saved.h"

#include "engine/core/Log.h"

#include <set>

namespace GameFlow {

void ReportDamagedValue(const char* key, const std::exception& error) {
    static std::set<std::string> reported;
    if (reported.insert(key).second)
        engine::Log::Error("The saved value " + std::string(key) + " is damaged. " + error.what());
}

}
