#pragma once

#include "ui/menu/prompts/RateUsPopup.h"

namespace GameFlow {

class SimpleButton;

/// Asks for a rating in the store, where the player gives the stars. Only developers open it.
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
