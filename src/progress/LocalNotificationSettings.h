#pragma once

#include "foundation/AssetSingleton.h"

#include <string>

namespace GameFlow {

/// How a phone shows the messages of the game: settings/LocalNotificationSettings.yaml.
struct LocalNotificationSettings : AssetSingleton<LocalNotificationSettings> {
    FIELDS(LocalNotificationSettings, void, defaultEnabledNotifications, smallIconName, largeIconName,
           showInForeground, autoSendRequest)

    // The one kind of messages, as the settings of a phone call it.
    static constexpr const char* NotificationChannelId = "default_channel";
    static constexpr const char* NotificationChannelName = "Application Notifications";
    static constexpr const char* NotificationChannelDescription = "All application android notifications";

    std::string smallIconName = "app_icon_small";
    std::string largeIconName = "app_icon_large";

    // For phones that ask the player before the first message.
    bool defaultEnabledNotifications = true;
    bool autoSendRequest = true;   ///< They ask as soon as the game starts.
    bool showInForeground = true;  ///< Messages also come while the player plays.
};

}
