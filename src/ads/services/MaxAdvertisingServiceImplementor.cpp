/*
 * Decides once, from the settings, which advertisement modules exist, then hands them out and
 * starts their loads. A kind that is left out stays a null pointer, and the later methods step
 * around it. Consent goes straight to the mediation, not through the modules.
 */
#include "ads/services/MaxAdvertisingServiceImplementor.h"

#include "ads/mediation/IAdMediation.h"
#include "ads/services/MaxModuleImplementors.h"

namespace GameFlow {

MaxAdvertisingServiceImplementor::MaxAdvertisingServiceImplementor(const QJMaxSettings& settings,
                                                                   IAdMediation& mediation, IPreBid& preBid)
    : _mediation(mediation) {
    // T is deduced from the pointer passed in, so each call builds the class that the member is
    // declared with.
    const auto make = [&]<typename T>(std::unique_ptr<T>& module, bool isEnabled, const std::string& unitId) {
        if (isEnabled && !unitId.empty())
            module = std::make_unique<T>(*this, settings, mediation, preBid);
    };
    make(_banner, settings.IsBannerEnabled, settings.BannerId);
    make(_interstitial, settings.IsInterstitialEnabled, settings.InterstitialId);
    make(_rewarded, settings.IsRewardedEnabled, settings.RewardedId);
}

MaxAdvertisingServiceImplementor::~MaxAdvertisingServiceImplementor() = default;

void MaxAdvertisingServiceImplementor::SetUserConsent(bool hasConsent) {
    _mediation.SetHasUserConsent(hasConsent);
}

std::vector<IEventAds*> MaxAdvertisingServiceImplementor::GetSupportedAdsModules() const {
    std::vector<IEventAds*> modules = {_banner.get(), _interstitial.get(), _rewarded.get()};
    // With the banner off, for example, the interstitial and the rewarded module remain, in this
    // order. The service still owns them.
    std::erase(modules, nullptr);
    return modules;
}

void MaxAdvertisingServiceImplementor::LoadAds() {
    if (_interstitial)
        _interstitial->LoadInterstitial();
    if (_rewarded)
        _rewarded->LoadRewardedAd();
    if (_banner)
        _banner->LoadBanner();
}

}
