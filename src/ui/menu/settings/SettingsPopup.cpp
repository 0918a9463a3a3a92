#include "ui/menu/settings/SettingsPopup.h"

#include "engine/ui/Switch.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/LocalizationManager.h"
#include "gameflow/VibrationManager.h"
#include "services/AnalyticsManager.h"
#include "ui/framework/buttons/ButtonWithText.h"
#include "ui/framework/UiSettings.h"

namespace GameFlow {

COMPONENT(SettingsPopup)

namespace {

struct Words {
    const char* nameKey;
    const char* action;  // For analytics.
};

const Words& GetWords(SettingsType type) {
    static const std::map<SettingsType, Words> words = {
        {SettingsType::Sound, {"ui.popup.pause.sound.button", "sound"}},
        {SettingsType::Music, {"ui.popup.pause.music.button", "music"}},
        {SettingsType::Vibration, {"ui.popup.pause.vibration.button", "vibration"}},
        {SettingsType::Notifications, {"ui.popup.settings.notification.button", "notification"}}};
    return words.at(type);
}

}

void SettingsPopup::OnCreate() {
    Popup::OnCreate();
    closeButton->onClick.Add(this, &SettingsPopup::ShowBannerOnHide);
    for (const auto& [type, row] : settingsButtons)
        row.button->onClick.Add(this, [this, type = type] {
            const bool isOn = !IsOn(type);
            Change(type, isOn);
            SendSettingsEvent(GetWords(type).action + std::string(isOn ? "_on" : "_off"));
            SwitchButtonState(type, isOn);
        });
}

void SettingsPopup::Show(const std::string& showReason) {
    for (const auto& [type, row] : settingsButtons)
        SwitchButtonState(type, IsOn(type));
    Popup::Show(showReason);
}

void SettingsPopup::SwitchButtonState(SettingsType type, bool isOn) {
    const SettingsButton& row = settingsButtons.at(type);
    const char* state = isOn ? "ui.popup.button.state.on" : "ui.popup.button.state.off";
    row.button->SetText(LocalizationManager::LocalizedStringOrSource(GetWords(type).nameKey) + " " +
                        LocalizationManager::LocalizedStringOrSource(state));
    row.knob->SetOn(isOn);
}

bool SettingsPopup::IsOn(SettingsType type) const {
    if (type == SettingsType::Sound)
        return SoundManager::Instance().IsSoundsEnabled();
    if (type == SettingsType::Music)
        return SoundManager::Instance().IsMusicEnabled();
    return VibrationManager::Instance().IsEnabledVibration();
}

void SettingsPopup::Change(SettingsType type, bool isOn) {
    if (type == SettingsType::Sound)
        SoundManager::Instance().SetStateSounds(isOn);
    else if (type == SettingsType::Music)
        SoundManager::Instance().SetStateMusic(isOn);
    else
        VibrationManager::Instance().SetIsEnabledVibration(isOn);
}

void SettingsPopup::SendSettingsEvent(const std::string& settingsAction) {
    AnalyticsManager::Instance().SendEvent("settings", {{"action_name", settingsAction}},
                                           FirebaseAndAppmetrica);
}

}
