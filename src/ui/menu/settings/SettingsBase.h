#pragma once

#include <string>

namespace GameFlow {

/// Settings that the player can change. Each change is saved and reported to analytics.
class SettingsBase {
public:
    virtual ~SettingsBase() = default;

    void ChangeSoundSettings(bool isEnabled) const;
    void ChangeMusicSettings(bool isEnabled) const;
    void ChangeVibrationSettings(bool isEnabled) const;

    /// Called when the player closes the settings.
    virtual void ShowBannerOnHide() const {}

    /// Reports to analytics what the player has done in the settings.
    static void SendSettingsEvent(const std::string& settingsAction);
};

}
