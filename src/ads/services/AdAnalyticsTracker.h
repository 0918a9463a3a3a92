#pragma once

#include "engine/core/Enum.h"

#include <string>

namespace GameFlow {

DECLARE_ENUM(AdModule)
class CommonEvents;
class IAdvertisingService;
struct AdRevenue;

/// Tells those who count whether there were advertisements when the game wanted some, and what they earned.
class AdAnalyticsTracker {
public:
    /// Without reports nobody hears of anything.
    explicit AdAnalyticsTracker(CommonEvents* reports = nullptr) : _reports(reports) {}

    /// How reports call a kind, like "rewarded".
    static std::string ModuleToType(AdModule module);

    /// Strips are not counted. Without an error there was one.
    void SendAdAvailable(AdModule module, const std::string& adIdentifier, const std::string& error) const;

    void SendAdRevenue(const AdRevenue& revenue) const;

    /// Films also help the social network to find players.
    void SendFilmRevenue(AdModule module, const AdRevenue& revenue) const;

    void SendImpressionDataReceive(const IAdvertisingService& service, AdModule module,
                                   const std::string& impression, const std::string& adIdentifier,
                                   float revenue) const;

private:
    CommonEvents* _reports;
};

}
