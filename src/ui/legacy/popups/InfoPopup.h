#pragma once

#include "ui/legacy/popups/GUIPopup.h"
#include "ui/legacy/popups/InfoPopupSettings.h"

#include <vector>

namespace GameFlow {

class GUILayoutCell;

/// A popup for any message or question:
///
///     popup.InitPopup({.HeaderText = "ui.popup.leave.header", .ContentText = "ui.popup.leave.text"});
///     popup.Show();
class InfoPopup : public GUIPopup {
    FIELDS(InfoPopup, GUIPopup, sideHeaderObjects, headSprite, leftButton, rightButton, headLabel,
           contentLabel, leftButtonLabel, rightButtonLabel, flexSpace)

public:
    static constexpr float BUTTON_DEFAULT_SIZE = 140;
    static constexpr float CLOSE_BUTTON_SIZE = 75;
    static constexpr const char* HEADER_SPRITE_NAME_PREFIX = "pad_header_popup_";

    /// The cells beside the headline, which leave room for the close button.
    std::vector<Ref<GUILayoutCell>> sideHeaderObjects;
    Ref<Sprite> headSprite;
    Ref<SimpleButton> leftButton;
    Ref<SimpleButton> rightButton;
    Ref<Text> headLabel;
    Ref<Text> contentLabel;
    Ref<Text> leftButtonLabel;
    Ref<Text> rightButtonLabel;
    Ref<GUILayoutCell> flexSpace;  ///< The space between both buttons.

    void InitPopup(const InfoPopupSettings& settings);

    void OnCreate() override;

protected:
    void CloseButton_OnClick() override;

private:
    void InitTexts() const;
    void SwitchHeaderType(InfoPopupHeaderType type);
    void SetLeftButtonSize();
    void SetHeaderButtons();
    void SetButtonsEnabled() const;
    void NoBtn_OnClick();
    void YesBtn_OnClick();

    InfoPopupSettings _currentSettings;
};

}
