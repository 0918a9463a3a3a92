#pragma once

#include "ads/services/IAdvertisingService.h"
#include "ads/services/QJMaxSettings.h"

namespace GameFlow {

class IAdMediation;
class IPreBid;
class MaxBannerModuleImplementor;
class MaxInterstitialModuleImplementor;
class MaxRewardedAdModuleImplementor;

/// Provides all advertisements of this game, through the company behind IAdMediation.
class MaxAdvertisingServiceImplementor : public IAdvertisingService {
public:
    MaxAdvertisingServiceImplementor(const QJMaxSettings& settings, IAdMediation& mediation, IPreBid& preBid);
    ~MaxAdvertisingServiceImplementor() override;

    std::string GetServiceName() const override { return "max"; }
    void SetUserConsent(bool hasConsent) override;
    void Initialize() override { OnServiceInitialized(*this, InitializationStatus::Success); }
    bool IsSupportedByCurrentPlatform() const override { return true; }
    std::vector<IEventAds*> GetSupportedAdsModules() const override;

    void LoadAds();

private:
    IAdMediation& _mediation;

    // Null if the settings switch this kind of advertisement off or have no id for it.
    std::unique_ptr<MaxBannerModuleImplementor> _banner;
    std::unique_ptr<MaxInterstitialModuleImplementor> _interstitial;
    std::unique_ptr<MaxRewardedAdModuleImplementor> _rewarded;
};

}
