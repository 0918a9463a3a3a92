#pragma once

#include "engine/render/DrawingName.h"
#include "foundation/GameFlow.h"
#include "foundation/Saved.h"
#include "progress/events/EventMissionsRewardInfo.h"
#include "progress/events/GameEventType.h"

namespace GameFlow {

DECLARE_ENUM(EventMissionRewardType)
DECLARE_ENUM(PopupType)

/// Kinds of values that are stored for a game event.
NAMED_ENUM(EventPrefsKeyType, int, Currency = 0, NextGiftNumber = 1, LastGiftDate = 2, Complete = 3,
           LastCurrencyInProgressBar = 4, CompletedIntermediateRewardsCount = 5, StartNotification = 6)

/// Returns the key of a stored value. Only one event runs at a time, so all events use the same keys.
constexpr const char* PrefsKey(EventPrefsKeyType type) {
    constexpr const char* keys[] = {"event_currency_0",
                                    "last_gift_number_event_1",
                                    "last_gift_date_event_2",
                                    "event_completed_3",
                                    "last_currency_in_progress_bar_4",
                                    "event_completed_intermediate_rewards_event5",
                                    "event_start_notification_registered_6"};
    return keys[int(type)];
}

/// A game event: for some days, matches and missions have other rewards, and gifts pay in a currency of the
/// event, up to a target. In the older interface, matches and missions pay in that currency too. The type
/// None stands for days without an event. EventsManager reads events directly from their templates.
class EventBase : public Component {
    FIELDS(EventBase, Component, type, gameEventName, hasOwnCurrency, ownCurrencyIconName,
           ownCurrencyScaleForResult, targetTotalCurrencyCount, dailyMissionPopupType, dailyGiftPopupType,
           hasOwnDailyGift, intermediateMissionsRewards, rewardType, rewardForMission, rewardForWin,
           rewardForDefeat)

public:
    inline static Event<int> OnEventCurrencyUpdated;  ///< Passes the amount that the player has now.

    GameEventType type = GameEventType::None;
    std::string gameEventName;  ///< Name of the event in analytics reports.
    bool hasOwnCurrency = false;
    DrawingName ownCurrencyIconName;
    float ownCurrencyScaleForResult = 1;  ///< Scale of the currency's icon in the result of a match.
    int targetTotalCurrencyCount = 10000;

    // Never read. The windows of the older interface for the missions and gifts of the event.
    PopupType dailyMissionPopupType{};
    PopupType dailyGiftPopupType{};

    bool hasOwnDailyGift = true;  ///< If true, the event has its own daily gifts; see GiftManager.
    std::vector<EventMissionsRewardInfo> intermediateMissionsRewards;  ///< On the way to the target.
    EventMissionRewardType rewardType{};  ///< Kind of the reward for a mission: coins or gems.
    int rewardForMission = 50;
    int rewardForWin = 10;
    int rewardForDefeat = 7;

    // The player's progress in the event. ClearPrefs resets all of it except IsStartNotificationRegistered.
    inline static Saved<int> EventCurrency{PrefsKey(EventPrefsKeyType::Currency)};
    inline static Saved<bool> IsEventCompleted{PrefsKey(EventPrefsKeyType::Complete)};
    inline static Saved<int> LastCurrencyValueInProgressBar{
        PrefsKey(EventPrefsKeyType::LastCurrencyInProgressBar)};
    inline static Saved<int> CompletedIntermediateEventsCount{
        PrefsKey(EventPrefsKeyType::CompletedIntermediateRewardsCount)};
    inline static Saved<bool> IsStartNotificationRegistered{PrefsKey(EventPrefsKeyType::StartNotification)};
    inline static Saved<int> TotalEventRewardCount{"_reward_count"};
    static constexpr const char* DailyGiftNextNumberKey = PrefsKey(EventPrefsKeyType::NextGiftNumber);
    static constexpr const char* DailyGiftLastDateKey = PrefsKey(EventPrefsKeyType::LastGiftDate);
    static void ClearPrefs();

    /// Adds to the event's currency. The amount above the target is converted to coins.
    virtual void AddCurency(int addCount, const std::string& activityType,
                            const std::string& purchaseId) const;
    virtual void CompleteEvent() const { IsEventCompleted = true; }
    void CompleteIntermediateEvent() const { CompletedIntermediateEventsCount += 1; }
};

}
