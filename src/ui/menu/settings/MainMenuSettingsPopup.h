#pragma once

#include "ui/menu/settings/SettingsPopup.h"

namespace GameFlow {

/// The settings of the main menu. The band is silent while they are open, so that the player hears the radio.
class MainMenuSettingsPopup : public SettingsPopup {
    FIELDS(MainMenuSettingsPopup, SettingsPopup, gdprButton, cmpButton)

public:
    Ref<ButtonWithText> gdprButton;  ///< Terms and privacy.
    Ref<ButtonWithText> cmpButton;   ///< What advertisers may know.

    using SettingsPopup::Hide;
    using SettingsPopup::Show;
    void Show() override;
    void Hide() override;

    void SetActiveCmpButton(bool isActive);

protected:
    void SetLocalization() override;
};

}
