/*
 * Gathers what is known about one paid advertisement in a RevenueInfo and turns it into JSON text.
 * The values come from the advertisement, the mediation and the version of the app.
 */
#include "ads/services/MaxUtils.h"

#include "foundation/JsonConvert.h"
#include "services/platform/ApplicationVersionComparator.h"

namespace GameFlow {

namespace {

// Holds nothing but text. GetRevenueInfo fills it by designated initialisers, which C++ wants in
// the order of declaration, so reorder both together.
struct RevenueInfo {
    FIELDS(RevenueInfo, void, ad_format, country_code, id, max_ad_unit_id, network_name, revenue,
           third_party_ad_placement_id, app_version, user_segment)

    std::string ad_format;
    std::string country_code;
    std::string id;
    std::string max_ad_unit_id;
    std::string network_name;
    // A number turned into JSON text beforehand, so it is written as a string, not as a number.
    std::string revenue;
    std::string third_party_ad_placement_id;
    std::string app_version;
    std::string user_segment;
};

}

std::string MaxUtils::GetRevenueInfo(AdModule module, const std::string& unitId, const IAdMediation::Ad& ad,
                                     const IAdMediation& mediation) {
    return JsonConvert::SerializeObject(
        RevenueInfo{.ad_format = std::string(engine::NameOf(module)),
                    .country_code = mediation.GetCountryCode(),
                    .id = ad.creativeIdentifier,
                    .max_ad_unit_id = unitId,
                    .network_name = ad.networkName,
                    .revenue = JsonConvert::SerializeObject(ad.revenue),
                    .third_party_ad_placement_id = ad.networkPlacement,
                    .app_version = ApplicationVersionComparator::GetCurrentAppVersion(),
                    .user_segment = mediation.GetUserSegment()});
}

}
