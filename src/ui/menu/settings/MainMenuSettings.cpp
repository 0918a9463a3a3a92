/*
 * Carries out the settings found only in the main menu: notifications, the two privacy forms and
 * the advertisement on closing. Each action but the last is also reported through
 * SendSettingsEvent of the base class.
 */
#include "ui/menu/settings/MainMenuSettings.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/AdPlacementType.h"
#include "progress/NotificationManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/consent/UserConsentManager.h"

namespace GameFlow {

void MainMenuSettings::SetActiveNotifications(bool isActive) const {
    if (isActive)
        NotificationManager::Instance().EnableNotifications();
    else
        NotificationManager::Instance().DisableNotifications();
    SendSettingsEvent(isActive ? AnalyticsKeys::SettingsAction::NotificationOn
                               : AnalyticsKeys::SettingsAction::NotificationOff);
}

void MainMenuSettings::ShowCMP() const {
    SendSettingsEvent("cmp");
    UserConsentManager::Instance().ShowCMPFromSettings();
}

void MainMenuSettings::ShowGDPR() const {
    SendSettingsEvent("gdpr");
    UserConsentManager::Instance().ShowGdprFromSettings();
}

// The close button's listener in SettingsControllerBase calls this through the virtual method,
// whose base version does nothing.
void MainMenuSettings::ShowBannerOnHide() const {
    CustomAdvertisingManager::Instance().ShowInterstitial(AdPlacementType::SettingsClose);
}

}
