#pragma once

#include "ui/menu/settings/SettingsBase.h"

namespace GameFlow {

/// What the settings of the main menu can do besides: messages of the phone, and the player's privacy.
class MainMenuSettings : public SettingsBase {
public:
    void SetActiveNotifications(bool isActive) const;
    void ShowCMP() const;
    void ShowGDPR() const;
    void ShowBannerOnHide() const override;
};

}
