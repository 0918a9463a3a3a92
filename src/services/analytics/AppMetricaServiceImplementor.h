#pragma once

#include "services/platform/ISecondAnalytics.h"

namespace GameFlow {

/// Sends events to the second analytics service, and reports how long each step of the game's start took.
class AppMetricaServiceImplementor {
public:
    explicit AppMetricaServiceImplementor(ISecondAnalytics& analytics) : _analytics(analytics) {}

    void SendEvent(const std::string& eventName, const AnalyticsParameters& eventData) {
        _analytics.ReportEvent(eventName, eventData);
    }

    /// Reports the next step of the game's start, like "_start_integrations".
    void SendTechnicalEvent(const std::string& stepName);

    /// Reports the next step of loading the remote settings. These steps have numbers of their own.
    void SendFirebaseTechnicalEvent(const std::string& eventName, const std::string& stepName);

    /// Reports one of these steps, with the milliseconds since the step before.
    void SendTechnicalEvent(const std::string& eventName, const std::string& stepName, float time);

    void SendPendingEvents() { _analytics.SendEventsBuffer(); }

private:
    /// Steps that are numbered together, such as those of the game's start.
    struct Family {
        int count = 0;
        double lastTime = 0;  // In seconds.
    };
    void SendStep(Family& family, const std::string& eventName, const std::string& stepName);

    ISecondAnalytics& _analytics;
    Family _start;
    Family _remoteSettings;
};

}
