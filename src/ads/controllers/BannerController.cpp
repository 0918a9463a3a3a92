#include "ads/controllers/BannerController.h"

#include "ads/services/EventAdsImplementor.h"

#include <utility>

namespace GameFlow {

void BannerController::ShowBanner(const std::string& placement, Callback callback) {
    _advertisingPlacement = placement;
    _advertisingHideCallback = std::move(callback);
    if (!_isShowing)
        _activeBanner = FindAvailable();
    if (_activeBanner && !std::exchange(_isShowing, true))
        _activeBanner->Show(placement);
    Answer(_activeBanner ? AdActionResultType::Watched : AdActionResultType::Not_Available);
}

void BannerController::HideBanner(const Callback& callback) {
    _isShowing = false;
    if (EventAdsImplementor* banner = std::exchange(_activeBanner, nullptr))
        banner->Hide();
    if (callback)
        callback(AdActionResultType::Watched);
}

}
