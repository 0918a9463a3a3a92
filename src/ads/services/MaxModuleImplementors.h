/*
 * Fits MaxAd to the interfaces for banners, interstitials and rewarded videos. Each class owns one
 * MaxAd, passes itself to it and forwards loading, availability and showing. The load methods
 * belong to no interface, so a caller needs the concrete class for them.
 */
#pragma once

#include "ads/services/MaxAd.h"
#include "ads/services/ModuleImplementors.h"

namespace GameFlow {

struct QJMaxSettings;

// One class for each kind of advertisement that the company behind IAdMediation provides.

/// Shows the banner. While it is visible, the company regularly replaces it with another advertisement.
class MaxBannerModuleImplementor : public BannerModuleImplementor {
public:
    MaxBannerModuleImplementor(const IAdvertisingService& service, const QJMaxSettings& settings,
                               IAdMediation& mediation, IPreBid& preBid);

    void LoadBanner() { _ad.Load(); }
    bool IsBannerAvailable() const override { return _ad.IsAvailable(); }
    void ShowBanner(const std::string& placement) override { _ad.ShowBanner(placement); }
    void HideBanner() override { _ad.HideBanner(); }

private:
    // Runs as the callback given to _ad; nothing in this class calls it directly.
    void PlaceBanner() const;

    // A reference, so the settings must outlive the module. PlaceBanner reads them at each call
    // and thus picks up later changes.
    const QJMaxSettings& _settings;
    IAdMediation& _mediation;
    // Declared last, because its callback uses the two references above, which have to be
    // initialised before it.
    MaxAd _ad;
};

// Keeps neither settings nor mediation: both are needed just to construct the MaxAd.
class MaxInterstitialModuleImplementor : public InterstitialModuleImplementor {
public:
    MaxInterstitialModuleImplementor(const IAdvertisingService& service, const QJMaxSettings& settings,
                                     IAdMediation& mediation, IPreBid& preBid);

    void LoadInterstitial() { _ad.Load(); }
    bool IsInterstitialAvailable() const override { return _ad.IsAvailable(); }
    void ShowInterstitial(const std::string& placement) override {
        _ad.ReportStart(placement);
        _ad.ShowVideo(placement);
    }

private:
    MaxAd _ad;
};

class MaxRewardedAdModuleImplementor : public RewardedVideoModuleImplementor {
public:
    MaxRewardedAdModuleImplementor(const IAdvertisingService& service, const QJMaxSettings& settings,
                                   IAdMediation& mediation, IPreBid& preBid);

    void LoadRewardedAd() { _ad.Load(); }
    bool IsVideoAvailable() const override { return _ad.IsAvailable(); }
    void ShowVideo(const std::string& placement) override {
        _ad.ShowVideo(placement);
        _ad.ReportStart(placement);
    }

private:
    MaxAd _ad;
};

}
