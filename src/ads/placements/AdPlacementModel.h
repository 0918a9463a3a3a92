#pragma once

#include "ads/placements/AdPlacementSpec.h"

namespace GameFlow {

/// The description of a placement. Conditions and the parent are given by their names.
struct AdPlacementModel {
    AdModule PlacementModule;
    std::string PlacementName;
    std::string ExistedPlacementName = {};  ///< The parent, whose conditions must hold too. May be empty.
    std::vector<std::string> AvailabilityParametersKeys = {};
    AdPlacementSpec::Checker PlacementAvailabilityChecker = {};
};

}
