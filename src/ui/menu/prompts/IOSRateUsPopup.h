#pragma once

#include "ui/menu/prompts/RateUsPopup.h"

namespace GameFlow {

class SimpleButton;

/// A popup that asks the player to rate the game in the store. Only developers open it.
class IOSRateUsPopup : public RateUsPopup {
    FIELDS(IOSRateUsPopup, RateUsPopup, rateButton)

public:
    Ref<SimpleButton> rateButton;

    void OnCreate() override;

private:
    void RateButton_OnClick();

    bool _isRate = false;
};

}
