#pragma once

#include "services/analytics/AnalyticsParameters.h"

#include <memory>

namespace GameFlow {

/// Another company that gets reports, and collects them until it is asked to send. Create says who it is.
class ISecondAnalytics {
public:
    virtual ~ISecondAnalytics() = default;
    virtual void ReportEvent(const std::string& name, const AnalyticsParameters& parameters) = 0;
    virtual void SendEventsBuffer() = 0;

    static std::shared_ptr<ISecondAnalytics> Create();
};

}
