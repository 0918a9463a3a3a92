#pragma once

#include "ads/AdvertisingAbTestData.h"
#include "ads/IAdvertisingNecessaryInfo.h"
#include "ads/placements/AdPlacementModel.h"
#include "ads/services/IAdvertisingService.h"

namespace GameFlow {

/// What the game gives to its advertising when it starts.
struct AdvertisingManagerSettings {
    std::vector<std::shared_ptr<IAdvertisingService>> AdServices = {};
    IAdvertisingNecessaryInfo* AdvertisingInfo = nullptr;

    /// Of several of one kind the last one counts.
    std::vector<std::shared_ptr<const IAdvertisingAbTestData>> AbTestData = {};

    // In addition to those that every game has.
    std::vector<AdAvailabilityParameter> AdAvailabilityParameters = {};
    std::vector<AdPlacementModel> AdvertisingPlacements = {};
};

}
