#pragma once

#include "ui/menu/settings/SettingsBase.h"

namespace GameFlow {

/// What the pause of a match can do besides changing the settings.
class Pause : public SettingsBase {
public:
    void ShowBannerOnHide() const override;

    /// Asks whether the player is sure to leave.
    void ShowConfirmationPopup() const;
};

}
