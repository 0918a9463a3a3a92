/*
 * Shows an interstitial if none is showing and a service has one, and keeps a saved count of them
 * for a period that starts with the first. Availability checks go through FindInterstitial too, so
 * even asking can reset an outdated count.
 */
#include "ads/controllers/CrossPromoController.h"

#include "foundation/DateTime.h"

namespace GameFlow {

namespace {

int GetUnixTime() {
    return int(DateTime::UtcNow() - DateTime(1970, 1, 1));
}

}

CrossPromoModuleImplementor* CrossPromoController::FindInterstitial() {
    UpdateInterstitialDailyData();
    return FindAvailable();
}

void CrossPromoController::UpdateInterstitialDailyData() {
    constexpr int Day = 86400;
    // With a first show at 1000000, the count survives until 1086400 and is reset from 1086401 on.
    // The initial time of -1 lies so far back that it counts as outdated.
    if (GetUnixTime() - FirstInterstitialShownDataInSeconds > Day)
        CountInterstitialShownPerDay = 0;
}

void CrossPromoController::ShowInterstitial(const std::string& placement, Callback callback) {
    CrossPromoModuleImplementor* service = _isShowing ? nullptr : FindInterstitial();
    if (!service) {
        if (callback)
            callback(AdActionResultType::Not_Available);
        return;
    }
    _advertisingPlacement = placement;
    _advertisingHideCallback = std::move(callback);
    // Counts the request to the service, before any report about it has come.
    CountInterstitialShownPerDay += 1;
    _isShowing = true;
    service->ShowInterstitial();
}

void CrossPromoController::AdvertisingService_OnAdShow(const AdReport& report) {
    AdvertisingController::AdvertisingService_OnAdShow(report);
    // Only the first interstitial of a period sets its start. Later ones leave it alone, so they
    // don't prolong the period.
    if (CountInterstitialShownPerDay == 1)
        FirstInterstitialShownDataInSeconds = GetUnixTime();
}

}
