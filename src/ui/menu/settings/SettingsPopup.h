#pragma once

#include "foundation/windows/buttons/ButtonWithTextAndImage.h"
#include "foundation/windows/Popup.h"
#include "ui/menu/settings/SettingsType.h"

#include <map>

namespace GameFlow {

/// A setting and the button that switches it on and off.
struct SettingsTypeButtonPair {
    FIELDS(SettingsTypeButtonPair, void, type, button)

    SettingsType type = SettingsType::Sound;
    Ref<ButtonWithTextAndImage> button;
};

/// The base class of popups with switches for sound, music and vibration, in the menu as well as in a match.
/// A SettingsControllerBase of the same object handles the buttons.
class SettingsPopup : public Popup {
    FIELDS(SettingsPopup, Popup, closeButton, settingsButtons, onButtonSprite, offButtonSprite)

public:
    Ref<SimpleButton> closeButton;
    std::vector<SettingsTypeButtonPair> settingsButtons;
    std::string onButtonSprite = "setting-on";
    std::string offButtonSprite = "setting-off";

    void OnCreate() override;
    using Popup::Show;
    void Show(const std::string& showReason) override;

    void SwitchButtonState(SettingsType type, bool isEnabled);

    /// Null if there is no such button, which is logged as a warning, except for Sound.
    ButtonWithTextAndImage* GetButtonRefsByType(SettingsType type) const;

protected:
    virtual void SetLocalization();

private:
    std::map<SettingsType, std::string> _settingsLocalizationKeys;
    std::string _enabledSettingsButtonKey;
    std::string _disabledSettingsButtonKey;
};

}
