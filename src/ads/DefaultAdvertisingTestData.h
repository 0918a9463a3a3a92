#pragma once

#include "services/remote_config/RemoteConfigAttribute.h"

#include <vector>

namespace GameFlow {

/// When advertisements may interrupt the player. Some of it can be tuned from afar.
struct DefaultAdvertisingTestData {
    std::vector<RemoteConfigAttribute> GetRemoteAttributes();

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
};

}
