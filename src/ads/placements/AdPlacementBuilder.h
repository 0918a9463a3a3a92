#pragma once

#include "ads/placements/AdPlacementModel.h"

namespace GameFlow {

class AdPlacementsController;

/// Finds what the description of a moment names.
class AdPlacementBuilder {
public:
    AdPlacementBuilder(const AdAvailabilityParametersLib& parameters,
                       const AdPlacementsController& placements)
        : _parameters(parameters), _placements(placements) {}

    /// Throws if it names something that does not exist.
    AdPlacementSpec CreatePlacementSpec(const AdPlacementModel& model) const;

private:
    const AdAvailabilityParametersLib& _parameters;
    const AdPlacementsController& _placements;
};

}
