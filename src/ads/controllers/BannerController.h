#pragma once

#include "ads/AdModule.h"
#include "ads/controllers/AdvertisingController.h"
#include "ads/services/ModuleImplementors.h"

namespace GameFlow {

/// Shows and hides the strip at the edge of the screen.
class BannerController : public AdvertisingController<BannerModuleImplementor, IBanner> {
public:
    BannerController()
        : AdvertisingController(AdModule::Banner, &BannerModuleImplementor::IsBannerAvailable) {}

    bool IsBannerAvailable() const { return FindAvailable(); }

    // Watched means that the player sees it now, or does not see it any more.
    void ShowBanner(const std::string& placement, Callback callback = {});
    void HideBanner(const Callback& callback = {});

private:
    void AdvertisingService_OnAdShow(const AdReport& report) override;

    BannerModuleImplementor* _activeBanner = nullptr;  // The last one on the screen.
};

}
