#pragma once

#include "engine/core/Enum.h"

#include <string>

namespace GameFlow {

DECLARE_ENUM(AdModule)
class CommonEvents;
class IAdvertisingService;
struct AdRevenue;

class AdAnalyticsTracker {
public:
    /// If reports is null, nothing is reported.
    explicit AdAnalyticsTracker(CommonEvents* reports = nullptr) : _reports(reports) {}

    /// Returns the name of a kind of advertisement in reports, like "rewarded".
    static std::string ModuleToType(AdModule module);

    /// An empty error means that there was an advertisement. Banners aren't reported.
    void SendAdAvailable(AdModule module, const std::string& adIdentifier, const std::string& error) const;

    void SendAdRevenue(const AdRevenue& revenue) const;

    /// Reports what a video has earned to the social network (ISocialNetwork).
    void SendVideoRevenue(AdModule module, const AdRevenue& revenue) const;

    void SendImpressionDataReceive(const IAdvertisingService& service, AdModule module,
                                   const std::string& impression, const std::string& adIdentifier,
                                   float revenue) const;

private:
    CommonEvents* _reports;
};

}
