#pragma once

#include "ads/controllers/AdvertisingController.h"

namespace GameFlow {

/// Shows and hides the strip at the edge of the screen.
class BannerController : public AdvertisingController {
public:
    using AdvertisingController::AdvertisingController;

    // Watched means that the player sees it now, or does not see it any more.
    void ShowBanner(const std::string& placement, Callback callback = {});
    void HideBanner(const Callback& callback = {});

private:
    EventAdsImplementor* _activeBanner = nullptr;  // The one on the screen.
};

}
