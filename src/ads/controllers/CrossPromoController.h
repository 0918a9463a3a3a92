#pragma once

#include "ads/AdModule.h"
#include "ads/controllers/AdvertisingController.h"
#include "ads/services/ModuleImplementors.h"
#include "foundation/Saved.h"

namespace GameFlow {

/// Interrupts the player with other games of ours, and counts how often a day. No service has any yet.
class CrossPromoController : public AdvertisingController<CrossPromoModuleImplementor, ICrossPromo> {
public:
    Saved<int> CountInterstitialShownPerDay{"interstitialTimesShown"};

    /// When the first of them was seen, in seconds since 1970.
    Saved<int> FirstInterstitialShownDataInSeconds{"interstitialFirstShown", -1};

    CrossPromoController()
        : AdvertisingController(AdModule::Interstitial,
                                &CrossPromoModuleImplementor::IsInterstitialAvailable) {}

    bool IsInterstitialAvailable() { return FindInterstitial(); }
    void ShowInterstitial(const std::string& placement, Callback callback);

    /// A day after the first one the count begins anew.
    void UpdateInterstitialDailyData();

private:
    CrossPromoModuleImplementor* FindInterstitial();
    void AdvertisingService_OnAdShow(const AdReport& report) override;
};

}
