#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

class SimpleButton;

/// A popup that tells the player how to earn gems with offers of other games.
class OfferWallProposalPopup : public Popup {
    FIELDS(OfferWallProposalPopup, Popup, offerWallButton)

public:
    Ref<SimpleButton> offerWallButton;

    /// Opens the offers of other games. Returns false if there is no network.
    static bool TryShowOfferwall();

    using Popup::Hide;
    using Popup::Show;
    void OnCreate() override;
    void Show(const std::string& showReason) override;
    void Hide(const std::string& result) override;

private:
    void OfferWallButton_OnClick();

    /// Opens a message that there is no network, and then shows this popup again.
    void ShowUniversalOfferPopup();
};

}
