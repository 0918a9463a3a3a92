#pragma once

#include "ui/menu/settings/SettingsBase.h"

namespace GameFlow {

/// Actions of the pause popup: those of the settings, and leaving the match.
class Pause : public SettingsBase {
public:
    void ShowBannerOnHide() const override;

    /// Asks whether the player is sure to leave.
    void ShowConfirmationPopup() const;
};

}
