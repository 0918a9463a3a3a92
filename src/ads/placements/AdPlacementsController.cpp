/*
 * Keeps the placements in a map by kind and then by name, and decides from it whether one may be
 * used now. Both queries first require an entry for the kind, then look up the name, then let only
 * rewarded videos through, and ask the placement's own conditions last. One query can change the
 * map: it gives an unknown name a placement built on the "Default" of the same kind, which later
 * lookups find directly.
 */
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
    // The keys are read here, before the next line moves the spec away. A holder of a replaced
    // placement keeps the old one alive through its shared pointer.
    Placement& place = _placements[placement.GetPlacementModule()][placement.GetPlacementName()];
    place = std::make_shared<AdPlacementSpec>(std::move(placement));
}

bool AdPlacementsController::HasAny(AdModule module, const std::string& name) const {
    // Tests only the kind; the name just goes into the message. A kind without placements
    // therefore never reaches the fallback to "Default".
    const bool hasAny = _placements.contains(module);
    if (!hasAny)
        CustomDebug::LogError(CannotFind(module, name));
    return hasAny;
}

AdPlacementsController::Placement AdPlacementsController::GetPlacement(AdModule module,
                                                                       const std::string& name) const {
    const auto all = _placements.find(module);
    if (all == _placements.end())
        return nullptr;
    const auto found = all->second.find(name);
    return found == all->second.end() ? nullptr : found->second;
}

bool AdPlacementsController::IsAdModuleByPlacementAvailable(AdModule module, const std::string& name) {
    const Placement placement = HasAny(module, name) ? FindOrFollowDefault(module, name) : nullptr;
    // The kind is tested after the lookup, so an unknown interstitial is still added and logged
    // although the answer is false.
    return placement && IsEverShown(module) && placement->IsAvailable();
}

AdPlacementsController::Placement AdPlacementsController::FindOrFollowDefault(AdModule module,
                                                                              const std::string& name) {
    if (const Placement placement = GetPlacement(module, name))
        return placement;
    if (module == AdModule::Interstitial)
        CustomDebug::LogWarning(CannotFind(module, name) + ". Default placements configuration will be used");
    const Placement parent = GetPlacement(module, AdPlacementType::DefaultPlacement);
    if (!parent) {
        CustomDebug::LogError(CannotFind(module, AdPlacementType::DefaultPlacement));
        return nullptr;
    }
    AddPlacement({name, parent});
    return GetPlacement(module, name);
}

bool AdPlacementsController::IsAdModuleByPlacementAvailableByParams(AdModule module,
                                                                    const std::string& name) const {
    const Placement placement = HasAny(module, name) ? GetPlacement(module, name) : nullptr;
    return placement && IsEverShown(module) && placement->IsAvailableByParams();
}

}
