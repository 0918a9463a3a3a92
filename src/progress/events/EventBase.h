#pragma once

#include "engine/render/DrawingName.h"
#include "foundation/GameFlow.h"
#include "foundation/Saved.h"
#include "progress/events/EventMissionsRewardInfo.h"
#include "progress/events/GameEventType.h"

namespace GameFlow {

DECLARE_ENUM(EventMissionRewardType)
DECLARE_ENUM(PopupType)

/// What is kept of an event.
NAMED_ENUM(EventPrefsKeyType, int, Currency = 0, NextGiftNumber = 1, LastGiftDate = 2, Complete = 3,
           LastCurrencyInProgressBar = 4, CompletedIntermediateRewardsCount = 5, StartNotification = 6)

/// The key under which that is stored, whichever event it is.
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

/// Some days on which matches and missions pay in a currency of their own, up to a target. None is just any
/// other day. Events never run: EventsManager knows which of its templates is the present one.
class EventBase : public Component {
    FIELDS(EventBase, Component, type, gameEventName, hasOwnCurrency, ownCurrencyIconName,
           ownCurrencyScaleForResult, targetTotalCurrencyCount, dailyMissionPopupType, dailyGiftPopupType,
           hasOwnDailyGift, intermediateMissionsRewards, rewardType, rewardForMission, rewardForWin,
           rewardForDefeat)

public:
    inline static Event<int> OnEventCurrencyUpdated;  ///< What the player has now.

    GameEventType type = GameEventType::None;
    std::string gameEventName;  ///< In reports.
    bool hasOwnCurrency = false;
    DrawingName ownCurrencyIconName;
    float ownCurrencyScaleForResult = 1;  ///< How large that drawing is after a match.
    int targetTotalCurrencyCount = 10000;

    // The windows of the older interface that show its missions and gifts.
    PopupType dailyMissionPopupType{};
    PopupType dailyGiftPopupType{};

    bool hasOwnDailyGift = true;  ///< A sequence of its own; see GiftManager.
    std::vector<EventMissionsRewardInfo> intermediateMissionsRewards;  ///< On the way to the target.
    EventMissionRewardType rewardType{};                               ///< Of missions: coins or gems,
    int rewardForMission = 50;                                         ///< and how many.
    int rewardForWin = 10;
    int rewardForDefeat = 7;

    // How far the player is. The next event begins anew with it.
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

    /// What is above the target is paid in coins.
    virtual void AddCurency(int addCount, const std::string& activityType,
                            const std::string& purchaseId) const;
    virtual void CompleteEvent() const { IsEventCompleted = true; }
    void CompleteIntermediateEvent() const { CompletedIntermediateEventsCount += 1; }
};

}
