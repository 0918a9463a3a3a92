#pragma once

#include "ads/placements/AdPlacementSpec.h"

namespace GameFlow {

/// Holds all placements, and says at which of them an advertisement may be shown now. This game only ever
/// allows rewarded videos.
class AdPlacementsController {
public:
    using Placement = std::shared_ptr<const AdPlacementSpec>;

    /// Replaces a placement of the same kind and name.
    void AddPlacement(AdPlacementSpec placement);

    /// Returns null if there is none.
    Placement GetPlacement(AdModule module, const std::string& name) const;
    bool IsEmpty() const { return _placements.empty(); }

    /// Adds an unknown placement with the conditions of "Default".
    bool IsAdModuleByPlacementAvailable(AdModule module, const std::string& name);

    /// Like IsAdModuleByPlacementAvailable, but a missing network doesn't matter. False for unknown
    /// placements.
    bool IsAdModuleByPlacementAvailableByParams(AdModule module, const std::string& name) const;

private:
    Placement FindOrFollowDefault(AdModule module, const std::string& name);

    /// Logs an error if this kind has no placements at all.
    bool HasAny(AdModule module, const std::string& name) const;

    std::map<AdModule, std::map<std::string, Placement>> _placements;
};

}
