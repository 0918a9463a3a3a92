#pragma once

#include "ads/AdModule.h"
#include "ads/controllers/AdvertisingController.h"
#include "ads/services/ModuleImplementors.h"
#include "foundation/Saved.h"

namespace GameFlow {

/// Shows interstitials for our other games, and counts them for each day. No service has such ones yet.
class CrossPromoController : public AdvertisingController<CrossPromoModuleImplementor, ICrossPromo> {
public:
    Saved<int> CountInterstitialShownPerDay{"interstitialTimesShown"};

    /// The time of the first interstitial of the day, in seconds since 1970.
    Saved<int> FirstInterstitialShownDataInSeconds{"interstitialFirstShown", -1};

    CrossPromoController()
        : AdvertisingController(AdModule::Interstitial,
                                &CrossPromoModuleImplementor::IsInterstitialAvailable) {}

    bool IsInterstitialAvailable() { return FindInterstitial(); }
    void ShowInterstitial(const std::string& placement, Callback callback);

    /// Sets the number of interstitials back to 0 one day after the first of them was shown.
    void UpdateInterstitialDailyData();

private:
    CrossPromoModuleImplementor* FindInterstitial();
    void AdvertisingService_OnAdShow(const AdReport& report) override;
};

}
