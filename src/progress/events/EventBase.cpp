/*
 * Collects the currency of the event up to its target, pays the rest in coins and resets the
 * stored progress. The values are static and shared by all events, so they stay until ClearPrefs
 * runs.
 */
#include "progress/events/EventBase.h"

#include "progress/CurrencyConverterManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(EventBase)

void EventBase::AddCurency(int addCount, const std::string& activityType,
                           const std::string& purchaseId) const {
    // With a target of 10000, 9900 plus 250 gives 10150: 10000 are stored and 150 are converted.
    // The uncapped sum is needed for the second step.
    const int count = EventCurrency + addCount;
    EventCurrency = std::min(count, targetTotalCurrencyCount);
    if (count >= targetTotalCurrencyCount)
        ProgressManager::Instance().AddCoins(CurrencyConverterManager::Instance().ConvertEventCurrencyToCoins(
                                                 count - targetTotalCurrencyCount),
                                             activityType, AnalyticsManager::GetScreenName(), purchaseId);
    // Listeners get the capped amount, after the coins have been added.
    OnEventCurrencyUpdated(EventCurrency);
}

void EventBase::ClearPrefs() {
    CustomPlayerPrefs::SetDateTime(DailyGiftLastDateKey, DateTime());
    CustomPlayerPrefs::SetInt(DailyGiftNextNumberKey, 0);
    TotalEventRewardCount = 0;
    IsEventCompleted = false;
    LastCurrencyValueInProgressBar = 0;
    CompletedIntermediateEventsCount = 0;
    EventCurrency = 0;
}

}
