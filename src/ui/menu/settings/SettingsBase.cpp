#include "ui/menu/settings/SettingsBase.h"

#include "foundation/audio/SoundManager.h"
#include "gameflow/VibrationManager.h"
#include "services/AnalyticsManager.h"

namespace GameFlow {

void SettingsBase::ChangeSoundSettings(bool isEnabled) const {
    SoundManager::Instance().SetStateSounds(isEnabled);
    SendSettingsEvent(isEnabled ? "sound_on" : "sound_off");
}

void SettingsBase::ChangeMusicSettings(bool isEnabled) const {
    SoundManager::Instance().SetStateMusic(isEnabled);
    SendSettingsEvent(isEnabled ? "music_on" : "music_off");
}

void SettingsBase::ChangeVibrationSettings(bool isEnabled) const {
    VibrationManager::Instance().SetIsEnabledVibration(isEnabled);
    SendSettingsEvent(isEnabled ? "vibration_on" : "vibration_off");
}

void SettingsBase::SendSettingsEvent(const std::string& settingsAction) {
    AnalyticsManager::Instance().SendEvent("settings", {{"action_name", settingsAction}},
                                           FirebaseAndAppmetrica);
}

}
