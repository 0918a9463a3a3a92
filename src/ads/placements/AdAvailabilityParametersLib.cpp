/*
 * Stores conditions under their kind and name, and hands them out as shared pointers. Placements
 * that hold such a pointer keep their condition even when another one takes its place here.
 */
#include "ads/placements/AdAvailabilityParametersLib.h"

#include "foundation/CustomDebug.h"

#include <stdexcept>

namespace GameFlow {

void AdAvailabilityParametersLib::Add(AdAvailabilityParameter parameter) {
    // For a new key this creates an empty pointer, so a pointer that is set means that the name
    // was already taken.
    Parameter& place = _parameters[{parameter.ParameterModule, parameter.ParameterName}];
    if (place)
        CustomDebug::LogWarning("Update " + std::string(engine::NameOf(parameter.ParameterModule)) +
                                " placement " + parameter.ParameterName + " availability");
    // Makes a new object instead of changing the old one, which placements may still share.
    place = std::make_shared<AdAvailabilityParameter>(std::move(parameter));
}

// If a name occurs twice in the list, the later condition wins and a warning is logged.
void AdAvailabilityParametersLib::Add(const std::vector<AdAvailabilityParameter>& parameters) {
    for (const AdAvailabilityParameter& parameter : parameters)
        Add(parameter);
}

// The reference is to the entry itself, so a later Add with the same key changes what it points
// to. Copy the pointer to keep the present condition.
const AdAvailabilityParametersLib::Parameter& AdAvailabilityParametersLib::GetAdAvailabilityParameter(
    AdModule module, const std::string& name) const {
    const auto found = _parameters.find({module, name});
    if (found == _parameters.end())
        throw std::invalid_argument("There is no condition " + name + " for " +
                                    std::string(engine::NameOf(module)));
    return found->second;
}

}
