#pragma once

#include "services/platform/IAnalyticsBackend.h"

namespace GameFlow {

/// The main service for analytics. It knows players by a digest of the id of their phone.
class FirebaseAnalyticsServiceImplementor {
public:
    explicit FirebaseAnalyticsServiceImplementor(IAnalyticsBackend& backend) : _backend(backend) {}

    engine::Task<> Initialize();

    void SendEvent(const std::string& eventName, const AnalyticsParameters& eventData) {
        _backend.LogEvent(eventName, eventData);
    }
    void SetUserProperty(const std::string& propertyName, const std::string& propertyValue) {
        _backend.SetUserProperty(propertyName, propertyValue);
    }

private:
    IAnalyticsBackend& _backend;
};

}
