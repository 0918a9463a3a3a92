/*
 * Writes analytics events to the Journal under "appmetrica" as soon as they are reported, so
 * SendEventsBuffer has no events to send and merely notes that it was called.
 */
#include "services/platform/ISecondAnalytics.h"

namespace GameFlow {

namespace {

/// Writes all calls to the Journal and sends nothing.
class LocalSecondAnalytics : public ISecondAnalytics {
public:
    void ReportEvent(const std::string& name, const AnalyticsParameters& parameters) override {
        engine::Journal::Write("appmetrica", name, parameters);
    }
    void SendEventsBuffer() override { engine::Journal::Write("appmetrica", "SendEventsBuffer"); }
};

}

std::shared_ptr<ISecondAnalytics> ISecondAnalytics::Create() {
    return std::make_shared<LocalSecondAnalytics>();
}

}
