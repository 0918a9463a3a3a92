#pragma once

#include "ads/AdModule.h"
#include "ads/controllers/FullScreenController.h"

namespace GameFlow {

/// Interrupts the player with a film.
class InterstitialController : public FullScreenController<InterstitialModuleImplementor> {
public:
    explicit InterstitialController(const ServicesInitializer& startedServices)
        : FullScreenController(AdModule::Interstitial, startedServices) {}

    bool IsInterstitialAvailable() const { return FindAvailable(); }
    void ShowInterstitial(const std::string& placement, Callback callback,
                          const Callback& analyticsCallback = {}) {
        Show(placement, std::move(callback), analyticsCallback);
    }
    void HideInterstitial(const Callback& callback = {}) {
        GiveUpFullScreen(callback, "HideInterstitial method for IInterstitial not implemented");
    }

private:
    bool IsAvailable(const InterstitialModuleImplementor& module) const override {
        return module.IsInterstitialAvailable();
    }
    void Begin(InterstitialModuleImplementor& module, const std::string& placement) const override {
        module.ShowInterstitial(placement);
    }
};

}
