#pragma once

#include "ads/AdModule.h"
#include "ads/AdvertisingAbTestData.h"
#include "services/remote_config/RemoteConfigAttribute.h"

#include <map>
#include <vector>

namespace GameFlow {

/// Settings that say when banners and interstitials are allowed. This game never shows either.
struct IInGameAdvertisingAbTestData : virtual IAdvertisingAbTestData {
    // The numbers of battles that the player must have played before banners and interstitials appear.
    int minLevelForBannerShowing = 0;
    int minLevelForInterstitialShowing = 0;

    // Seconds between two interstitials, and seconds without a touch before an interstitial may come.
    float delayBetweenInterstitials = 30;
    float delayBetweenInactivityInterstitials = 60;
    /// If true, the pause between interstitials also begins after a rewarded video.
    bool dynamicTimerBetweenInterstitials = true;

    // The moments at which interstitials are allowed.
    bool isNeedShowInterstitialBeforeResult = true;
    bool isNeedShowInterstitialAfterResult = false;
    bool isNeedShowInterstitialAfterBackground = true;
    bool isNeedShowInterstitialAfterSegment = true;
    bool isNeedShowInactivityInterstitialMenu = true;
    bool isNeedShowInactivityInterstitialGame = true;
    bool isNeedShowSettingsOpenInterstitials = false;
    bool isNeedShowSettingsCloseInterstitials = false;
    bool isNeedShowGalleryOpenInterstitials = false;
    bool isNeedShowGalleryCloseInterstitials = false;
    bool isNeedShowInGameRestartInterstitial = false;
    bool isNeedShow9ChestInterstitial = true;

    /// Never read: CustomAdvertisingManager has its own pauses between reports on available advertisements.
    std::map<AdModule, float> advertisingAvailabilityEventInfo = {
        {AdModule::Rewarded, 10.0f}, {AdModule::Interstitial, 15.0f}, {AdModule::Banner, 5.0f}};
};

/// Lists those settings that can be changed remotely.
struct DefaultAdvertisingTestData : IInGameAdvertisingAbTestData {
    std::vector<RemoteConfigAttribute> GetRemoteAttributes();
};

}
