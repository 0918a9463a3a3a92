/*
 * Finds a service, lets BeginFullScreen decide whether the video may start, and only then asks the
 * service to show it.
 */
#include "ads/controllers/RewardedVideoController.h"

namespace GameFlow {

void RewardedVideoController::ShowVideo(const std::string& placement, Callback callback,
                                        const Callback& analyticsCallback) {
    RewardedVideoModuleImplementor* service = FindAvailable();
    if (!BeginFullScreen(placement, std::move(callback), service))
        return;
    service->ShowVideo(placement);
    // Watched only means here that the service was asked to show the video, not that the player
    // has seen it to the end.
    if (analyticsCallback)
        analyticsCallback(AdActionResultType::Watched);
}

void RewardedVideoController::HideRewardedVideo(const Callback& callback) {
    GiveUpFullScreen(callback, "HideRewardedVideo method for IRewardedVideo not implemented");
}

}
