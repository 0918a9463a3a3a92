#pragma once

#include "services/analytics/AnalyticsParameters.h"

#include <memory>

namespace GameFlow {

/// A second company that gets analytics reports. It collects them until SendEventsBuffer is called.
class ISecondAnalytics {
public:
    virtual ~ISecondAnalytics() = default;
    virtual void ReportEvent(const std::string& name, const AnalyticsParameters& parameters) = 0;
    virtual void SendEventsBuffer() = 0;

    static std::shared_ptr<ISecondAnalytics> Create();
};

}
