#include "ads/placements/AdPlacementsController.h"

#include "ads/AdModule.h"
#include "ads/placements/AdPlacementType.h"
#include "foundation/CustomDebug.h"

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
