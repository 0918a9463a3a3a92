/*
 * Connects the shared logic of AdvertisingController with interstitials: it supplies the functions
 * with which a service is asked whether it has one and told to show it. Callers use the named
 * methods, which pass their callbacks on to the base class.
 */
#pragma once

#include "ads/AdModule.h"
#include "ads/controllers/AdvertisingController.h"
#include "ads/services/ModuleImplementors.h"

namespace GameFlow {

class InterstitialController : public AdvertisingController<InterstitialModuleImplementor, IInterstitial> {
public:
    InterstitialController()
        : AdvertisingController(AdModule::Interstitial,
                                &InterstitialModuleImplementor::IsInterstitialAvailable) {}

    bool IsInterstitialAvailable() const { return FindAvailable(); }
    void ShowInterstitial(const std::string& placement, Callback callback,
                          const Callback& analyticsCallback = {}) {
        /* The callback is moved on, while analyticsCallback stays the caller's and is only passed
           by reference. */
        ShowFullScreen(placement, std::move(callback), analyticsCallback,
                       &InterstitialModuleImplementor::ShowInterstitial);
    }
    void HideInterstitial(const Callback& callback = {}) {
        GiveUpFullScreen(callback, "HideInterstitial method for IInterstitial not implemented");
    }

private:
    /* Revenue from interstitials is reported in the same way as that from rewarded videos. */
    void OnAdRevenuePaidEvent(const AdRevenue& revenue) override { ReportVideoRevenue(revenue); }
};

}
