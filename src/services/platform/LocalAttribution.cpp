/*
 * Turns attribution calls into Journal entries under the name "appsflyer", through the one
 * implementation that IAttribution::Create hands out here.
 */
#include "engine/device/Journal.h"
#include "services/platform/IAttribution.h"

namespace GameFlow {

using engine::Journal;

namespace {

/// Writes all calls to the Journal and sends nothing.
class LocalAttribution : public IAttribution {
public:
    // The second text is left unnamed and isn't written, so the Journal entry shows the app alone.
    engine::Task<> Start(const std::string& appId, const std::string&) override {
        Journal::Write("appsflyer", "Start", {{"app", appId}});
        co_return;
    }
    void SendEvent(const std::string& name, const Texts& values) override {
        Journal::Write("appsflyer", name, {values.begin(), values.end()});
    }
    void LogAdRevenue(const std::string& network, double revenue, const std::string& currency,
                      const Texts& more) override {
        Journal::Arguments arguments = {{"network", network}, {"revenue", revenue}, {"currency", currency}};
        // Runs after the three fixed arguments are set, so an entry of more named "revenue"
        // replaces the number passed as revenue.
        for (const auto& [name, value] : more)
            arguments[name] = value;
        Journal::Write("appsflyer", "LogAdRevenue", arguments);
    }
};

}

std::shared_ptr<IAttribution> IAttribution::Create() {
    return std::make_shared<LocalAttribution>();
}

}
