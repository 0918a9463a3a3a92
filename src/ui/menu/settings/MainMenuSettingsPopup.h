#pragma once

#include "ui/menu/settings/SettingsPopup.h"

namespace GameFlow {

/// The settings of the main menu. The band is silent while they are open, so that the player hears the radio.
class MainMenuSettingsPopup : public SettingsPopup {
    FIELDS(MainMenuSettingsPopup, SettingsPopup)

public:
    using SettingsPopup::Hide;
    using SettingsPopup::Show;
    void Show() override;
    void Hide(const std::string& result) override;

protected:
    bool IsOn(SettingsType type) const override;
    void Change(SettingsType type, bool isOn) override;
    void ShowBannerOnHide() override;
};

}
