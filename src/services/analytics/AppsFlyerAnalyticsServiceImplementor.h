#pragma once

#include "services/analytics/AnalyticsParameters.h"
#include "services/analytics/QJAppsFlyerSettings.h"
#include "services/platform/IAttribution.h"

namespace GameFlow {

/// Sends events to the attribution service (IAttribution).
class AppsFlyerAnalyticsServiceImplementor {
public:
    AppsFlyerAnalyticsServiceImplementor(const QJAppsFlyerSettings& settings, IAttribution& attribution)
        : _appsFlyerSettings(settings), _attribution(attribution) {}

    engine::Task<> Initialize();
    bool IsInitialized() const { return _isInitialized; }

    void SendEvent(const std::string& eventName, const AnalyticsParameters& eventData);

    /// Reports what an advertisement has earned: "value", "currency", "networkName" and further details.
    void SendAdRevenue(const IAttribution::Texts& revenue);

    /// Returns an id of this installation. Creates and saves it in the first call.
    static std::string GetAppsFlyerId();

    /// Whether winning this level of the story is reported.
    static bool NeedToSendLevelComplete(int levelNumber);

private:
    const QJAppsFlyerSettings& _appsFlyerSettings;
    IAttribution& _attribution;
    bool _isInitialized = false;
};

}
