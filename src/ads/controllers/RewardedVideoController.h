#pragma once

#include "ads/controllers/FullScreenController.h"

namespace GameFlow {

/// Shows players a film for which they get something.
class RewardedVideoController : public FullScreenController<RewardedVideoModuleImplementor> {
public:
    explicit RewardedVideoController(const ServicesInitializer& startedServices)
        : FullScreenController(AdModule::Rewarded, startedServices) {}

private:
    bool IsAvailable(const RewardedVideoModuleImplementor& module) const override {
        return module.IsVideoAvailable();
    }
    void Begin(RewardedVideoModuleImplementor& module, const std::string& placement) const override {
        module.ShowVideo(placement);
    }
};

}
