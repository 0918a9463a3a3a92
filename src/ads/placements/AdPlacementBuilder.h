#pragma once

#include "ads/placements/AdPlacementModel.h"

namespace GameFlow {

class AdPlacementsController;

class AdPlacementBuilder {
public:
    AdPlacementBuilder(const AdAvailabilityParametersLib& parameters,
                       const AdPlacementsController& placements)
        : _parameters(parameters), _placements(placements) {}

    /// Creates a placement. Throws if a condition or the parent doesn't exist.
    AdPlacementSpec CreatePlacementSpec(const AdPlacementModel& model) const;

private:
    const AdAvailabilityParametersLib& _parameters;
    const AdPlacementsController& _placements;
};

}
