#pragma once

#include "ads/controllers/AdvertisingController.h"
#include "ads/services/ModuleImplementors.h"

namespace GameFlow {

/// Interrupts the player with a film, one at a time.
class InterstitialController : public AdvertisingController<InterstitialModuleImplementor> {
public:
    explicit InterstitialController(const ServicesInitializer& startedServices)
        : AdvertisingController(AdModule::Interstitial, startedServices) {}

    bool IsInterstitialAvailable() const { return FindAvailable(); }

    /// The first callback hears how it ended, the second one only that a service was asked to show one.
    void ShowInterstitial(const std::string& placement, Callback callback,
                          const Callback& analyticsCallback = {});
    void HideInterstitial(const Callback& callback = {});

private:
    bool IsAvailable(const InterstitialModuleImplementor& module) const override {
        return module.IsInterstitialAvailable();
    }
};

}
