#pragma once

#include "ads/services/QJMaxSettings.h"
#include "services/analytics/QJAppsFlyerSettings.h"

namespace GameFlow {

/// Ids of the game at outside services for each operating system, read from settings/SettingsContainer.yaml.
struct SettingsContainer {
    FIELDS(SettingsContainer, void, androidMaxSettings, iosMaxSettings, androidAppsFlyerSettings,
           iosAppsFlyerSettings)

    QJMaxSettings androidMaxSettings;
    QJMaxSettings iosMaxSettings;
    QJAppsFlyerSettings androidAppsFlyerSettings;
    QJAppsFlyerSettings iosAppsFlyerSettings;

    // Always those for Android. The game never reads the others.
    QJMaxSettings& GetMaxSettings() { return androidMaxSettings; }
    QJAppsFlyerSettings& GetAppsFlyerSettings() { return androidAppsFlyerSettings; }
};

}
