#pragma once

#include "ui/legacy/popups/messages/PausePopupOld.h"

namespace GameFlow {

/// Like PausePopupOld, but with a switch for notifications instead of the button for leaving.
class SettingsPopupOld : public PausePopupOld {
    FIELDS(SettingsPopupOld, PausePopupOld)

public:
    void OnEnable() override;

protected:
    const char* GetOpenPlacement() const override;
    const char* GetClosePlacement() const override;
    void LocalizeSpecifiedTitles() override;
    void ResumeButton_OnClick() override {}
    void MenuButton_OnClick() override;
};

/// The settings with one more button, for countries whose laws protect the player's data. The button only
/// closes the popup.
class SettingsGdprPopupOld : public SettingsPopupOld {
    FIELDS(SettingsGdprPopupOld, SettingsPopupOld, gdprButton)

public:
    Ref<SimpleButton> gdprButton;

    void OnCreate() override;
};

}
