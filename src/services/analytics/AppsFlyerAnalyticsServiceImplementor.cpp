/*
 * Turns events and advertisement revenue into the form that the attribution service takes. Event
 * parameters pass through the ToText overloads, while revenue arrives as texts and is split into
 * the service's separate arguments. The installation id and the choice of reported levels are
 * static and work without an instance.
 */
#include "services/analytics/AppsFlyerAnalyticsServiceImplementor.h"

#include "engine/core/FromChars.h"
#include "engine/core/Log.h"
#include "foundation/CustomDebug.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/DateTime.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/JsonConvert.h"

#include <algorithm>
#include <array>

namespace GameFlow {

namespace {

std::string ToText(int value) {
    return std::to_string(value);
}
// Many values were floats before, and 0.1f as a double would read 0.10000000149011612.
std::string ToText(double value) {
    // A double that equals its own float is written with the float's short digits, so 0.1f reads
    // 0.1. Other doubles, such as 0.1 itself, would lose digits that way and are written as
    // doubles.
    return float(value) == value ? StringExtension::FormatNumber(float(value))
                                 : JsonConvert::SerializeObject(value);
}
std::string ToText(const std::string& value) {
    return value;
}

}

engine::Task<> AppsFlyerAnalyticsServiceImplementor::Initialize() {
    CustomDebug::Log("[Appsflyer] Init start");
    co_await _attribution.Start(_appsFlyerSettings.appID, _appsFlyerSettings.devKey);
    engine::Log::Info("[Appsflyer] Init complete");
    // Set only after Start has finished, so IsInitialized is false while it is still running.
    // SendEvent and SendAdRevenue don't check this flag.
    _isInitialized = true;
}

// The attribution service accepts only texts.
void AppsFlyerAnalyticsServiceImplementor::SendEvent(const std::string& eventName,
                                                     const AnalyticsParameters& eventData) {
    IAttribution::Texts values;
    // The visitor picks the ToText overload by the type held, so a new type of parameter needs an
    // overload of its own.
    for (const auto& [name, parameter] : eventData)
        values[name] = std::visit([](const auto& value) { return ToText(value); }, parameter);
    _attribution.SendEvent(eventName, values);
}

void AppsFlyerAnalyticsServiceImplementor::SendAdRevenue(const IAttribution::Texts& revenue) {
    std::string network;
    std::string currency;
    double value = 0;
    IAttribution::Texts more;
    // Takes out the three entries that have arguments of their own. The others, such as
    // "location", are passed on as details. Without a "value" entry the revenue stays 0.
    for (const auto& [name, text] : revenue)
        if (name == "networkName")
            network = text;
        else if (name == "currency")
            currency = text;
        else if (name == "value")
            engine::FromChars(text.data(), text.data() + text.size(), value);
        else
            more[name] = text;
    _attribution.LogAdRevenue(network, value, currency, more);
}

// The id is a time in seconds since 2020. Two devices can have the same id, so reports also name the device.
std::string AppsFlyerAnalyticsServiceImplementor::GetAppsFlyerId() {
    constexpr const char* Key = "appsflyer_id";
    // Only an empty saved value leads to a new id, so later calls return the same text. A first
    // call at midnight UTC on 2 January 2020 would save "86400".
    if (CustomPlayerPrefs::GetString(Key).empty())
        CustomPlayerPrefs::SetString(Key,
                                     std::to_string((long long)(DateTime::UtcNow() - DateTime(2020, 1, 1))));
    return CustomPlayerPrefs::GetString(Key);
}

bool AppsFlyerAnalyticsServiceImplementor::NeedToSendLevelComplete(int levelNumber) {
    // Only exact matches count: level 15 is reported, level 20 is not, nor is any level above 100.
    constexpr std::array LevelsToTrack = {5, 10, 15, 25, 35, 50, 75, 100};
    return std::ranges::find(LevelsToTrack, levelNumber) != LevelsToTrack.end();
}

}
