#pragma once

#include "ads/AdModule.h"
#include "ads/controllers/AdvertisingController.h"
#include "ads/services/ModuleImplementors.h"

namespace GameFlow {

class BannerController : public AdvertisingController<BannerModuleImplementor, IBanner> {
public:
    BannerController()
        : AdvertisingController(AdModule::Banner, &BannerModuleImplementor::IsBannerAvailable) {}

    bool IsBannerAvailable() const { return FindAvailable(); }

    // Call back with Watched when the banner is visible or hidden, or with Not_Available if none is loaded.
    void ShowBanner(const std::string& placement, Callback callback = {});
    void HideBanner(const Callback& callback = {});

private:
    void AdvertisingService_OnAdShow(const AdReport& report) override;

    BannerModuleImplementor* _activeBanner = nullptr;  // The banner that was shown most recently.
};

}
