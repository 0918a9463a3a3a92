#pragma once

#include "services/analytics/AnalyticsParameters.h"
#include "services/analytics/QJAppsFlyerSettings.h"
#include "services/platform/IAttribution.h"

namespace GameFlow {

/// Tells who has led the player to the game how well that went.
class AppsFlyerAnalyticsServiceImplementor {
public:
    AppsFlyerAnalyticsServiceImplementor(const QJAppsFlyerSettings& settings, IAttribution& attribution)
        : _appsFlyerSettings(settings), _attribution(attribution) {}

    engine::Task<> Initialize();
    bool IsInitialized() const { return _isInitialized; }

    void SendEvent(const std::string& eventName, const AnalyticsParameters& eventData);
    void SendAdRevenue(const std::string& networkName, double revenue, const std::string& currency,
                       const IAttribution::Texts& more) {
        _attribution.LogAdRevenue(networkName, revenue, currency, more);
    }

    /// Tells this installation from all others.
    static std::string GetAppsFlyerId();

    /// Whether winning that level of the story is worth an event.
    static bool NeedToSendLevelComplete(int levelNumber);

private:
    const QJAppsFlyerSettings& _appsFlyerSettings;
    IAttribution& _attribution;
    bool _isInitialized = false;
};

}
