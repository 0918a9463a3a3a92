#pragma once

#include "ads/placements/AdsRewardedVideoPlacementsController.h"

namespace GameFlow {

/// Something about advertising that may differ from player to player. The manager knows three kinds:
/// IInGameAdvertisingAbTestData and those below.
struct IAdvertisingAbTestData {
    virtual ~IAdvertisingAbTestData() = default;
};

/// Where films with a reward come at some levels only.
struct IAbTestRewardSettingsData : virtual IAdvertisingAbTestData {
    virtual std::vector<RvPlacementAbTestData> GetRewardsSettings() const = 0;
};

/// How often the game advertises others of ours. Nothing limits that yet.
struct ICrossPromoAdvertisingAbTestData : virtual IAdvertisingAbTestData {
    int xPromoIntersititalPresentationOffset = 0;
    int xPromoInterstitialMaxPerDay = 0;
    int xPromoFirstInterstitialShowNumber = 0;
};

/// Pauses between interruptions: first these, then others round and round. Nobody has tuned them yet.
struct InterstitialDynamicSettings {
    std::vector<float> sequence;
    std::vector<float> cycled;
};

}
