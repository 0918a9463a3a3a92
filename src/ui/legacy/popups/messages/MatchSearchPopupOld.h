#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

/// Somebody to play with is being looked for. Whoever closes it does not want to play any more.
class MatchSearchPopupOld : public GUIPopup {
    FIELDS(MatchSearchPopupOld, GUIPopup, cancelButton)

public:
    Ref<SimpleButton> cancelButton;

    void OnCreate() override;

protected:
    void CloseButton_OnClick() override;
};

}
