#pragma once

#include "ads/DefaultAdvertisingTestData.h"
#include "ads/IAdvertisingNecessaryInfo.h"
#include "ads/placements/AdPlacementModel.h"
#include "ads/placements/AdsRewardedVideoPlacementsController.h"
#include "ads/services/IAdvertisingService.h"

namespace GameFlow {

/// What the game gives to its advertising when it starts.
struct AdvertisingManagerSettings {
    std::vector<std::shared_ptr<IAdvertisingService>> AdServices;
    IAdvertisingNecessaryInfo* AdvertisingInfo = nullptr;
    std::shared_ptr<const DefaultAdvertisingTestData> AbTestData =
        std::make_shared<DefaultAdvertisingTestData>();

    /// Where films with a reward come at some levels only.
    AdsRewardedVideoPlacementsController::Settings RewardsSettings = {};

    // In addition to those that every game has.
    std::vector<AdAvailabilityParameter> AdAvailabilityParameters;
    std::vector<AdPlacementModel> AdvertisingPlacements;
};

}
