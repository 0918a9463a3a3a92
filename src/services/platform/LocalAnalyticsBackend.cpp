/*
 * Stands in for an analytics library by recording each call in the Journal. Except for
 * CheckDependencies, the overrides pack their arguments as parameters and hand them to Write.
 * IAnalyticsBackend::Create is defined here too, so whoever links this file gets this backend.
 */
#include "services/platform/IAnalyticsBackend.h"

namespace GameFlow {

namespace {

/// Writes all calls to the Journal and sends nothing.
class LocalAnalyticsBackend : public IAnalyticsBackend {
public:
    // The empty answer means that nothing is missing.
    engine::Task<std::string> CheckDependencies() override { co_return ""; }

    void LogEverything() override { Write("LogEverything", {}); }
    void SetCollectionEnabled(bool isEnabled) override {
        // The flag is written as a number, 1 or 0.
        Write("SetCollectionEnabled", {{"enabled", int(isEnabled)}});
    }
    void LogEvent(const std::string& name, const AnalyticsParameters& parameters) override {
        // An event is written under its own name, not as "LogEvent".
        Write(name, parameters);
    }
    void SetUserProperty(const std::string& name, const std::string& value) override {
        // The property's name becomes the key: "level" and "5" give one parameter, level = 5.
        Write("SetUserProperty", {{name, value}});
    }
    void SetUserId(const std::string& id) override { Write("SetUserId", {{"id", id}}); }
    void SetCrashKey(const std::string& key, const std::string& value) override {
        Write("SetCrashKey", {{key, value}});
    }
    void SetCrashUserId(const std::string& id) override { Write("SetCrashUserId", {{"id", id}}); }
    void LogException(const std::string& message) override { Write("LogException", {{"message", message}}); }

private:
    static void Write(const std::string& call, const AnalyticsParameters& arguments) {
        engine::Journal::Write("firebase", call, arguments);
    }
};

}

std::shared_ptr<IAnalyticsBackend> IAnalyticsBackend::Create() {
    return std::make_shared<LocalAnalyticsBackend>();
}

}
