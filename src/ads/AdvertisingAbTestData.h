#pragma once

#include "ads/placements/AdsRewardedVideoPlacementsController.h"

namespace GameFlow {

/// Base of settings for advertising that may differ from player to player. AdvertisingManager knows three
/// kinds: IInGameAdvertisingAbTestData, IAbTestRewardSettingsData and ICrossPromoAdvertisingAbTestData.
struct IAdvertisingAbTestData {
    virtual ~IAdvertisingAbTestData() = default;
};

/// Says at which levels of the player an advertising placement offers a reward for a video.
struct IAbTestRewardSettingsData : virtual IAdvertisingAbTestData {
    virtual std::vector<RvPlacementAbTestData> GetRewardsSettings() const = 0;
};

/// Limits for advertisements of our other games. Not used.
struct ICrossPromoAdvertisingAbTestData : virtual IAdvertisingAbTestData {
    int xPromoIntersititalPresentationOffset = 0;
    int xPromoInterstitialMaxPerDay = 0;
    int xPromoFirstInterstitialShowNumber = 0;
};

/// Seconds to wait between interstitials: first the values of "sequence", and then those of "cycled" again
/// and again. Not used.
struct InterstitialDynamicSettings {
    std::vector<float> sequence;
    std::vector<float> cycled;
};

}
