#pragma once

#include "ads/placements/AdAvailabilityParameter.h"

#include <map>
#include <memory>
#include <vector>

namespace GameFlow {

/// Holds all conditions for showing advertisements, by the kind of advertisement and the condition's name.
class AdAvailabilityParametersLib {
public:
    using Parameter = std::shared_ptr<const AdAvailabilityParameter>;

    /// Adds a condition. It replaces one with the same name, but only for placements that are added later.
    void Add(AdAvailabilityParameter parameter);
    void Add(const std::vector<AdAvailabilityParameter>& parameters);

    /// Returns the condition with this name. Throws if there is none.
    const Parameter& GetAdAvailabilityParameter(AdModule module, const std::string& name) const;

private:
    std::map<std::pair<AdModule, std::string>, Parameter> _parameters;
};

}
