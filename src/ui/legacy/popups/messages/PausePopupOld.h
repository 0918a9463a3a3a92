#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

/// A popup during a match, with switches for sounds, music and vibration, and a button for leaving the match.
class PausePopupOld : public GUIPopup {
    FIELDS(PausePopupOld, GUIPopup, resumeButton, soundButton, musicButton, menuButton, vibrationButton,
           soundButtonSprite, musicButtonSprite, menuButtonSprite, vibrationButtonSprite, soundText,
           musicText, menuText, vibrationText, onColor, offColor)

public:
    static constexpr const char* ON_SPRITE_NAME = "btn_yellow";
    static constexpr const char* OFF_SPRITE_NAME = "btn_yellow_off";

    // If null, buttons, pictures and texts come from the rows "Sound", "Music", "Vibration" and "Menu".
    Ref<SimpleButton> resumeButton;  ///< Goes on with the match. May be null.
    Ref<SimpleButton> soundButton;
    Ref<SimpleButton> musicButton;
    Ref<SimpleButton> menuButton;
    Ref<SimpleButton> vibrationButton;
    Ref<Sprite> soundButtonSprite;
    Ref<Sprite> musicButtonSprite;
    Ref<Sprite> menuButtonSprite;
    Ref<Sprite> vibrationButtonSprite;
    Ref<Text> soundText;
    Ref<Text> musicText;
    Ref<Text> menuText;
    Ref<Text> vibrationText;
    Color onColor;
    Color offColor = {255, 255, 255, 160};

    using GUIPopup::Hide;
    using GUIPopup::Show;
    void Show() override;
    void Hide() override;

    void OnCreate() override;
    void OnEnable() override;

protected:
    void SwitchButton(bool on, Sprite& sprite, Text& label) const;

    /// Returns a text like "Music on".
    static std::string GetStateLabel(const std::string& key, bool isOn);

    virtual const char* GetOpenPlacement() const;
    virtual const char* GetClosePlacement() const;
    virtual void LocalizeSpecifiedTitles();
    virtual void ResumeButton_OnClick() { CloseButton_OnClick(); }
    virtual void MenuButton_OnClick();
    virtual void VibrationButton_OnClick();
    void CloseButton_OnClick() override;

private:
    void FindRow(const char* name, Ref<SimpleButton>& button, Ref<Sprite>& sprite, Ref<Text>& label) const;
    void Localize();
    void SoundButton_OnClick();
    void MusicButton_OnClick();
};

}
