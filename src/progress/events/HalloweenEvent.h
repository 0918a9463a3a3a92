/*
 * Overrides the two steps of an event that are reported to analytics; callers reach them through
 * EventBase.
 */
#pragma once

#include "progress/events/EventBase.h"

namespace GameFlow {

/// An event that pays in pumpkins.
class HalloweenEvent : public EventBase {
    FIELDS(HalloweenEvent, EventBase)

public:
    void AddCurency(int addCount, const std::string& activityType,
                    const std::string& purchaseId) const override;
    void CompleteEvent() const override;
};

}
