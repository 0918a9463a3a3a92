#pragma once

#include "ui/menu/settings/SettingsPopup.h"

namespace GameFlow {

/// The settings popup of the main menu. While the popup is open, only the melody of the music plays, without
/// drums, bass and chords.
class MainMenuSettingsPopup : public SettingsPopup {
    FIELDS(MainMenuSettingsPopup, SettingsPopup, gdprButton, cmpButton)

public:
    Ref<ButtonWithText> gdprButton;  ///< A button for the terms of use and the privacy policy.
    Ref<ButtonWithText> cmpButton;   ///< A button for the choice of data that advertisers may use.

    using SettingsPopup::Hide;
    using SettingsPopup::Show;
    void Show() override;
    void Hide() override;

    void SetActiveCmpButton(bool isActive);

protected:
    void SetLocalization() override;
};

}
