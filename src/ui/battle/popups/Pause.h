#pragma once

#include "ui/menu/settings/SettingsBase.h"

namespace GameFlow {

/// Actions of the pause popup: changing the settings, and leaving the match.
class Pause : public SettingsBase {
public:
    void ShowBannerOnHide() const override;

    void ShowConfirmationPopup() const;  ///< Asks whether to leave the match.
};

}
