#pragma once

#include "services/analytics/AnalyticsParameters.h"

namespace GameFlow {

/// The second service for analytics. It also hears how long each part of the start took. On this machine it
/// only writes into the Journal.
class AppMetricaServiceImplementor {
public:
    void SendEvent(const std::string& eventName, const AnalyticsParameters& eventData);

    /// The next step of the start, like "_start_integrations".
    void SendTechnicalEvent(const std::string& stepName);

    /// The next step of the remote settings. They are counted for themselves.
    void SendFirebaseTechnicalEvent(const std::string& eventName, const std::string& stepName);

    /// Sends what it has collected so far.
    void SendPendingEvents();

private:
    /// Steps that are numbered together.
    struct Family {
        int count = 0;
        double lastTime = 0;  // Seconds.
    };
    void SendStep(Family& family, const std::string& eventName, const std::string& stepName);

    Family _start;
    Family _remoteSettings;
};

}
