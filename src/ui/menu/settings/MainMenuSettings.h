#pragma once

#include "ui/menu/settings/SettingsBase.h"

namespace GameFlow {

/// Actions of the settings in the main menu: in addition to those of SettingsBase, notifications and privacy.
class MainMenuSettings : public SettingsBase {
public:
    void SetActiveNotifications(bool isActive) const;
    void ShowCMP() const;
    void ShowGDPR() const;
    void ShowBannerOnHide() const override;
};

}
