#pragma once

#include "ads/placements/AdsRewardedVideoPlacementsController.h"

namespace GameFlow {

/// Base of settings for advertising that may differ from player to player. AdvertisingManager knows three
/// kinds: IInGameAdvertisingAbTestData, IAbTestRewardSettingsData and ICrossPromoAdvertisingAbTestData.
struct IAdvertisingAbTestData {
    virtual ~IAdvertisingAbTestData() = default;
};

/// Says after how many battles a placement offers a reward for a video.
struct IAbTestRewardSettingsData : virtual IAdvertisingAbTestData {
    virtual std::vector<RvPlacementAbTestData> GetRewardsSettings() const = 0;
};

/// Limits for advertisements of our other games. Never read.
struct ICrossPromoAdvertisingAbTestData : virtual IAdvertisingAbTestData {
    int xPromoIntersititalPresentationOffset = 0;
    int xPromoInterstitialMaxPerDay = 0;
    int xPromoFirstInterstitialShowNumber = 0;
};

/// Seconds between interstitials: first "sequence", then "cycled" again and again. Never created.
struct InterstitialDynamicSettings {
    std::vector<float> sequence;
    std::vector<float> cycled;
};

}
