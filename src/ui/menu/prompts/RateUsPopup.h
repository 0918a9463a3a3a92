#pragma once

#include "foundation/windows/views/BasePopup.h"

namespace GameFlow {

/// What both questions for a rating share: they note when the player was asked, and report the answer.
class RateUsPopup : public BasePopup {
    FIELDS(RateUsPopup, BasePopup)

public:
    Task<> OnShow(std::string showReason) override;
    Task<> OnHide(std::string result) override;

    /// The page of the game in the store. Whoever has been there is not asked again.
    static void OpenStore();
    static void SendRateUsPopupEvent(int value);
};

}
