/*
 * Decides whether a placement may show its advertisement. The constructors merge its own
 * conditions with the inherited ones into one list, sorted by priority, which both availability
 * checks walk through. Checker functions aren't merged: they are reached through the chain of
 * parents, and only by IsAvailable.
 */
#include "ads/placements/AdPlacementSpec.h"

#include "ads/placements/AdAvailabilityParameterType.h"
#include "engine/device/Device.h"

#include <algorithm>

namespace GameFlow {

AdPlacementSpec::AdPlacementSpec(AdModule module, std::string name, Parameters parameters, Checker checker)
    : _placementModule(module),
      _placementName(std::move(name)),
      _parameters(std::move(parameters)),
      _checker(std::move(checker)) {
    SortParameters();
}

AdPlacementSpec::AdPlacementSpec(std::string name, const std::shared_ptr<const AdPlacementSpec>& parent,
                                 Parameters parameters, Checker checker)
    : _placementModule(parent->_placementModule),
      _placementName(std::move(name)),
      _parameters(std::move(parameters)),
      _checker(std::move(checker)),
      _parent(parent) {
    // The parent's list already contains what it got from its own parent, so one level is enough.
    // Conditions that occur in both lists stay in twice.
    _parameters.insert(_parameters.end(), parent->_parameters.begin(), parent->_parameters.end());
    SortParameters();
}

// Equal priorities keep their order, so a placement's own conditions come before inherited ones.
// Own 5 with inherited 1 and 5 gives inherited 1, own 5, inherited 5.
void AdPlacementSpec::SortParameters() {
    std::ranges::stable_sort(
        _parameters, {}, [](const auto& parameter) { return parameter->Priority; });
}

// Stops at the first condition that fails, and then calls no checker at all. Inherited conditions
// and the parents' checkers get this placement's name, not the parent's.
bool AdPlacementSpec::IsAvailable() const {
    return std::ranges::all_of(
               _parameters, [&](const auto& parameter) { return parameter->IsAvailable(_placementName); }) &&
           IsCheckerAvailable(_placementName);
}

// Calls the _checker of this placement and those of all its parents, even after one has returned false.
bool AdPlacementSpec::IsCheckerAvailable(const std::string& placement) const {
    const bool isFine = !_checker || _checker(placement);
    const bool isParentFine = !_parent || _parent->IsCheckerAvailable(placement);
    return isFine && isParentFine;
}

bool AdPlacementSpec::IsAvailableByParams() const {
    const auto needsNetwork = [](const AdAvailabilityParameter& parameter) {
        return parameter.ParameterName == AdAvailabilityParameterType::DefaultParameter;
    };
    return std::ranges::all_of(_parameters, [&](const auto& parameter) {
        // Without a network, the condition that an advertisement is loaded counts as met and isn't
        // called. The other conditions are still checked, so the result is false if one of them
        // fails too.
        if (needsNetwork(*parameter) && engine::Device::Get().GetReachability() == engine::Reachability::None)
            return true;
        return parameter->IsAvailable(_placementName);
    });
}

}
