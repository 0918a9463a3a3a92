#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

/// Asks the player to update the game, because online matches need the newest version.
class MultiplayerUpdatePopup : public GUIPopup {
    FIELDS(MultiplayerUpdatePopup, GUIPopup, updateButton)

public:
    Ref<SimpleButton> updateButton;  ///< The button that opens the app store.

    void OnCreate() override;

protected:
    virtual void UpdateButton_OnClick();
};

}
