#pragma once

#include "ads/placements/AdPlacementSpec.h"

namespace GameFlow {

/// How a game describes a moment of its own. Conditions and the moment on which it builds are known by name.
struct AdPlacementModel {
    AdModule PlacementModule;
    std::string PlacementName;
    std::string ExistedPlacementName = {};  ///< On which it builds; may be empty.
    std::vector<std::string> AvailabilityParametersKeys = {};
    AdPlacementSpec::Checker PlacementAvailabilityChecker = {};
};

}
