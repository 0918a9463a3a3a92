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

    /// What an advertisement has earned: "value" and "currency", its "networkName", and whatever else is
    /// known.
    void SendAdRevenue(const IAttribution::Texts& revenue);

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
