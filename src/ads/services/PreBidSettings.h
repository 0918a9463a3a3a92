#pragma once

#include "foundation/AssetSingleton.h"

#include <string>

namespace GameFlow {

/// How those who may bid first know this game: settings/PreBidSettings.yaml.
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
