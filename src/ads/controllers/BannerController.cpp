/*
 * Shows one banner at a time and answers through the callback that ShowBanner stores. The answer
 * comes at once if a banner is already showing or none is available, and otherwise when
 * AdvertisingService_OnAdShow brings the service's report.
 */
#include "ads/controllers/BannerController.h"

#include <utility>

namespace GameFlow {

void BannerController::ShowBanner(const std::string& placement, Callback callback) {
    // An empty placement keeps the name from the previous call.
    if (!placement.empty())
        _advertisingPlacement = placement;
    _advertisingHideCallback = std::move(callback);
    if (_isShowing)
        return Answer(AdActionResultType::Watched);
    _activeBanner = FindAvailable();
    if (!_activeBanner)
        return Answer(AdActionResultType::Not_Available);
    _isShowing = true;
    _activeBanner->ShowBanner(_advertisingPlacement);
}

void BannerController::AdvertisingService_OnAdShow(const AdReport& report) {
    AdvertisingController::AdvertisingService_OnAdShow(report);
    Answer(report.result);
}

void BannerController::HideBanner(const Callback& callback) {
    // ShowBanner sets _isShowing only after it has found a banner, so _activeBanner isn't null
    // here. A second call in a row skips the service but still calls back.
    if (std::exchange(_isShowing, false))
        _activeBanner->HideBanner();
    if (callback)
        callback(AdActionResultType::Watched);
}

}
