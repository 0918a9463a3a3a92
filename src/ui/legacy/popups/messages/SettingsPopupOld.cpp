/*
 * Turns the pause popup into the settings by overriding its virtual methods: the menu row becomes
 * a switch for notifications, and the advertisements get other placements. PausePopupOld::OnEnable
 * calls LocalizeSpecifiedTitles, so the switch is drawn with the other three whenever the popup is
 * enabled.
 */
#include "ui/legacy/popups/messages/SettingsPopupOld.h"

#include "ads/placements/AdPlacementType.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "progress/NotificationManager.h"
#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(SettingsPopupOld)
COMPONENT(SettingsGdprPopupOld)

void SettingsPopupOld::OnEnable() {
    PausePopupOld::OnEnable();
    ProgressManager::Instance().SettinsViewCount += 1;
}

const char* SettingsPopupOld::GetOpenPlacement() const {
    return AdPlacementType::SettingsOpen;
}

const char* SettingsPopupOld::GetClosePlacement() const {
    return AdPlacementType::SettingsClose;
}

void SettingsPopupOld::LocalizeSpecifiedTitles() {
    const bool isOn = NotificationManager::Instance().IsNotificationsEnabled();
    menuText->SetText(GetStateLabel("ui.popup.settings.notification.button", isOn));
    SwitchButton(isOn, *menuButtonSprite, *menuText);
}

void SettingsPopupOld::MenuButton_OnClick() {
    NotificationManager& messages = NotificationManager::Instance();
    if (messages.IsNotificationsEnabled())
        messages.DisableNotifications();
    else
        messages.EnableNotifications();
    // Localize doesn't cover this row, so it is drawn again here from the state that
    // NotificationManager now reports.
    LocalizeSpecifiedTitles();
}

void SettingsGdprPopupOld::OnCreate() {
    SettingsPopupOld::OnCreate();
    gdprButton->onClick.Add(this, [this] { Hide(); });
}

}
