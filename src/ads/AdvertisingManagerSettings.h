#pragma once

#include "ads/AdvertisingAbTestData.h"
#include "ads/IAdvertisingNecessaryInfo.h"
#include "ads/placements/AdPlacementModel.h"
#include "ads/services/IAdvertisingService.h"

namespace GameFlow {

struct AdvertisingManagerSettings {
    std::vector<std::shared_ptr<IAdvertisingService>> AdServices = {};
    IAdvertisingNecessaryInfo* AdvertisingInfo = nullptr;

    /// Of several objects of one kind, the last one counts. Only settings of rewards are put together.
    std::vector<std::shared_ptr<const IAdvertisingAbTestData>> AbTestData = {};

    // The conditions and placements of this game, in addition to those that every game has.
    std::vector<AdAvailabilityParameter> AdAvailabilityParameters = {};
    std::vector<AdPlacementModel> AdvertisingPlacements = {};
};

}
