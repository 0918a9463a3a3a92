/*
 * Turns a model, which refers to conditions and a parent by name, into a placement that points to
 * them directly. The names are looked up now, so the conditions and the parent must have been
 * added before.
 */
#include "ads/placements/AdPlacementBuilder.h"

#include "ads/placements/AdPlacementsController.h"

#include <stdexcept>

namespace GameFlow {

AdPlacementSpec AdPlacementBuilder::CreatePlacementSpec(const AdPlacementModel& model) const {
    AdPlacementSpec::Parameters parameters;
    // Only the placement's own conditions are collected here. The constructor of AdPlacementSpec
    // adds those of the parent.
    for (const std::string& key : model.AvailabilityParametersKeys)
        parameters.push_back(_parameters.GetAdAvailabilityParameter(model.PlacementModule, key));
    if (model.ExistedPlacementName.empty())
        return {model.PlacementModule, model.PlacementName, std::move(parameters),
                model.PlacementAvailabilityChecker};
    // The parent is looked up among placements of the model's own kind, so a banner can't inherit
    // from an interstitial.
    const auto parent = _placements.GetPlacement(model.PlacementModule, model.ExistedPlacementName);
    if (!parent)
        throw std::invalid_argument(std::string(engine::NameOf(model.PlacementModule)) +
                                    " placement with name " + model.PlacementName + " doesn't exist");
    return {model.PlacementName, parent, std::move(parameters), model.PlacementAvailabilityChecker};
}

}
