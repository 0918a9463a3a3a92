/*
 * Passes a request to the first service that FindAvailable returns, and reports to analytics
 * whether there was one. A request that comes while another is showing is refused before it
 * touches the shared state or the analytics.
 */
#include "ads/controllers/FullScreenAdController.h"

#include "ads/services/EventAdsImplementor.h"
#include "services/analytics/CommonEvents.h"

namespace GameFlow {

bool FullScreenAdController::Show(const std::string& placement, Callback callback) {
    if (_isShowing) {
        // Answers the new caller directly, because _advertisingHideCallback still belongs to the
        // advertisement that is showing.
        if (callback)
            callback(AdActionResultType::Not_Available);
        return false;
    }
    _advertisingPlacement = placement;
    _advertisingHideCallback = std::move(callback);
    EventAdsImplementor* service = FindAvailable();
    if (_reports)
        _reports->SendAdAvailable(ToAnalyticsName(GetAdModule()), placement,
                                  service ? "" : CommonEvents::NoAdAvailable);
    if (!service) {
        Answer(AdActionResultType::Not_Available);
        return false;
    }
    // Set before the call to the service, so that a Show from within that call is refused.
    _isShowing = true;
    service->Show(placement);
    return true;
}

}
