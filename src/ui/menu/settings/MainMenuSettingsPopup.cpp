#include "ui/menu/settings/MainMenuSettingsPopup.h"

#include "ads/CustomAdvertisingManager.h"
#include "foundation/audio/AudioManager.h"
#include "progress/NotificationManager.h"

namespace GameFlow {

COMPONENT(MainMenuSettingsPopup)

void MainMenuSettingsPopup::Show() {
    AudioManager::Instance().SetPause(AudioType::Music, true);
    CustomAdvertisingManager::Instance().ShowInterstitial("Settings_Open");
    SettingsPopup::Show();
}

void MainMenuSettingsPopup::Hide(const std::string& result) {
    AudioManager::Instance().SetPause(AudioType::Music, false);
    SettingsPopup::Hide(result);
}

void MainMenuSettingsPopup::ShowBannerOnHide() {
    CustomAdvertisingManager::Instance().ShowInterstitial("Settings_Close");
}

bool MainMenuSettingsPopup::IsOn(SettingsType type) const {
    return type == SettingsType::Notifications ? NotificationManager::Instance().IsNotificationsEnabled()
                                               : SettingsPopup::IsOn(type);
}

void MainMenuSettingsPopup::Change(SettingsType type, bool isOn) {
    if (type != SettingsType::Notifications)
        return SettingsPopup::Change(type, isOn);
    if (isOn)
        NotificationManager::Instance().EnableNotifications();
    else
        NotificationManager::Instance().DisableNotifications();
}

}
