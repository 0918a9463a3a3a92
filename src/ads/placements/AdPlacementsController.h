#pragma once

#include "ads/placements/AdPlacementSpec.h"

namespace GameFlow {

/// Holds all placements, and says at which of them an advertisement may be shown now. This game only ever
/// allows rewarded videos.
class AdPlacementsController {
public:
    using Placement = std::shared_ptr<const AdPlacementSpec>;

    /// Adds a placement. It replaces one of the same kind and name.
    void AddPlacement(AdPlacementSpec placement);

    /// Returns the placement with this name, or null if there is none.
    Placement GetPlacement(AdModule module, const std::string& name) const;
    bool IsEmpty() const { return _placements.empty(); }

    /// An unknown placement is added with the conditions of "Default".
    bool IsAdModuleByPlacementAvailable(AdModule module, const std::string& name);

    /// Like AdPlacementSpec::IsAvailableByParams. False for unknown placements.
    bool IsAdModuleByPlacementAvailableByParams(AdModule module, const std::string& name) const;

private:
    Placement FindOrFollowDefault(AdModule module, const std::string& name);

    /// Whether there are placements for this kind of advertisement. Logs an error if there are none.
    bool HasAny(AdModule module, const std::string& name) const;

    std::map<AdModule, std::map<std::string, Placement>> _placements;
};

}
