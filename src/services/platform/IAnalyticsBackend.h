#pragma once

#include "engine/core/Task.h"
#include "services/analytics/AnalyticsParameters.h"

#include <memory>

namespace GameFlow {

/// The company that gets most analytics reports. Its library may only be used behind this interface. No call
/// may block the game.
class IAnalyticsBackend {
public:
    virtual ~IAnalyticsBackend() = default;

    /// The names of missing software that the library needs, such as system services. Empty if none.
    virtual engine::Task<std::string> CheckDependencies() = 0;

    virtual void LogEverything() {}  ///< Makes the library log everything, for developers.
    virtual void SetCollectionEnabled(bool isEnabled) = 0;
    virtual void LogEvent(const std::string& name, const AnalyticsParameters& parameters) = 0;
    virtual void SetUserProperty(const std::string& name, const std::string& value) = 0;
    virtual void SetUserId(const std::string& id) = 0;

    // Details for reports of crashes and errors.
    virtual void SetCrashKey(const std::string& key, const std::string& value) = 0;
    virtual void SetCrashUserId(const std::string& id) = 0;
    virtual void LogException(const std::string& message) = 0;

    static std::shared_ptr<IAnalyticsBackend> Create();
};

}
