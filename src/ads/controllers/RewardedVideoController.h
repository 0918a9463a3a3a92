#pragma once

#include "ads/AdModule.h"
#include "ads/controllers/FullScreenController.h"

namespace GameFlow {

/// Shows players a film for which they get something.
class RewardedVideoController : public FullScreenController<RewardedVideoModuleImplementor> {
public:
    explicit RewardedVideoController(const ServicesInitializer& startedServices)
        : FullScreenController(AdModule::Rewarded, startedServices) {}

    bool IsRewardedVideoAvailable() const { return FindAvailable(); }
    void ShowVideo(const std::string& placement, Callback callback, const Callback& analyticsCallback = {}) {
        Show(placement, std::move(callback), analyticsCallback);
    }
    void HideRewardedVideo(const Callback& callback = {}) {
        GiveUpFullScreen(callback, "HideRewardedVideo method for IRewardedVideo not implemented");
    }

private:
    bool IsAvailable(const RewardedVideoModuleImplementor& module) const override {
        return module.IsVideoAvailable();
    }
    void Begin(RewardedVideoModuleImplementor& module, const std::string& placement) const override {
        module.ShowVideo(placement);
    }
};

}
