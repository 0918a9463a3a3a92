/*
 * Draws the on and off state of each settings button: sprite, text colour and a label joined from
 * two translations. It changes no setting itself; a controller does that and then calls
 * SwitchButtonState. The localization keys must be filled before the first such call, which
 * OnCreate sees to.
 */
#include "ui/menu/settings/SettingsPopup.h"

#include "foundation/audio/SoundManager.h"
#include "foundation/CustomDebug.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/UiSettings.h"
#include "progress/VibrationManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(SettingsPopup)

namespace {

// Returns a translated text without blanks at its ends. The caller puts a single blank between two texts.
std::string Translate(const std::string& key) {
    const std::string text = LocalizationManager::LocalizedStringOrSource(key);
    const auto first = text.find_first_not_of(' ');
    // For " On " first is 1 and the last letter is at 2, so the length is 2 - 1 + 1 = 2, giving
    // "On". A text of blanks alone becomes empty.
    return first == std::string::npos ? "" : text.substr(first, text.find_last_not_of(' ') - first + 1);
}

}

void SettingsPopup::OnCreate() {
    Popup::OnCreate();
    SetLocalization();
}

// Each type that has a button needs an entry here, since SwitchButtonState looks it up with at(),
// which throws on a missing key.
void SettingsPopup::SetLocalization() {
    _settingsLocalizationKeys = {{SettingsType::Sound, "ui.popup.pause.sound.button"},
                                 {SettingsType::Music, "ui.popup.pause.music.button"},
                                 {SettingsType::Vibration, "ui.popup.pause.vibration.button"},
                                 {SettingsType::Notifications, "ui.popup.settings.notification.button"}};
    _enabledSettingsButtonKey = "ui.popup.button.state.on";
    _disabledSettingsButtonKey = "ui.popup.button.state.off";
    SetHeaderText("ui.popup.settings.header");
}

void SettingsPopup::Show(const std::string& showReason) {
    // Read afresh at each opening, so changes made elsewhere show up. Notifications is left out;
    // the main menu's controller sets that button.
    SwitchButtonState(SettingsType::Sound, SoundManager::Instance().IsSoundsEnabled());
    SwitchButtonState(SettingsType::Music, SoundManager::Instance().IsMusicEnabled());
    SwitchButtonState(SettingsType::Vibration, VibrationManager::Instance().IsEnabledVibration());
    Popup::Show(showReason);
}

void SettingsPopup::SwitchButtonState(SettingsType type, bool isEnabled) {
    ButtonWithTextAndImage* button = GetButtonRefsByType(type);
    if (!button)
        return;
    const UiSettings& look = UiSettings::Instance();
    button->SetSprite(isEnabled ? onButtonSprite : offButtonSprite);
    button->SetTextColor(isEnabled ? look.OnTextColor() : look.OffTextColor());
    button->SetText(Translate(_settingsLocalizationKeys.at(type)) + " " +
                    Translate(isEnabled ? _enabledSettingsButtonKey : _disabledSettingsButtonKey));
}

ButtonWithTextAndImage* SettingsPopup::GetButtonRefsByType(SettingsType type) const {
    // Compares only the type member of each pair; if a type is listed twice, the first pair wins.
    const auto found = std::ranges::find(settingsButtons, type, &SettingsTypeButtonPair::type);
    if (found != settingsButtons.end())
        return found->button.Get();
    if (type != SettingsType::Sound)
        CustomDebug::LogWarning("Cant find " + std::string(NameOf(type)) + " button references");
    return nullptr;
}

}
