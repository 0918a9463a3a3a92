#pragma once

#include "services/platform/ISecondAnalytics.h"

namespace GameFlow {

/// The second service for analytics. It also hears how long each part of the start took.
class AppMetricaServiceImplementor {
public:
    explicit AppMetricaServiceImplementor(ISecondAnalytics& analytics) : _analytics(analytics) {}

    void SendEvent(const std::string& eventName, const AnalyticsParameters& eventData) {
        _analytics.ReportEvent(eventName, eventData);
    }

    /// The next step of the start, like "_start_integrations".
    void SendTechnicalEvent(const std::string& stepName);

    /// The next step of the remote settings. They are counted for themselves.
    void SendFirebaseTechnicalEvent(const std::string& eventName, const std::string& stepName);

    /// Any step of one of them, with the milliseconds since the one before.
    void SendTechnicalEvent(const std::string& eventName, const std::string& stepName, float time);

    /// Sends what it has collected so far.
    void SendPendingEvents() { _analytics.SendEventsBuffer(); }

private:
    /// Steps that are numbered together.
    struct Family {
        int count = 0;
        double lastTime = 0;  // Seconds.
    };
    void SendStep(Family& family, const std::string& eventName, const std::string& stepName);

    ISecondAnalytics& _analytics;
    Family _start;
    Family _remoteSettings;
};

}
