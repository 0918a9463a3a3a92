#pragma once

#include "ads/services/IAdvertisingService.h"
#include "ads/services/QJMaxSettings.h"

namespace GameFlow {

class IAdMediation;
class IPreBid;
class MaxModuleImplementor;

/// All advertisements of this game: they come through the mediation.
class MaxAdvertisingServiceImplementor : public IAdvertisingService {
public:
    MaxAdvertisingServiceImplementor(const QJMaxSettings& settings, IAdMediation& mediation, IPreBid& preBid);
    ~MaxAdvertisingServiceImplementor() override;

    std::string GetServiceName() const override { return "max"; }
    void SetUserConsent(bool) override {}  ///< AdsInitializer has told the mediation.
    void Initialize() override { OnServiceInitialized(*this, InitializationStatus::Success); }
    bool IsSupportedByCurrentPlatform() const override { return true; }
    std::vector<EventAdsImplementor*> GetSupportedAdsModules() const override;

    /// From now on there is always one of each kind, if possible.
    void LoadAds();

private:
    std::vector<std::unique_ptr<MaxModuleImplementor>> _modules;
};

}
