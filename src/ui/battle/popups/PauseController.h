#pragma once

#include "ui/battle/popups/Pause.h"
#include "ui/battle/popups/PausePopup.h"
#include "ui/menu/settings/SettingsControllerBase.h"

namespace GameFlow {

/// Connects the buttons of PausePopup with the actions of Pause.
class PauseController : public SettingsControllerBase<Pause, PausePopup> {
    FIELDS(PauseController, Component, popup)

protected:
    void AddListeners() override;

private:
    void OnBackButtonClick();
};

}
