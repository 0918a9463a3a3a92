#pragma once

#include "ui/framework/Popup.h"
#include "ui/menu/settings/SettingsType.h"

#include <map>

namespace engine {
class Switch;
}

namespace GameFlow {

class ButtonWithText;
class SimpleButton;

/// A row of the settings: all of it can be pressed, and a switch shows the state.
struct SettingsButton {
    FIELDS(SettingsButton, void, button, knob)

    Ref<ButtonWithText> button;
    Ref<Switch> knob;
};

/// The base of all popups with switches for sound, music and vibration, in the menu as well as in a match.
class SettingsPopup : public Popup {
    FIELDS(SettingsPopup, Popup, settingsButtons, closeButton)

public:
    std::map<SettingsType, SettingsButton> settingsButtons;
    Ref<SimpleButton> closeButton;

    void OnCreate() override;
    using Popup::Show;
    void Show(const std::string& showReason) override;

protected:
    virtual bool IsOn(SettingsType type) const;
    virtual void Change(SettingsType type, bool isOn);

    /// When the player closes it.
    virtual void ShowBannerOnHide() {}

    /// Tells analytics what the player did here.
    static void SendSettingsEvent(const std::string& settingsAction);

private:
    void SwitchButtonState(SettingsType type, bool isOn);
};

}
