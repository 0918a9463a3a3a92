#include "ads/placements/AdPlacementsController.h"

#include "ads/placements/AdPlacementType.h"
#include "foundation/CustomDebug.h"

#include <stdexcept>

namespace GameFlow {

namespace {

std::string CannotFind(AdModule module, const std::string& name) {
    return "Can't find " + std::string(engine::NameOf(module)) + " placement for " + name;
}

bool IsEverShown(AdModule module) {
    return module == AdModule::Rewarded;
}

}

void AdPlacementsController::AddPlacement(AdPlacementSpec placement) {
    const std::pair key(placement.GetPlacementModule(), placement.GetPlacementName());
    _placements[key] = std::make_shared<AdPlacementSpec>(std::move(placement));
}

void AdPlacementsController::AddPlacement(const AdPlacementModel& model,
                                          const AdAvailabilityParametersLib& library) {
    AdPlacementSpec::Parameters parameters;
    for (const std::string& key : model.AvailabilityParametersKeys)
        parameters.push_back(library.GetAdAvailabilityParameter(model.PlacementModule, key));
    if (model.ExistedPlacementName.empty())
        return AddPlacement({model.PlacementModule, model.PlacementName, std::move(parameters),
                             model.PlacementAvailabilityChecker});
    const Placement parent = GetPlacement(model.PlacementModule, model.ExistedPlacementName);
    if (!parent)
        throw std::invalid_argument(std::string(engine::NameOf(model.PlacementModule)) +
                                    " placement with name " + model.PlacementName + " doesn't exist");
    AddPlacement({model.PlacementName, parent, std::move(parameters), model.PlacementAvailabilityChecker});
}

AdPlacementsController::Placement AdPlacementsController::GetPlacement(AdModule module,
                                                                       const std::string& name) const {
    const auto found = _placements.find({module, name});
    return found == _placements.end() ? nullptr : found->second;
}

bool AdPlacementsController::IsAdModuleByPlacementAvailable(AdModule module, const std::string& name) {
    const Placement placement = FindOrFollowDefault(module, name);
    return placement && IsEverShown(module) && placement->IsAvailable();
}

AdPlacementsController::Placement AdPlacementsController::FindOrFollowDefault(AdModule module,
                                                                              const std::string& name) {
    if (const Placement placement = GetPlacement(module, name))
        return placement;
    const Placement parent = GetPlacement(module, AdPlacementType::DefaultPlacement);
    if (!parent) {
        // Without any, advertising has not started, as in a match that is shown by itself.
        if (!_placements.empty())
            CustomDebug::LogError(CannotFind(module, name));
        return nullptr;
    }
    if (module == AdModule::Interstitial)
        CustomDebug::LogWarning(CannotFind(module, name) + ". Default placements configuration will be used");
    AddPlacement({name, parent});
    return GetPlacement(module, name);
}

bool AdPlacementsController::IsAdModuleByPlacementAvailableByParams(AdModule module,
                                                                    const std::string& name) const {
    const Placement placement = GetPlacement(module, name);
    return placement && IsEverShown(module) && placement->IsAvailableByParams();
}

}
