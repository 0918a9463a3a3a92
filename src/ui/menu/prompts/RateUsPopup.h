#pragma once

#include "foundation/windows/views/BasePopup.h"

namespace GameFlow {

/// The base class of popups that ask for a rating. Saves when the player was asked, and reports the answer.
class RateUsPopup : public BasePopup {
    FIELDS(RateUsPopup, BasePopup)

public:
    Task<> OnShow(std::string showReason) override;
    Task<> OnHide(std::string result) override;

    /// Opens the page of the game in the store. After that the player isn't asked again.
    static void OpenStore();
    static void SendRateUsPopupEvent(int value);  ///< 0 is reported whenever the popup closes.
};

}
