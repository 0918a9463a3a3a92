#pragma once

#include "foundation/AssetSingleton.h"

#include <string>

namespace GameFlow {

/// How the device shows the notifications of the game, read from settings/LocalNotificationSettings.yaml.
struct LocalNotificationSettings : AssetSingleton<LocalNotificationSettings> {
    FIELDS(LocalNotificationSettings, void, defaultEnabledNotifications, smallIconName, largeIconName,
           showInForeground, autoSendRequest)

    // The channel: under this name, the settings of the device list the notifications of the game.
    static constexpr const char* NotificationChannelId = "default_channel";
    static constexpr const char* NotificationChannelName = "Application Notifications";
    static constexpr const char* NotificationChannelDescription = "All application android notifications";

    std::string smallIconName = "app_icon_small";
    std::string largeIconName = "app_icon_large";

    // Never read. Meant for devices that ask the player before an application may show notifications.
    bool defaultEnabledNotifications = true;
    bool autoSendRequest = true;   ///< If true, the device asks for the permission when the game starts.
    bool showInForeground = true;  ///< If true, notifications also appear while the game is open.
};

}
