/*
 * Applies a switch for sound, music or vibration to its manager and then reports the new state to
 * analytics. The methods take the wanted state and don't toggle, so the caller works out the
 * opposite of the current one.
 */
#include "ui/menu/settings/SettingsBase.h"

#include "foundation/audio/SoundManager.h"
#include "progress/VibrationManager.h"
#include "services/analytics/AnalyticsManager.h"

namespace GameFlow {

using Parameters = AnalyticsKeys::ParametersKeys;

void SettingsBase::ChangeSoundSettings(bool isEnabled) const {
    SoundManager::Instance().SetStateSounds(isEnabled);
    SendSettingsEvent(isEnabled ? AnalyticsKeys::SettingsAction::SoundOn
                                : AnalyticsKeys::SettingsAction::SoundOff);
}

void SettingsBase::ChangeMusicSettings(bool isEnabled) const {
    SoundManager::Instance().SetStateMusic(isEnabled);
    SendSettingsEvent(isEnabled ? AnalyticsKeys::SettingsAction::MusicOn
                                : AnalyticsKeys::SettingsAction::MusicOff);
}

void SettingsBase::ChangeVibrationSettings(bool isEnabled) const {
    VibrationManager::Instance().SetIsEnabledVibration(isEnabled);
    SendSettingsEvent(isEnabled ? AnalyticsKeys::SettingsAction::VibrationOn
                                : AnalyticsKeys::SettingsAction::VibrationOff);
}

// Static and shared with derived classes: the event name is the same for each setting, and only
// the action parameter tells them apart, such as SoundOn from SoundOff.
void SettingsBase::SendSettingsEvent(const std::string& settingsAction) {
    AnalyticsManager::Instance().SendEvent(
        AnalyticsKeys::SETTINGS, {{Parameters::ACTION_NAME, settingsAction}}, FirebaseAndAppmetrica);
}

}
