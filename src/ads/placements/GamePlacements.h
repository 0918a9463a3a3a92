#pragma once

#include "ads/placements/AdPlacementModel.h"

namespace GameFlow {

class IAdvertisingNecessaryInfo;
struct InGameAbTestData;

// The placements of this game and a condition for each. Rewarded videos are always allowed; interstitials
// depend on a switch in the remote settings.
std::vector<AdPlacementModel> GetGamePlacements();
std::vector<AdAvailabilityParameter> GetGameConditions(const InGameAbTestData& data,
                                                       const IAdvertisingNecessaryInfo& player);

}
