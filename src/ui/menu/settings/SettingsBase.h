#pragma once

#include <string>

namespace GameFlow {

/// Actions that change the player's settings. Each change is saved and reported to analytics.
class SettingsBase {
public:
    virtual ~SettingsBase() = default;

    void ChangeSoundSettings(bool isEnabled) const;
    void ChangeMusicSettings(bool isEnabled) const;
    void ChangeVibrationSettings(bool isEnabled) const;

    /// Shows advertisements. Called when the player closes the settings.
    virtual void ShowBannerOnHide() const {}
    static void SendSettingsEvent(const std::string& settingsAction);
};

}
