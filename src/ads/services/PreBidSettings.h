#pragma once

#include "foundation/AssetSingleton.h"

#include <string>

namespace GameFlow {

/// Ids of this game at the company behind IPreBid, read from settings/PreBidSettings.yaml.
struct PreBidSettings : AssetSingleton<PreBidSettings> {
    FIELDS(PreBidSettings, void, AppId, BannerSlotId, InterstitialSlotId, RewardedVideoSlotId,
           RewardedVideoWidth, RewardedVideoHeight)

    std::string AppId;
    std::string BannerSlotId;
    std::string InterstitialSlotId;
    std::string RewardedVideoSlotId;
    int RewardedVideoWidth = 0;
    int RewardedVideoHeight = 0;
};

}
