#pragma once

#include "ads/controllers/AdvertisingController.h"
#include "ads/services/ModuleImplementors.h"

namespace GameFlow {

/// Shows players a film for which they get something, one at a time.
class RewardedVideoController : public AdvertisingController<RewardedVideoModuleImplementor> {
public:
    explicit RewardedVideoController(const ServicesInitializer& startedServices)
        : AdvertisingController(AdModule::Rewarded, startedServices) {}

    bool IsRewardedVideoAvailable() const { return FindAvailable(); }

    /// The first callback hears how it ended, the second one only that a service was asked to show one.
    void ShowVideo(const std::string& placement, Callback callback, const Callback& analyticsCallback = {});
    void HideRewardedVideo(const Callback& callback = {});

private:
    bool IsAvailable(const RewardedVideoModuleImplementor& module) const override {
        return module.IsVideoAvailable();
    }
};

}
