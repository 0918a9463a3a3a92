/*
 * Fills one reusable popup from an InfoPopupSettings: texts, header picture, one or two buttons,
 * and an optional close button. InitPopup keeps the settings, and the button handlers later take
 * their callbacks from them. Call it before each showing that needs other content, because the old
 * settings stay in force.
 */
#include "ui/legacy/popups/InfoPopup.h"

#include "foundation/extensions/StringExtension.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/ScreenDimensions.h"

namespace GameFlow {

COMPONENT(InfoPopup)

void InfoPopup::OnCreate() {
    GUIPopup::OnCreate();
    leftButton->onClick.Add(this, &InfoPopup::NoBtn_OnClick);
    rightButton->onClick.Add(this, &InfoPopup::YesBtn_OnClick);
}

void InfoPopup::InitPopup(const InfoPopupSettings& settings) {
    // This copy is needed because the callbacks run long after InitPopup has returned, when the
    // caller's settings may be gone.
    _currentSettings = settings;
    InitTexts();
    SwitchHeaderType(settings.HeaderType);
    SetLeftButtonSize();
    SetHeaderButtons();
    SetButtonsEnabled();
}

void InfoPopup::InitTexts() const {
    headLabel->SetText(_currentSettings.HeaderText);
    contentLabel->SetText(_currentSettings.ContentText);
    rightButtonLabel->SetText(_currentSettings.RightButtonText);
    leftButtonLabel->SetText(_currentSettings.LeftButtonText);
}

void InfoPopup::SwitchHeaderType(InfoPopupHeaderType type) {
    // The picture name ends in the lowercase name of the type, so a type named Blue would give
    // "pad_header_popup_blue". A value without a name keeps the previous picture.
    if (const std::string_view color = NameOf(type); !color.empty())
        headSprite->SetDrawing(HEADER_SPRITE_NAME_PREFIX + StringExtension::ToLower(color));
}

// With one button, the left cell and the flexible space both get size 0, so that neither takes up
// room beside the right button.
void InfoPopup::SetLeftButtonSize() {
    const bool hasLeftButton = !_currentSettings.IsOneButton;
    leftButton->GetOwner().SetActive(hasLeftButton);
    leftButton->GetOwner().Get<GUILayoutCell>().SetSizeValue(hasLeftButton ? BUTTON_DEFAULT_SIZE * LayoutPixel
                                                                           : 0);
    flexSpace->SetSizeValue(hasLeftButton ? 1 : 0);
}

void InfoPopup::SetHeaderButtons() {
    for (const auto& cell : sideHeaderObjects) {
        cell->GetOwner().SetActive(_currentSettings.IsWithCloseButton);
        cell->SetSizeValue(_currentSettings.IsWithCloseButton ? CLOSE_BUTTON_SIZE * LayoutPixel : 0);
    }
}

void InfoPopup::SetButtonsEnabled() const {
    leftButton->SetInteractable(_currentSettings.IsActiveLeftButtonForClick);
    rightButton->SetInteractable(_currentSettings.IsActiveRightButtonForClick);
}

// Only the callback runs here. The popup stays open unless the callback hides it, and the same
// holds for the right button.
void InfoPopup::NoBtn_OnClick() {
    if (_currentSettings.LeftButtonCallback)
        _currentSettings.LeftButtonCallback();
}

void InfoPopup::YesBtn_OnClick() {
    if (_currentSettings.RightButtonCallback)
        _currentSettings.RightButtonCallback();
}

// Unlike the other two buttons, this one hides the popup itself, after the callback has run.
void InfoPopup::CloseButton_OnClick() {
    if (_currentSettings.CloseButtonCallback)
        _currentSettings.CloseButtonCallback();
    GUIPopup::CloseButton_OnClick();
}

}
