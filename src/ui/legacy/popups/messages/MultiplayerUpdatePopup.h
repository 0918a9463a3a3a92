#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

/// Only those with the newest version can play with each other.
class MultiplayerUpdatePopup : public GUIPopup {
    FIELDS(MultiplayerUpdatePopup, GUIPopup, updateButton)

public:
    Ref<SimpleButton> updateButton;  ///< Leads to the store.

    void OnCreate() override;

protected:
    virtual void UpdateButton_OnClick();
};

}
