#pragma once

#include "ads/placements/AdPlacementSpec.h"

namespace GameFlow {

/// The description of an advertising placement. Conditions and the parent are given by their names.
struct AdPlacementModel {
    AdModule PlacementModule;
    std::string PlacementName;
    /// The parent placement, whose conditions must hold too. May be empty.
    std::string ExistedPlacementName = {};
    std::vector<std::string> AvailabilityParametersKeys = {};
    AdPlacementSpec::Checker PlacementAvailabilityChecker = {};
};

}
