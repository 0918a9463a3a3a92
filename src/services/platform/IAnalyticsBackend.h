#pragma once

#include "engine/core/Task.h"
#include "services/analytics/AnalyticsParameters.h"

#include <memory>

namespace GameFlow {

/// The company to which most reports go. Its library is used nowhere but behind this interface: Create says
/// who it is. No call may hold up the game.
class IAnalyticsBackend {
public:
    virtual ~IAnalyticsBackend() = default;

    /// What it needs and does not find. Empty if all is there.
    virtual engine::Task<std::string> CheckDependencies() = 0;

    virtual void LogEverything() {}  ///< For developers.
    virtual void SetCollectionEnabled(bool isEnabled) = 0;
    virtual void LogEvent(const std::string& name, const AnalyticsParameters& parameters) = 0;
    virtual void SetUserProperty(const std::string& name, const std::string& value) = 0;
    virtual void SetUserId(const std::string& id) = 0;

    // What those hear of who look for the causes of crashes.
    virtual void SetCrashKey(const std::string& key, const std::string& value) = 0;
    virtual void SetCrashUserId(const std::string& id) = 0;
    virtual void LogException(const std::string& message) = 0;

    static std::shared_ptr<IAnalyticsBackend> Create();
};

}
