/*
 * Forwards advertising events to CommonEvents, turning the kind into its text name where a report
 * needs it. Without a CommonEvents object each Send method does nothing, so callers needn't check.
 */
#include "ads/services/AdAnalyticsTracker.h"

#include "ads/AdModule.h"
#include "ads/services/IAdvertisingService.h"
#include "services/analytics/CommonEvents.h"

namespace GameFlow {

std::string AdAnalyticsTracker::ModuleToType(AdModule module) {
    switch (module) {
        case AdModule::None:
            return "None";
        case AdModule::Rewarded:
            return "rewarded";
        case AdModule::Interstitial:
            return "interstitial";
        case AdModule::Banner:
            return "banner";
    }
    // Reached only by a value that is none of the enumerators above. As there is no default label,
    // compilers can warn when a new kind is missing.
    return {};
}

void AdAnalyticsTracker::SendAdAvailable(AdModule module, const std::string& adIdentifier,
                                         const std::string& error) const {
    // Banners are dropped only in this report; the revenue and impression reports below accept
    // them.
    if (_reports && module != AdModule::Banner)
        _reports->SendAdAvailable(ModuleToType(module), adIdentifier, error);
}

void AdAnalyticsTracker::SendAdRevenue(const AdRevenue& revenue) const {
    if (_reports)
        _reports->SendAdRevenue(revenue);
}

void AdAnalyticsTracker::SendVideoRevenue(AdModule module, const AdRevenue& revenue) const {
    if (_reports)
        _reports->TrackAdRevenueForFacebook(revenue.revenue, ModuleToType(module), revenue.networkName);
}

// The kind has no name here because this report doesn't contain it.
void AdAnalyticsTracker::SendImpressionDataReceive(const IAdvertisingService& service, AdModule,
                                                   const std::string& impression,
                                                   const std::string& adIdentifier, float revenue) const {
    if (_reports)
        _reports->SendImpressionData(service.GetServiceName(), impression, adIdentifier, revenue);
}

}
