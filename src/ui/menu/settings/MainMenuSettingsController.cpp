/*
 * Adds notifications and the privacy buttons to the switches that SettingsControllerBase already
 * handles. The start state is read once, and from then on each press flips the local copy and
 * passes it to the settings and the button.
 */
#include "ui/menu/settings/MainMenuSettingsController.h"

#include "progress/NotificationManager.h"
#include "services/consent/UserConsentManager.h"

namespace GameFlow {

COMPONENT(MainMenuSettingsController)

void MainMenuSettingsController::Initialization() {
    _isNotificationsOn = NotificationManager::Instance().IsNotificationsEnabled();
    popup->SwitchButtonState(SettingsType::Notifications, _isNotificationsOn);
    popup->SetActiveCmpButton(UserConsentManager::Instance().NeedShowCMPButton());
    // Comes last because the base version calls AddListeners, which is virtual and so runs the
    // override below.
    SettingsControllerBase::Initialization();
}

void MainMenuSettingsController::AddListeners() {
    SettingsControllerBase::AddListeners();
    // A popup without this button yields null, which Listen skips.
    Listen(
        popup->GetButtonRefsByType(SettingsType::Notifications), [this] { OnNotificationsButtonClick(); });
    Listen(
        popup->cmpButton.Get(), [this] { OnCmpButtonClick(); });
    Listen(popup->gdprButton.Get(), [this] { OnGdprButtonClick(); });
}

void MainMenuSettingsController::OnNotificationsButtonClick() {
    _isNotificationsOn = !_isNotificationsOn;
    settings.SetActiveNotifications(_isNotificationsOn);
    popup->SwitchButtonState(SettingsType::Notifications, _isNotificationsOn);
}

void MainMenuSettingsController::OnCmpButtonClick() {
    settings.ShowCMP();
    popup->Hide("show");
}

}
