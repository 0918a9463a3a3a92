/*
 * Links remote keys to fields of this object by address, so the object must outlive the list and
 * stay where it is.
 */
#include "ads/DefaultAdvertisingTestData.h"

namespace GameFlow {

std::vector<RemoteConfigAttribute> DefaultAdvertisingTestData::GetRemoteAttributes() {
    // A key may differ from its field: "minLevelForInterstitial" sets
    // minLevelForInterstitialShowing. Fields left out here keep their local values.
    return {
        {"minLevelForInterstitial", &minLevelForInterstitialShowing},
        {"delayBetweenInterstitials", &delayBetweenInterstitials},
        {"dynamicTimerBetweenInterstitials", &dynamicTimerBetweenInterstitials},
        {"needShowInterstitialAfterBackground", &isNeedShowInterstitialAfterBackground},
        {"needShowInactivityInterstitialMenu", &isNeedShowInactivityInterstitialMenu},
        {"needShowInactivityInterstitialGame", &isNeedShowInactivityInterstitialGame},
        {"delayBetweenInactivityInterstitials", &delayBetweenInactivityInterstitials},
    };
}

}
