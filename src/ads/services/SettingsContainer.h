#pragma once

#include "ads/services/QJMaxSettings.h"
#include "services/analytics/QJAppsFlyerSettings.h"

namespace GameFlow {

/// How outside services know the game on each kind of phone: settings/SettingsContainer.yaml. Services get it
/// from the container.
struct SettingsContainer {
    FIELDS(SettingsContainer, void, androidMaxSettings, iosMaxSettings, androidAppsFlyerSettings,
           iosAppsFlyerSettings)

    QJMaxSettings androidMaxSettings;
    QJMaxSettings iosMaxSettings;
    QJAppsFlyerSettings androidAppsFlyerSettings;
    QJAppsFlyerSettings iosAppsFlyerSettings;

    // Those for the phone that the game was built for.
    QJMaxSettings& GetMaxSettings() { return androidMaxSettings; }
    QJAppsFlyerSettings& GetAppsFlyerSettings() { return androidAppsFlyerSettings; }
};

}
