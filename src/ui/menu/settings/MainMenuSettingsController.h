/*
 * Declares the controller that ties the main menu's settings actions to its popup, extending the
 * shared template with handlers for three more buttons.
 */
#pragma once

#include "ui/menu/settings/MainMenuSettings.h"
#include "ui/menu/settings/MainMenuSettingsPopup.h"
#include "ui/menu/settings/SettingsControllerBase.h"

namespace GameFlow {

/// Connects the buttons of MainMenuSettingsPopup with the actions of MainMenuSettings.
class MainMenuSettingsController : public SettingsControllerBase<MainMenuSettings, MainMenuSettingsPopup> {
    // Component stands as the base because the template reports its type as Component; popup is
    // inherited from it.
    FIELDS(MainMenuSettingsController, Component, popup)

protected:
    void Initialization() override;
    void AddListeners() override;

private:
    void OnNotificationsButtonClick();
    void OnCmpButtonClick();
    void OnGdprButtonClick() { settings.ShowGDPR(); }

    bool _isNotificationsOn = true;
};

}
