#pragma once

#include "ads/controllers/FullScreenController.h"

namespace GameFlow {

/// Interrupts the player with a film.
class InterstitialController : public FullScreenController<InterstitialModuleImplementor> {
public:
    explicit InterstitialController(const ServicesInitializer& startedServices)
        : FullScreenController(AdModule::Interstitial, startedServices) {}

private:
    bool IsAvailable(const InterstitialModuleImplementor& module) const override {
        return module.IsInterstitialAvailable();
    }
    void Begin(InterstitialModuleImplementor& module, const std::string& placement) const override {
        module.ShowInterstitial(placement);
    }
};

}
