/*
 * Passes the scheduling, cancelling and opening data of notifications on to the device's notices,
 * converting between the game's types and those of the device. Initialize registers the channel
 * that scheduled notifications name, so it comes before the first call of
 * ScheduleLocalNotification. No state is kept here: the identifier returned by scheduling is the
 * device's number as text, and ClearNotification turns it back into a number.
 */
#include "progress/LocalNotificationService.h"

#include "engine/device/Device.h"
#include "foundation/DateTime.h"
#include "foundation/extensions/StringExtension.h"
#include "progress/LocalNotificationSettings.h"

namespace GameFlow {

using engine::Device;

// The callback runs before Initialize returns, not later, so it may already schedule
// notifications. An empty callback is allowed.
void LocalNotificationService::Initialize(const std::function<void()>& onCompleteCallback) {
    RegisterNotificationChannel();
    if (onCompleteCallback)
        onCompleteCallback();
}

void LocalNotificationService::RegisterNotificationChannel() {
    Device::Get().notices.AddChannel(LocalNotificationSettings::NotificationChannelId,
                                     LocalNotificationSettings::NotificationChannelName,
                                     LocalNotificationSettings::NotificationChannelDescription);
}

std::string LocalNotificationService::ScheduleLocalNotification(const std::string& title,
                                                                const std::string& text,
                                                                const DateTime& fireDate,
                                                                const std::string& intentData) {
    const LocalNotificationSettings& settings = LocalNotificationSettings::Instance();
    // The device expects whole seconds since 1970 in UTC, so local time is converted first and
    // fractions are cut off. Midnight UTC on 2 January 1970 gives 86400.
    const auto secondsSince1970 = (long long)(fireDate.ToUtc() - DateTime(1970, 1, 1));
    return std::to_string(
        Device::Get().notices.Schedule(secondsSince1970, title, text,
                                       {LocalNotificationSettings::NotificationChannelId,
                                        settings.smallIconName, settings.largeIconName, intentData}));
}

void LocalNotificationService::ClearNotification(const std::string& identifier) {
    Device::Get().notices.Cancel(StringExtension::ParseInt(identifier, 0));
}

void LocalNotificationService::ClearAllNotifications() {
    Device::Get().notices.CancelAll();
}

const std::string& LocalNotificationService::GetLastNotificationIntent() {
    return Device::Get().options.noticeData;
}

}
