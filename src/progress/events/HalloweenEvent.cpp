/*
 * Adds analytics to the currency and completion steps of an event. Both overrides run the
 * EventBase version first and report afterwards.
 */
#include "progress/events/HalloweenEvent.h"

#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"

namespace GameFlow {

COMPONENT(HalloweenEvent)

void HalloweenEvent::AddCurency(int addCount, const std::string& activityType,
                                const std::string& purchaseId) const {
    EventBase::AddCurency(addCount, activityType, purchaseId);
    using Parameters = AnalyticsKeys::ParametersKeys;
    AnalyticsManager& analytics = AnalyticsManager::Instance();
    analytics.SendEvent(AnalyticsKeys::EARN_INGAME_CURRENCY,
                        {{Parameters::CURRENCY_TYPE, std::string(Parameters::CurrencyType::PUMPKINS)},
                         {Parameters::CURRENCY_AMOUNT, addCount},
                         {"activity_type", activityType}});
    // Counts payments, not pumpkins: one call with an addCount of 50 raises it by 1. It is raised
    // before the user property is set, so that the property includes this payment.
    TotalEventRewardCount += 1;
    analytics.SetUserProperty(UserPropertyKeys::HALLOWEEN_REWARD_COUNT,
                              std::to_string(TotalEventRewardCount.Get()), AnalyticsProcessors::None);
}

void HalloweenEvent::CompleteEvent() const {
    EventBase::CompleteEvent();
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::Events::HALLOWEEN_QUEST_COMPLETED);
}

}
