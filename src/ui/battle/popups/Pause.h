#pragma once

#include "ui/menu/settings/SettingsBase.h"

namespace GameFlow {

/// Actions of the pause popup: changing the settings, and leaving the match.
class Pause : public SettingsBase {
public:
    void ShowBannerOnHide() const override;

    /// Opens a popup that asks whether the player is sure to leave the match.
    void ShowConfirmationPopup() const;
};

}
