#pragma once

#include "engine/core/Enum.h"

#include <functional>
#include <limits>
#include <string>

namespace GameFlow {

DECLARE_ENUM(AdModule)

/// A condition for showing one kind of advertisement, like "enough time has passed since the last one".
struct AdAvailabilityParameter {
    static constexpr int Last = std::numeric_limits<int>::max();

    AdModule ParameterModule;
    std::string ParameterName;
    std::function<bool(const std::string& placement)> IsAvailable;
    int Priority = 0;  ///< The order of checks: conditions with smaller numbers come first.
};

}
