#pragma once

#include "engine/core/Task.h"
#include "services/analytics/AnalyticsParameters.h"

namespace GameFlow {

/// The main service for analytics. On this machine it only writes into the Journal.
class FirebaseAnalyticsServiceImplementor {
public:
    virtual ~FirebaseAnalyticsServiceImplementor() = default;

    virtual engine::Task<> Initialize();

    void SendEvent(const std::string& eventName, const AnalyticsParameters& eventData);
    void SetUserProperty(const std::string& propertyName, const std::string& propertyValue);
};

}
