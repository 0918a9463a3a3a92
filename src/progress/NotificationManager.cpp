#include "progress/NotificationManager.h"

#include "engine/device/Device.h"
#include "foundation/LocalizationManager.h"
#include "gameflow/GameManager.h"
#include "progress/events/EventsManager.h"
#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(NotificationManager)

namespace {

constexpr int TextCount = 5;
constexpr int DayCount = 14;
constexpr int EarliestHour = 10;
constexpr double DailyHour = 13.75;  // A quarter to two.
constexpr double SecondsOfDay = 86400;

/// The title of a kind, by which its messages are found again.
std::string GetTitle(LocalNotificationType type) {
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

DateTime AvoidNight(const DateTime& date) {
    return date.GetHour() < EarliestHour ? date.GetDate().AddHours(EarliestHour) : date;
}

long long GetSecondsSince1970(const DateTime& date) {
    return (long long)(date.ToUtc() - DateTime(1970, 1, 1));
}

}

void NotificationManager::OnEnable() {
    GameManager::OnGameFocus.Add(this, &NotificationManager::GameManager_OnGameFocus);
}

void NotificationManager::OnDisable() {
    GameManager::OnGameFocus.Remove(this, &NotificationManager::GameManager_OnGameFocus);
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
    _lastUpdateDate = DateTime::Now();
    for (const auto type : ValuesOf<LocalNotificationType>())
        UnregisterLocalNotification(type);
}

void NotificationManager::RecalculateNotifications() {
    if (DateTime::Now() - _lastUpdateDate < SecondsOfDay)
        return;
    _lastUpdateDate = DateTime::Now();
    _dailyTextNumber = (_dailyTextNumber + 1) % TextCount;
    _dailyGiftTextNumber = (_dailyGiftTextNumber + 1) % TextCount;
    UpdateNotifications();
}

// The first gift is ready a day after the last one, and so the first message comes then.
void NotificationManager::UpdateNotifications() {
    const DateTime lastGift = ProgressManager::Instance().LastGiftDate();
    RegisterNotification(LocalNotificationType::DailyGift, lastGift.AddSeconds(-lastGift.GetSecond()), true);
    RegisterNotification(LocalNotificationType::Daily, DateTime::Today().AddHours(DailyHour), true);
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
        if (const DateTime date = AvoidNight(fireDate).AddDays(day); date > DateTime::Now())
            Device::Get().notices.Schedule(GetSecondsSince1970(date), GetTitle(type), text);
}

void NotificationManager::UnregisterLocalNotification(LocalNotificationType type) {
    Notices& notices = Device::Get().notices;
    for (const Notices::Notice& notice : notices.GetPending())
        if (notice.title == GetTitle(type))
            notices.Cancel(notice.id);
}

std::string NotificationManager::ChooseNotificationString(LocalNotificationType type) const {
    switch (type) {
        case LocalNotificationType::Daily:
            return LocalizationManager::LocalizedStringOrSource("ui.notification.daily.text" +
                                                                std::to_string(_dailyTextNumber));
        case LocalNotificationType::DailyGift:
            return LocalizationManager::LocalizedStringOrSource("ui.notification.dailygift.text" +
                                                                std::to_string(_dailyGiftTextNumber));
        case LocalNotificationType::StartEvent:
            return LocalizationManager::LocalizedStringOrSource("ui.notification.start.event.text");
        default:
            return "Debug message";
    }
}

}
