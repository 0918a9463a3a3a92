#pragma once

#include "engine/render/DrawingName.h"
#include "foundation/GameFlow.h"
#include "foundation/Saved.h"
#include "progress/EventMissionRewardType.h"
#include "progress/events/GameEventType.h"

namespace GameFlow {

/// Some days on which matches and missions pay in a currency of their own, up to a target. None is just any
/// other day. Events never run: EventsManager knows which of its templates is the present one.
class EventBase : public Component {
    FIELDS(EventBase, Component, type, gameEventName, hasOwnCurrency, ownCurrencyIconName,
           targetTotalCurrencyCount, hasOwnDailyGift, rewardType, rewardForMission, rewardForWin,
           rewardForDefeat)

public:
    inline static Event<int> OnEventCurrencyUpdated;  ///< What the player has now.

    GameEventType type = GameEventType::None;
    std::string gameEventName;  ///< In reports.
    bool hasOwnCurrency = false;
    DrawingName ownCurrencyIconName;
    int targetTotalCurrencyCount = 10000;
    bool hasOwnDailyGift = true;  ///< A sequence of its own; see GiftManager.
    EventMissionRewardType rewardType = EventMissionRewardType::None;  ///< Of missions,
    int rewardForMission = 50;                                         ///< and how much that is.
    int rewardForWin = 10;
    int rewardForDefeat = 7;

    // How far the player is. The next event begins anew with it.
    inline static Saved<int> EventCurrency{"event_currency_0"};
    inline static Saved<bool> IsEventCompleted{"event_completed_3"};
    inline static Saved<int> LastCurrencyValueInProgressBar{"last_currency_in_progress_bar_4"};
    inline static Saved<int> CompletedIntermediateEventsCount{"event_completed_intermediate_rewards_event5"};
    inline static Saved<bool> IsStartNotificationRegistered{"event_start_notification_registered_6"};
    inline static Saved<int> TotalEventRewardCount{"_reward_count"};
    static constexpr const char* DailyGiftNextNumberKey = "last_gift_number_event_1";
    static constexpr const char* DailyGiftLastDateKey = "last_gift_date_event_2";
    static void ClearPrefs();

    /// What is above the target is paid in coins.
    virtual void AddCurency(int addCount, const std::string& activityType,
                            const std::string& purchaseId) const;
    virtual void CompleteEvent() const { IsEventCompleted = true; }
    void CompleteIntermediateEvent() const { CompletedIntermediateEventsCount += 1; }
};

}
