#pragma once

#include "ads/placements/AdPlacementModel.h"

namespace GameFlow {

class IAdvertisingNecessaryInfo;
struct InGameAbTestData;

// The moments of this game at which it asks for an advertisement, and a condition for each: films that
// players choose are always fine, the others have a switch that can be tuned from afar.
std::vector<AdPlacementModel> GetGamePlacements();
std::vector<AdAvailabilityParameter> GetGameConditions(const InGameAbTestData& data,
                                                       const IAdvertisingNecessaryInfo& player);

}
