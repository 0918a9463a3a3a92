#pragma once

#include "ui/menu/settings/SettingsBase.h"

namespace GameFlow {

/// Actions of the settings in the main menu: those of SettingsBase, and others for notifications and privacy.
class MainMenuSettings : public SettingsBase {
public:
    void SetActiveNotifications(bool isActive) const;
    void ShowCMP() const;
    void ShowGDPR() const;
    void ShowBannerOnHide() const override;
};

}
