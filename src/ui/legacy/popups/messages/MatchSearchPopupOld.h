#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

/// A popup that is shown while the game looks for an opponent. Closing the popup ends the search.
class MatchSearchPopupOld : public GUIPopup {
    FIELDS(MatchSearchPopupOld, GUIPopup, cancelButton)

public:
    Ref<SimpleButton> cancelButton;

    void OnCreate() override;

protected:
    void CloseButton_OnClick() override;
};

}
