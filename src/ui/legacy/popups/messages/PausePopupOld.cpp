/*
 * Lets the player switch sounds, music and vibration, and asks for an interstitial on opening and
 * on closing. OnCreate finds the controls and connects the clicks. A click flips the setting in
 * its manager, and Localize then reads all three settings back, so the popup keeps no copy of
 * them. The placements, the menu title and the menu click are virtual, which lets SettingsPopupOld
 * give the fourth row another meaning.
 */
#include "ui/legacy/popups/messages/PausePopupOld.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "battle/Level.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/GameEvents.h"
#include "foundation/kinds/PopupType.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/LevelManager.h"
#include "progress/VibrationManager.h"
#include "ui/battle/popups/Pause.h"

namespace GameFlow {

COMPONENT(PausePopupOld)

void PausePopupOld::OnCreate() {
    GUIPopup::OnCreate();
    // The rows are looked up before the handlers are added, because the lines below dereference
    // the buttons that FindRow may have to fill in.
    FindRow("Sound", soundButton, soundButtonSprite, soundText);
    FindRow("Music", musicButton, musicButtonSprite, musicText);
    FindRow("Vibration", vibrationButton, vibrationButtonSprite, vibrationText);
    FindRow("Menu", menuButton, menuButtonSprite, menuText);
    if (resumeButton)
        resumeButton->onClick.Add(
            this, [this] { ResumeButton_OnClick(); });
    menuButton->onClick.Add(this, [this] { MenuButton_OnClick(); });
    soundButton->onClick.Add(this, &PausePopupOld::SoundButton_OnClick);
    musicButton->onClick.Add(this, &PausePopupOld::MusicButton_OnClick);
    vibrationButton->onClick.Add(this, [this] { VibrationButton_OnClick(); });
}

void PausePopupOld::SoundButton_OnClick() {
    SoundManager::Instance().SetStateSounds(!SoundManager::Instance().IsSoundsEnabled());
    Localize();
}

void PausePopupOld::MusicButton_OnClick() {
    SoundManager::Instance().SetStateMusic(!SoundManager::Instance().IsMusicEnabled());
    Localize();
}

void PausePopupOld::VibrationButton_OnClick() {
    VibrationManager& vibration = VibrationManager::Instance();
    vibration.SetIsEnabledVibration(!vibration.IsEnabledVibration());
    Localize();
}

void PausePopupOld::FindRow(const char* name, Ref<SimpleButton>& button, Ref<Sprite>& sprite,
                            Ref<Text>& label) const {
    // The name "Sound" leads to the child "Panel/Rows/Sound". One test guards all three
    // references: if the button is already set, its sprite and label are left alone too, and a
    // missing row changes nothing.
    const SceneObject* row = GetOwner().FindChild("Panel/Rows/" + std::string(name));
    if (!row || button)
        return;
    button = row->Find<SimpleButton>();
    sprite = row->Find<Sprite>();
    label = row->FindInChildren<Text>();
}

// The popup closes when the state of the game changes, for example when the player leaves the match.
void PausePopupOld::OnEnable() {
    // The qualified call bypasses the Hide of this class, so a change of the game state closes the
    // popup without the closing interstitial.
    Listen(GameEvents::OnGameStateChanged, [this](GameState, GameState) { GUIPopup::Hide(); });
    Localize();
    LocalizeSpecifiedTitles();
}

void PausePopupOld::Localize() {
    // The sprites and labels are dereferenced while the table is built, so the three rows must be
    // complete before the popup is enabled. The menu row isn't in the table, because
    // LocalizeSpecifiedTitles handles it.
    const struct {
        bool isOn;
        const char* key;
        Sprite& sprite;
        Text& label;
    } settings[] = {{SoundManager::Instance().IsSoundsEnabled(), "ui.popup.pause.sound.button",
                     *soundButtonSprite, *soundText},
                    {SoundManager::Instance().IsMusicEnabled(), "ui.popup.pause.music.button",
                     *musicButtonSprite, *musicText},
                    {VibrationManager::Instance().IsEnabledVibration(), "ui.popup.pause.vibration.button",
                     *vibrationButtonSprite, *vibrationText}};
    for (const auto& [isOn, key, sprite, label] : settings) {
        SwitchButton(isOn, sprite, label);
        label.SetText(GetStateLabel(key, isOn));
    }
}

void PausePopupOld::SwitchButton(bool on, Sprite& sprite, Text& label) const {
    sprite.SetDrawing(on ? ON_SPRITE_NAME : OFF_SPRITE_NAME);
    label.color = on ? onColor : offColor;
}

std::string PausePopupOld::GetStateLabel(const std::string& key, bool isOn) {
    // The two strings are joined with nothing between them, so a space before the state has to
    // come from the translations.
    return LocalizationManager::LocalizedStringOrSource(key) +
           LocalizationManager::LocalizedStringOrSource(isOn ? "ui.popup.button.state.on"
                                                             : "ui.popup.button.state.off");
}

void PausePopupOld::LocalizeSpecifiedTitles() {
    menuText->SetText("ui.popup.pause.menu.button");
}

const char* PausePopupOld::GetOpenPlacement() const {
    return CustomAdPlacementType::PauseOpen;
}

const char* PausePopupOld::GetClosePlacement() const {
    return CustomAdPlacementType::PauseClose;
}

void PausePopupOld::Show() {
    // The placement comes from a virtual method, so a derived popup changes the advertisement
    // without overriding Show.
    CustomAdvertisingManager::Instance().ShowInterstitial(GetOpenPlacement());
    GUIPopup::Show();
}

void PausePopupOld::Hide() {
    CustomAdvertisingManager::Instance().ShowInterstitial(GetClosePlacement());
    GUIPopup::Hide();
}

void PausePopupOld::CloseButton_OnClick() {
    Hide();
    const Level* level = LevelManager::Instance().GetLevel();
    // SettingsPopupOld inherits this handler, so the type is checked: the banner is shown only
    // after the pause popup, and only if a level exists.
    if (typePopup == PopupType::PausePopup && level)
        level->ShowBanner();
}

void PausePopupOld::MenuButton_OnClick() {
    // Only asks for confirmation. This handler neither hides the popup nor ends the match itself.
    Pause().ShowConfirmationPopup();
}

}
