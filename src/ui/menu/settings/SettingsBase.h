#pragma once

#include <string>

namespace GameFlow {

/// What the player can change in the settings. Each change is kept, and reported.
class SettingsBase {
public:
    virtual ~SettingsBase() = default;

    void ChangeSoundSettings(bool isEnabled) const;
    void ChangeMusicSettings(bool isEnabled) const;
    void ChangeVibrationSettings(bool isEnabled) const;

    /// When the player closes the settings.
    virtual void ShowBannerOnHide() const {}

    /// Tells analytics what the player did here.
    static void SendSettingsEvent(const std::string& settingsAction);
};

}
