#include "progress/NotificationManager.h"

#include "engine/device/Device.h"
#include "foundation/GameEvents.h"
#include "foundation/LocalizationManager.h"
#include "progress/events/EventsManager.h"
#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(NotificationManager)

namespace {

constexpr int TextCount = 5;
constexpr int DayCount = 14;
constexpr double SecondsOfDay = 86400;

// When the daily message comes.
constexpr int HOURS = 13;
constexpr int MINUTIES = 45;

constexpr int MIN_NOTIFICATION_HOUR = 10;  // Nobody is woken.

/// The title of a kind, by which its messages are found again.
std::string ChoseKeyString(LocalNotificationType type) {
    switch (type) {
        case LocalNotificationType::Daily:
            return "Daily notification";
        case LocalNotificationType::DailyGift:
            return "Daily gift ready";
        case LocalNotificationType::StartEvent:
            return "Event is Started";
        default:
            return "Debug notification...";
    }
}

DateTime ChoseDate(const DateTime& date) {
    return date.GetHour() < MIN_NOTIFICATION_HOUR ? date.GetDate().AddHours(MIN_NOTIFICATION_HOUR) : date;
}

long long GetSecondsSince1970(const DateTime& date) {
    return (long long)(date.ToUtc() - DateTime(1970, 1, 1));
}

}

void NotificationManager::OnEnable() {
    GameEvents::OnGameFocus.Add(this, &NotificationManager::GameManager_OnGameFocus);
}

void NotificationManager::OnDisable() {
    GameEvents::OnGameFocus.Remove(this, &NotificationManager::GameManager_OnGameFocus);
}

void NotificationManager::GameManager_OnGameFocus(bool hasFocus) {
    if (hasFocus)
        RecalculateNotifications();
}

void NotificationManager::EnableNotifications() {
    _isEnabled = true;
    UpdateNotifications();
}

void NotificationManager::DisableNotifications() {
    _isEnabled = false;
    LastUpdateDate = DateTime::Now();
    for (const auto type : ValuesOf<LocalNotificationType>())
        UnregisterLocalNotification(type);
}

void NotificationManager::RecalculateNotifications() {
    // A last time that is still to come was told by a wrong clock.
    const double age = DateTime::Now() - LastUpdateDate;
    if (age >= 0 && age < SecondsOfDay)
        return;
    LastUpdateDate = DateTime::Now();
    DailyTextNumber = (DailyTextNumber + 1) % TextCount;
    DailyGiftTextNumber = (DailyGiftTextNumber + 1) % TextCount;
    UpdateNotifications();
}

void NotificationManager::UpdateNotifications() {
    RegisterDailyGift();
    RegisterDailyNotification();
    RegisterStartEvent();
}

// The next gift is ready a day after the last one, and so the first message comes then.
void NotificationManager::RegisterDailyGift() {
    const DateTime lastGift = ProgressManager::Instance().LastGiftDate();
    RegisterNotification(LocalNotificationType::DailyGift, lastGift.AddSeconds(-lastGift.GetSecond()), true);
}

void NotificationManager::RegisterDailyNotification() {
    RegisterNotification(LocalNotificationType::Daily, DateTime::Today().AddHours(HOURS).AddMinutes(MINUTIES),
                         true);
}

void NotificationManager::RegisterStartEvent() {
    RegisterNotification(LocalNotificationType::StartEvent, EventsManager::Instance().GetEventStartDate(),
                         false);
}

void NotificationManager::RegisterNotification(LocalNotificationType type, const DateTime& fireDate,
                                               bool isRepeatEveryDay) {
    UnregisterLocalNotification(type);
    if (!_isEnabled)
        return;
    const std::string text = ChooseNotificationString(type);
    for (int day = 1; day <= (isRepeatEveryDay ? DayCount : 1); ++day)
        if (const DateTime date = ChoseDate(fireDate).AddDays(day); date > DateTime::Now())
            Device::Get().notices.Schedule(GetSecondsSince1970(date), ChoseKeyString(type), text);
}

void NotificationManager::UnregisterLocalNotification(LocalNotificationType type) {
    Notices& notices = Device::Get().notices;
    for (const Notices::Notice& notice : notices.GetPending())
        if (notice.title == ChoseKeyString(type))
            notices.Cancel(notice.id);
}

std::string NotificationManager::ChooseNotificationString(LocalNotificationType type) const {
    switch (type) {
        case LocalNotificationType::Daily:
            return LocalizationManager::LocalizedStringOrSource("ui.notification.daily.text" +
                                                                std::to_string(DailyTextNumber));
        case LocalNotificationType::DailyGift:
            return LocalizationManager::LocalizedStringOrSource("ui.notification.dailygift.text" +
                                                                std::to_string(DailyGiftTextNumber));
        case LocalNotificationType::StartEvent:
            return LocalizationManager::LocalizedStringOrSource("ui.notification.start.event.text");
        default:
            return "Debug message";
    }
}

}
