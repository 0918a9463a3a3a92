/*
 * Finds a service, lets BeginFullScreen decide whether the interstitial may start, and only then
 * asks the service to show it.
 */
#include "ads/controllers/InterstitialController.h"

namespace GameFlow {

void InterstitialController::ShowInterstitial(const std::string& placement, Callback callback,
                                              const Callback& analyticsCallback) {
    InterstitialModuleImplementor* service = FindAvailable();
    // The service may be null here. BeginFullScreen has to return false for that, because the
    // pointer is used right after.
    if (!BeginFullScreen(placement, std::move(callback), service))
        return;
    service->ShowInterstitial(placement);
    if (analyticsCallback)
        analyticsCallback(AdActionResultType::Watched);
}

void InterstitialController::HideInterstitial(const Callback& callback) {
    GiveUpFullScreen(callback, "HideInterstitial method for IInterstitial not implemented");
}

}
