#pragma once

#include "ui/legacy/popups/messages/PausePopupOld.h"

namespace GameFlow {

/// The same switches in the menu, with one for messages in place of the way out.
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

/// The same for countries that ask what happens to the player's data.
class SettingsGdprPopupOld : public SettingsPopupOld {
    FIELDS(SettingsGdprPopupOld, SettingsPopupOld, gdprButton)

public:
    Ref<SimpleButton> gdprButton;

    void OnCreate() override;
};

}
