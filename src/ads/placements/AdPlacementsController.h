#pragma once

#include "ads/placements/AdPlacementSpec.h"

namespace GameFlow {

/// Knows all moments at which advertisements may be shown, and says whether one of them is fine now. In this
/// game only films that players choose to watch ever are.
class AdPlacementsController {
public:
    using Placement = std::shared_ptr<const AdPlacementSpec>;

    /// Takes the place of one with the same kind and name.
    void AddPlacement(AdPlacementSpec placement);

    Placement GetPlacement(AdModule module, const std::string& name) const;  ///< Or null.
    bool IsEmpty() const { return _placements.empty(); }

    /// Moments that nobody has described follow the one called "Default".
    bool IsAdModuleByPlacementAvailable(AdModule module, const std::string& name);

    /// The same, as if there were a network.
    bool IsAdModuleByPlacementAvailableByParams(AdModule module, const std::string& name) const;

private:
    Placement FindOrFollowDefault(AdModule module, const std::string& name);

    /// Logs it if there is no moment of that kind at all.
    bool HasAny(AdModule module, const std::string& name) const;

    std::map<AdModule, std::map<std::string, Placement>> _placements;
};

}
