#pragma once

#include "ads/services/IAdvertisingService.h"
#include "ads/services/QJMaxSettings.h"

namespace GameFlow {

class IAdMediation;
class IPreBid;
class MaxBannerModuleImplementor;
class MaxInterstitialModuleImplementor;
class MaxRewardedAdModuleImplementor;

/// All advertisements of this game: they come through the mediation.
class MaxAdvertisingServiceImplementor : public IAdvertisingService {
public:
    MaxAdvertisingServiceImplementor(const QJMaxSettings& settings, IAdMediation& mediation, IPreBid& preBid);
    ~MaxAdvertisingServiceImplementor() override;

    std::string GetServiceName() const override { return "max"; }
    void SetUserConsent(bool hasConsent) override;
    void Initialize() override { OnServiceInitialized(*this, InitializationStatus::Success); }
    bool IsSupportedByCurrentPlatform() const override { return true; }
    std::vector<IEventAds*> GetSupportedAdsModules() const override;

    /// From now on there is always one of each kind, if possible.
    void LoadAds();

private:
    IAdMediation& _mediation;

    // Null if the settings have no place for that kind.
    std::unique_ptr<MaxBannerModuleImplementor> _banner;
    std::unique_ptr<MaxInterstitialModuleImplementor> _interstitial;
    std::unique_ptr<MaxRewardedAdModuleImplementor> _rewarded;
};

}
