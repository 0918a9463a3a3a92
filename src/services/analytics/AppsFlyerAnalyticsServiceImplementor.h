#pragma once

#include "engine/core/Task.h"
#include "services/analytics/AnalyticsParameters.h"
#include "services/analytics/QJAppsFlyerSettings.h"

namespace GameFlow {

/// Tells who has led the player to the game how well that went. On this machine it only writes into the
/// Journal.
class AppsFlyerAnalyticsServiceImplementor {
public:
    explicit AppsFlyerAnalyticsServiceImplementor(const QJAppsFlyerSettings& settings)
        : _appsFlyerSettings(settings) {}
    virtual ~AppsFlyerAnalyticsServiceImplementor() = default;

    virtual engine::Task<> Initialize();

    void SendEvent(const std::string& eventName, const AnalyticsParameters& eventData);

    /// Tells this installation from all others.
    static std::string GetAppsFlyerId();

    /// Whether winning that level of the story is worth an event.
    static bool NeedToSendLevelComplete(int levelNumber);

private:
    QJAppsFlyerSettings _appsFlyerSettings;
};

}
