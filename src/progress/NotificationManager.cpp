/*
 * Keeps the device's list of pending notifications in step with the saved settings, the last gift,
 * the event start and the language. Gaining focus leads to RecalculateNotifications, which moves
 * on to the next texts once a day and then replaces the scheduled notifications by type. The path
 * runs from UpdateNotifications through RegisterNotification, which removes the old ones, to
 * RegisterLocalNotification, which schedules the new ones day by day. Titles serve as keys for
 * finding notifications again, while only the text is translated.
 */
#include "progress/NotificationManager.h"

#include "engine/device/Device.h"
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/GameEvents.h"
#include "foundation/LocalizationManager.h"
#include "progress/events/EventsManager.h"
#include "progress/LocalNotificationService.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(NotificationManager)

namespace {

constexpr int DayCount = 14;
constexpr double SecondsOfDay = 86400;

// Returns the translation of a key in the list. Accepts any number, because saved numbers may be damaged.
std::string GetText(const std::vector<std::string>& keys, int number) {
    // The conversion to unsigned keeps the index inside the list even for negative numbers: with
    // five keys, 7 gives index 2 and -1 gives index 0. An empty list gives an empty text, which
    // RegisterLocalNotification refuses to schedule.
    return keys.empty() ? ""
                        : LocalizationManager::LocalizedStringOrSource(keys[unsigned(number) % keys.size()]);
}

void ChooseNext(Saved<int>& number, const std::vector<std::string>& keys) {
    // Starts again at 0 after the last key: with five keys, 3 becomes 4 and 4 becomes 0. An empty
    // list also gives 0.
    number = number + 1 < int(keys.size()) ? number + 1 : 0;
}

}

void NotificationManager::OnEnable() {
    // The channel has to exist before gaining focus can schedule something.
    LocalNotificationService::Initialize();
    Listen(GameEvents::OnGameFocus, &NotificationManager::GameManager_OnGameFocus);
}

void NotificationManager::GameManager_OnGameFocus(bool hasFocus) {
    if (hasFocus)
        RecalculateNotifications();
}

void NotificationManager::SetIsNotificationsEnabled(bool isEnabled) {
    // Must be stored before the update, because RegisterLocalNotification checks _isEnabled
    // itself. Switching on schedules at once, while switching off makes UpdateNotifications return
    // early, so cancelling is left to DisableNotifications.
    _isEnabled = isEnabled;
    UpdateNotifications(isEnabled);
}

void NotificationManager::DisableNotifications() {
    SetIsNotificationsEnabled(false);
    LastUpdateDate = ProposalManager::DateTimeNowWithOffSet();
    for (const char* key :
         {DAILY_NOTIFICATION_KEY, DAILY_GIFT_NOTIFICATION_KEY, START_EVENT_NOTIFICATION_KEY})
        UnregisterLocalNotification(key);
}

void NotificationManager::RecalculateNotifications() {
    // A positive result means that less than a day has passed since the last change of texts. The
    // texts then stay, and scheduling is repeated only if the language has changed.
    if (ProposalManager::GetTimeNeed(SecondsOfDay, LastUpdateDate) > 0) {
        if (HasOtherTexts())
            UpdateNotifications();
        return;
    }
    // The date and both numbers change even while notifications are switched off;
    // UpdateNotifications then schedules nothing. The numbers must change before it, because it
    // reads the texts through them.
    LastUpdateDate = ProposalManager::DateTimeNowWithOffSet();
    ChooseNext(DailyTextNumber, dailyTexts);
    ChooseNext(DailyGiftTextNumber, dailyGiftTexts);
    UpdateNotifications();
}

bool NotificationManager::HasOtherTexts() const {
    // Only the daily notifications are compared, as a sign for the others. If none is pending, the
    // answer is false and nothing is scheduled again.
    const std::string text = ChooseNotificationString(LocalNotificationType::Daily);
    return std::ranges::any_of(Device::Get().notices.GetPending(), [&](const Notices::Notice& notice) {
        return notice.title == DAILY_NOTIFICATION_KEY && notice.text != text;
    });
}

void NotificationManager::UpdateNotifications(bool isEnable) {
    if (!isEnable)
        return;
    RegisterDailyGift();
    RegisterDailyNotification();
    RegisterStartEvent();
}

// RegisterNotification adds a day to the date of the last gift: that is when the next gift is ready.
void NotificationManager::RegisterDailyGift() {
    // Cuts the seconds off, so that a gift taken at 18:20:47 leads to notifications at 18:20:00 on
    // the following days.
    const DateTime lastGift = ProgressManager::Instance().LastGiftDate();
    RegisterNotification(LocalNotificationType::DailyGift, lastGift.AddSeconds(-lastGift.GetSecond()), 1,
                         true);
}

void NotificationManager::RegisterDailyNotification() {
    // RegisterLocalNotification starts counting at one day, so the first of these comes tomorrow
    // at 13:45, even if it is still morning today.
    RegisterNotification(LocalNotificationType::Daily, DateTime::Today().AddHours(HOURS).AddMinutes(MINUTIES),
                         1, true);
}

void NotificationManager::RegisterStartEvent() {
    RegisterNotification(LocalNotificationType::StartEvent, EventsManager::Instance().GetEventStartDate(), 1,
                         false);
}

void NotificationManager::RegisterNotification(LocalNotificationType type, const DateTime& fireDate,
                                               int repeatTime, bool isRepeatEveryDay) {
    const std::string key = ChoseKeyString(type);
    // Removing the old ones first keeps repeated calls from piling up notifications with the same
    // title.
    UnregisterLocalNotification(key);
    for (int i = 0; i < repeatTime; ++i)
        RegisterLocalNotification(key, ChooseNotificationString(type), ChoseDate(fireDate).AddDays(i),
                                  isRepeatEveryDay);
}

void NotificationManager::RegisterLocalNotification(const std::string& notificationKey,
                                                    const std::string& alertBody, const DateTime& fireDate,
                                                    bool isRepeatEveryDay) {
    if (notificationKey.empty() || alertBody.empty() || !_isEnabled)
        return;
    // Dates that have already passed are skipped, not moved. If the last gift was taken five days
    // and one hour ago, days 1 to 5 drop out and days 6 to 14 remain, which makes nine
    // notifications.
    for (int day = 1; day <= (isRepeatEveryDay ? DayCount : 1); ++day)
        if (const DateTime date = fireDate.AddDays(day); date > ProposalManager::DateTimeNowWithOffSet())
            LocalNotificationService::ScheduleLocalNotification(notificationKey, alertBody, date);
}

void NotificationManager::UnregisterLocalNotification(const std::string& notificationKey) {
    // Finds notifications by title alone, so whatever shares a title is cancelled together,
    // including those scheduled through RegisterLocalNotification with the same title.
    for (const Notices::Notice& notice : Device::Get().notices.GetPending())
        if (notice.title == notificationKey)
            LocalNotificationService::ClearNotification(std::to_string(notice.id));
}

std::string NotificationManager::ChoseKeyString(LocalNotificationType type) {
    switch (type) {
        case LocalNotificationType::Debug:
            return DEBUG_NOTIFICATION_KEY;
        case LocalNotificationType::Daily:
            return DAILY_NOTIFICATION_KEY;
        case LocalNotificationType::DailyGift:
            return DAILY_GIFT_NOTIFICATION_KEY;
        case LocalNotificationType::StartEvent:
            return START_EVENT_NOTIFICATION_KEY;
    }
    return {};
}

std::string NotificationManager::ChooseNotificationString(LocalNotificationType type) const {
    switch (type) {
        case LocalNotificationType::Debug:
            return ArrayExtension::RandomObject(debugNotificationsText);
        case LocalNotificationType::Daily:
            return GetText(dailyTexts, DailyTextNumber);
        case LocalNotificationType::DailyGift:
            return GetText(dailyGiftTexts, DailyGiftTextNumber);
        case LocalNotificationType::StartEvent:
            return LocalizationManager::LocalizedStringOrSource(startNotificationText);
    }
    return {};
}

DateTime NotificationManager::ChoseDate(const DateTime& date) {
    // Moves early times to 10:00 on the same day: 02:15 becomes 10:00, while 10:05 and 23:30 stay
    // as they are.
    return date.GetHour() < MIN_NOTIFICATION_HOUR ? date.GetDate().AddHours(MIN_NOTIFICATION_HOUR) : date;
}

}
