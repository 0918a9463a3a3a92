#pragma once

#include "ads/AdModule.h"
#include "ads/AdvertisingAbTestData.h"
#include "services/remote_config/RemoteConfigAttribute.h"

#include <map>
#include <vector>

namespace GameFlow {

/// When advertisements may interrupt the player.
struct IInGameAdvertisingAbTestData : virtual IAdvertisingAbTestData {
    // From how many battles on.
    int minLevelForBannerShowing = 0;
    int minLevelForInterstitialShowing = 0;

    // Seconds between two interruptions, and until somebody who does nothing may be interrupted.
    float delayBetweenInterstitials = 30;
    float delayBetweenInactivityInterstitials = 60;
    bool dynamicTimerBetweenInterstitials = true;  ///< A film that the player chose counts too.

    // At which moments.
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

    /// Seconds between two reports on whether there are any. CustomAdvertisingManager has times of its own.
    std::map<AdModule, float> advertisingAvailabilityEventInfo = {
        {AdModule::Rewarded, 10.0f}, {AdModule::Interstitial, 15.0f}, {AdModule::Banner, 5.0f}};
};

/// Some of it can be tuned from afar.
struct DefaultAdvertisingTestData : IInGameAdvertisingAbTestData {
    std::vector<RemoteConfigAttribute> GetRemoteAttributes();
};

}
