#pragma once

#include "ads/placements/AdAvailabilityParameter.h"

#include <map>
#include <memory>
#include <vector>

namespace GameFlow {

/// All conditions by the kind of advertisement and their name.
class AdAvailabilityParametersLib {
public:
    using Parameter = std::shared_ptr<const AdAvailabilityParameter>;

    /// A second one of the same name takes the place of the first for all placements that are made later.
    void Add(AdAvailabilityParameter parameter);
    void Add(const std::vector<AdAvailabilityParameter>& parameters);

    /// Throws if there is none.
    const Parameter& GetAdAvailabilityParameter(AdModule module, const std::string& name) const;

private:
    std::map<std::pair<AdModule, std::string>, Parameter> _parameters;
};

}
