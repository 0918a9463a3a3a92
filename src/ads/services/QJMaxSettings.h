#pragma once

#include "engine/core/Type.h"

namespace GameFlow {

NAMED_ENUM(MaxBannerPosition, int, TopCenter = 0, BottomCenter = 1)

/// Ids of this game at the company behind IAdMediation, and which kinds of advertisements may be shown.
struct QJMaxSettings {
    FIELDS(QJMaxSettings, void, SdkKey, IsBannerEnabled, BannerId, BannerRefreshInterval,
           IsInterstitialEnabled, InterstitialId, IsRewardedEnabled, RewardedId, BannerPosition,
           PhoneBannerWidth, PhoneBannerHeight, TabletBannerWidth, TabletBannerHeight, EnableAdaptiveBanners,
           ForceBanners, ShouldStopAutoRefreshOnAdExpand)

    std::string SdkKey;

    // Settings for each kind of advertisement. A kind without an id is never shown.
    bool IsBannerEnabled = true;
    std::string BannerId;
    float BannerRefreshInterval = 10;  ///< Seconds until a visible banner is replaced with the next one.
    bool IsInterstitialEnabled = true;
    std::string InterstitialId;
    bool IsRewardedEnabled = true;
    std::string RewardedId;

    MaxBannerPosition BannerPosition = MaxBannerPosition::BottomCenter;
    int PhoneBannerWidth = 320;
    int PhoneBannerHeight = 50;
    int TabletBannerWidth = 728;
    int TabletBannerHeight = 90;
    bool EnableAdaptiveBanners = false;
    bool ForceBanners = false;
    bool ShouldStopAutoRefreshOnAdExpand = true;
};

}
