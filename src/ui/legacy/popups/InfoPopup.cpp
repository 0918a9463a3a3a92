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
    _currentSettings = settings;
    headLabel->SetText(settings.HeaderText);
    contentLabel->SetText(settings.ContentText);
    rightButtonLabel->SetText(settings.RightButtonText);
    leftButtonLabel->SetText(settings.LeftButtonText);
    SwitchHeaderType(settings.HeaderType);
    SetLeftButtonSize();
    SetHeaderButtons();
    leftButton->SetInteractable(settings.IsActiveLeftButtonForClick);
    rightButton->SetInteractable(settings.IsActiveRightButtonForClick);
}

void InfoPopup::SwitchHeaderType(InfoPopupHeaderType type) {
    if (const std::string_view color = NameOf(type); !color.empty())
        headSprite->SetDrawing(HEADER_SPRITE_NAME_PREFIX + StringExtension::ToLower(color));
}

void InfoPopup::SetLeftButtonSize() {
    const bool hasLeftButton = !_currentSettings.IsOneButton;
    leftButton->GetOwner().SetActive(hasLeftButton);
    leftButton->GetOwner().Find<GUILayoutCell>()->SetSizeValue(
        hasLeftButton ? BUTTON_DEFAULT_SIZE * RetinaMultiplier : 0);
    flexSpace->SetSizeValue(hasLeftButton ? 1 : 0);
}

void InfoPopup::SetHeaderButtons() {
    for (const auto& cell : sideHeaderObjects) {
        cell->GetOwner().SetActive(_currentSettings.IsWithCloseButton);
        cell->SetSizeValue(_currentSettings.IsWithCloseButton ? CLOSE_BUTTON_SIZE * RetinaMultiplier : 0);
    }
}

void InfoPopup::NoBtn_OnClick() {
    if (_currentSettings.LeftButtonCallback)
        _currentSettings.LeftButtonCallback();
}

void InfoPopup::YesBtn_OnClick() {
    if (_currentSettings.RightButtonCallback)
        _currentSettings.RightButtonCallback();
}

void InfoPopup::CloseButton_OnClick() {
    if (_currentSettings.CloseButtonCallback)
        _currentSettings.CloseButtonCallback();
    GUIPopup::CloseButton_OnClick();
}

}
