#pragma once

#include "ads/placements/AdAvailabilityParametersLib.h"

#include <vector>

namespace GameFlow {

/// A placement: a moment of the game at which one kind of advertisement may be shown, and the conditions for
/// that.
class AdPlacementSpec {
public:
    using Parameters = std::vector<AdAvailabilityParametersLib::Parameter>;
    using Checker = std::function<bool(const std::string& placement)>;

    AdPlacementSpec(AdModule module, std::string name, Parameters parameters, Checker checker = {});

    /// Creates a placement with the conditions of its parent and some of its own.
    AdPlacementSpec(std::string name, const std::shared_ptr<const AdPlacementSpec>& parent,
                    Parameters parameters = {}, Checker checker = {});

    AdModule GetPlacementModule() const { return _placementModule; }
    const std::string& GetPlacementName() const { return _placementName; }
    const Parameters& GetAdAvailabilityParameters() const { return _parameters; }

    /// Whether an advertisement may be shown: all conditions hold, including those of the _checker functions.
    bool IsAvailable() const;

    /// Like IsAvailable, but ignores the _checker functions, and without a network treats advertisements as
    /// loaded. Reports use it to tell whether only the network was missing.
    bool IsAvailableByParams() const;

private:
    void SortParameters();
    bool IsCheckerAvailable(const std::string& placement) const;

    AdModule _placementModule;
    std::string _placementName;
    Parameters _parameters;
    Checker _checker;  // A function that checks a further condition. May be empty.
    std::shared_ptr<const AdPlacementSpec> _parent;
};

}
