/*
 * Passes what advertisements earn to three services, each in its own form. SendImpressionData
 * unpacks the details and serves two of them, while TrackAdRevenueForFacebook serves the social
 * network and also collects revenues for a combined purchase. That collection is loaded by the
 * constructor and written to a file after each addition, so it continues across runs of the game.
 */
#include "services/analytics/CommonEvents.h"

#include "engine/core/Log.h"
#include "engine/device/Device.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/JsonConvert.h"
#include "services/analytics/AppsFlyerAnalyticsServiceImplementor.h"
#include "services/analytics/FirebaseAnalyticsServiceImplementor.h"
#include "services/platform/ISocialNetwork.h"

#include <algorithm>

namespace GameFlow {

namespace {

constexpr const char* BufferFile = "fb.data";
constexpr const char* Currency = "USD";

// Used for the log only. Names and values alternate in the map's items, so each name must be
// followed directly by its value. Each value is written by its own type.
std::string ToJson(const AnalyticsParameters& parameters) {
    engine::Yaml map{.kind = engine::Yaml::Kind::Map};
    for (const auto& [name, parameter] : parameters) {
        map.items.push_back(engine::Yaml::FromText(name));
        map.items.push_back(std::visit([](const auto& value) { return engine::Write(value); }, parameter));
    }
    return engine::Json::ToText(map);
}

// Placeholders such as {2} are positions in values, so a text may use them in another order than
// the list.
void Report(const char* format, const std::vector<std::string>& values) {
    engine::Log::Info(StringExtension::Format(format, values));
}

}

void CommonEvents::SendAdAvailable(const std::string& module, const std::string& placement,
                                   const std::string& error) {
    // Listeners learn only whether there was an error, not its text.
    OnSendAdAvailable(module, placement, error.empty());
}

void CommonEvents::SendAdRevenue(const AdRevenue& revenue) {
    _firebase.SendEvent("ad_impression", {{"ad_platform", "max"},
                                          {"ad_source", revenue.networkName},
                                          {"ad_unit_name", revenue.adUnitIdentifier},
                                          {"ad_format", revenue.adFormat},
                                          {"value", revenue.revenue},
                                          {"currency", Currency}});
}

void CommonEvents::SendImpressionData(const std::string&, const std::string& impression,
                                      const std::string& adUnitIdentifier, float revenue) {
    // A negative revenue is reported to neither service. Zero is still reported.
    if (revenue < 0)
        return;
    auto details = JsonConvert::DeserializeObject<std::map<std::string, std::string>>(impression);
    // A missing key gives an empty text, because operator[] adds it. The second lookup may add an
    // entry too, but references into a std::map stay valid when that happens.
    const std::string& networkName = details["network_name"];
    const std::string& countryCode = details["country_code"];
    TrackAdRevenueForFirebase(adUnitIdentifier, networkName, revenue, countryCode);
    // This service takes texts, so the revenue is formatted here and parsed again by its
    // SendAdRevenue. The unit and the location have no arguments of their own there and travel as
    // further details.
    _appsFlyer.SendAdRevenue({{"adUnitIdentifier", adUnitIdentifier},
                              {"currency", Currency},
                              {"networkName", networkName},
                              {"value", StringExtension::FormatNumber(revenue)},
                              {"location", countryCode}});
}

void CommonEvents::TrackAdRevenueForFirebase(const std::string& adUnitIdentifier,
                                             const std::string& networkName, double revenue,
                                             const std::string& countryCode) {
    const AnalyticsParameters purchase = {{"adUnitIdentifier", adUnitIdentifier},
                                          {"currency", Currency},
                                          {"networkName", networkName},
                                          {"value", revenue},
                                          {"location", countryCode}};
    _firebase.SendEvent("purchase", purchase);
    Report("[AdRevenue - Firebase] Event purchase logged with data: {0};", {ToJson(purchase)});
}

// A single advertisement is reported as at least 0.01 dollars, a purchase with the exact sum.
void CommonEvents::TrackAdRevenueForFacebook(double revenue, const std::string& module,
                                             const std::string& networkName) {
    // Revenue that arrives before the network is ready is neither reported nor added to the
    // collection.
    if (!_socialNetwork.IsInitialized())
        return engine::Log::Error("FB is not initialized!");
    // The comparison ignores upper case, so "Rewarded" matches "rewarded". Other kinds, such as
    // banners, are left out of the combined purchase as well.
    if (std::ranges::count(FBFullscrenAdModules, StringExtension::ToLower(module)) == 0)
        return;
    // The minimum applies to this single report only. Ten advertisements at 0.004 are each
    // reported as 0.01, but their purchase is 0.04, because the collection below keeps the exact
    // revenue.
    const double value = std::max(revenue, 0.01);
    _socialNetwork.LogAppEvent("ad_revenue_max", float(value),
                               {{"value", value},
                                {"fb_num_items", 1},
                                {"fb_currency", Currency},
                                {"fb_content_type", module},
                                {"fb_content_id", networkName}});
    Report(
        "[AdRevenue - Facebook] Event ad_revenue_max for module {0} logged with: value = {1} (before round "
        "was: {3}); currency = USD; fb_content_id = {2};",
        {module, JsonConvert::SerializeObject(value), networkName, JsonConvert::SerializeObject(revenue)});
    _fbPurchaseEvents.push_back({revenue});
    // Reached with the tenth revenue. Using >= rather than == also covers a file that already
    // holds ten or more entries; all of them then go into one purchase.
    if (_fbPurchaseEvents.size() >= FBPurchaseEventsBufferSize) {
        double sum = 0;
        for (const FBPurchaseEvent& event : _fbPurchaseEvents)
            sum += event.revenue;
        _socialNetwork.LogPurchase(float(sum), Currency,
                                   {{"fb_num_items", int(_fbPurchaseEvents.size())},
                                    {"fb_currency", Currency},
                                    {"fb_content_type", "ad_revenue"}});
        Report(
            "[AdRevenue - Facebook] Event Purchase for module {0} logged with: fb_num_items = {2}; value =  "
            "{1}; currency = USD; fb_content_type = ad_revenue;",
            {module, JsonConvert::SerializeObject(sum), std::to_string(_fbPurchaseEvents.size())});
        // Must come after both reports above, which still read the number of collected revenues.
        _fbPurchaseEvents.clear();
    } else {
        Report("[AdRevenue - Facebook] Ad impressions collected: {0}. Buffer size is: {1}",
               {std::to_string(_fbPurchaseEvents.size()), std::to_string(FBPurchaseEventsBufferSize)});
    }
    // Runs in both cases: it keeps a new revenue for the next run, or empties the file after a
    // purchase so that the same revenues aren't summed again.
    SaveFbEventsBuffer();
}

void CommonEvents::LoadFbEventsBuffer() {
    try {
        // A missing file counts as an empty text and leaves the collection as it is. Only the
        // first line is read, which is all that SaveFbEventsBuffer writes.
        const std::string text = engine::Device::Get().files.Read(BufferFile).value_or("");
        if (const std::string firstLine = text.substr(0, text.find('\n')); !firstLine.empty())
            _fbPurchaseEvents = JsonConvert::DeserializeObject<std::vector<FBPurchaseEvent>>(firstLine);
    } catch (const std::exception& error) {
        // The assignment didn't take place, so the game goes on with the collection it had, which
        // is empty in the constructor. The next save overwrites the file.
        engine::Log::Error(std::string(BufferFile) + " is damaged and will be replaced: " + error.what());
    }
}

void CommonEvents::SaveFbEventsBuffer() const {
    engine::Device::Get().files.Write(BufferFile, JsonConvert::SerializeObject(_fbPurchaseEvents) + "\n");
}

}
