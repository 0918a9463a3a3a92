#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

class SimpleButton;

/// Tells that other games have offers which pay in gems.
class OfferWallProposalPopup : public Popup {
    FIELDS(OfferWallProposalPopup, Popup, offerWallButton)

public:
    Ref<SimpleButton> offerWallButton;

    /// False without a network.
    static bool TryShowOfferwall();

    using Popup::Hide;
    using Popup::Show;
    void OnCreate() override;
    void Show(const std::string& showReason) override;
    void Hide(const std::string& result) override;

private:
    void OfferWallButton_OnClick();

    /// Comes back when the player has read that there is no network.
    void ShowUniversalOfferPopup();
};

}
