/*
 * Connects the shared logic of AdvertisingController with rewarded videos: it supplies the
 * functions with which a service is asked whether it has one and told to show it. How the video
 * ended reaches the caller through the callback handed to ShowFullScreen.
 */
#pragma once

#include "ads/AdModule.h"
#include "ads/controllers/AdvertisingController.h"
#include "ads/services/ModuleImplementors.h"

namespace GameFlow {

class RewardedVideoController : public AdvertisingController<RewardedVideoModuleImplementor, IRewardedVideo> {
public:
    RewardedVideoController()
        : AdvertisingController(AdModule::Rewarded, &RewardedVideoModuleImplementor::IsVideoAvailable) {}

    /* Only asks whether some service could show a video now. It reserves nothing, so a later
       ShowVideo may still find none. */
    bool IsRewardedVideoAvailable() const { return FindAvailable(); }
    void ShowVideo(const std::string& placement, Callback callback, const Callback& analyticsCallback = {}) {
        ShowFullScreen(placement, std::move(callback), analyticsCallback,
                       &RewardedVideoModuleImplementor::ShowVideo);
    }
    void HideRewardedVideo(const Callback& callback = {}) {
        GiveUpFullScreen(callback, "HideRewardedVideo method for IRewardedVideo not implemented");
    }

private:
    void OnAdRevenuePaidEvent(const AdRevenue& revenue) override { ReportVideoRevenue(revenue); }
};

}
