#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

/// Asks the player to rate the game in the store.
class RateUsPopupOld : public GUIPopup {
    FIELDS(RateUsPopupOld, GUIPopup, rateButton, skipButton)

public:
    Ref<SimpleButton> rateButton;
    Ref<SimpleButton> skipButton;

    using GUIPopup::Show;
    void Show() override;

    void OnCreate() override;

protected:
    void CloseButton_OnClick() override;
    virtual void RateButton_OnClick();
};

}
