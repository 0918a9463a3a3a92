#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

class GUILayoutCell;
class GUILayouter;

/// Offers the player gems for trying other games.
class OfferWallProposalPopupOld : public GUIPopup {
    FIELDS(OfferWallProposalPopupOld, GUIPopup, offerWallButton)

public:
    Ref<SimpleButton> offerWallButton;

    using GUIPopup::Show;
    void Show(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;

    void OnCreate() override;
    void OnEnable() override { SetActiveCloseButton(true); }

protected:
    void CloseButton_OnClick() override;

private:
    void OfferWallButton_OnClick();
};

/// Shows the gems for trying other games, which the service with these offers has to confirm.
class OfferWallRewardPopupOld : public GUIPopup {
    FIELDS(OfferWallRewardPopupOld, GUIPopup, claimButton, rewardTextMesh, rewardCell, rewardTextLayouter,
           secondsToAnswer)

public:
    static constexpr float CharWidth = 15;  ///< Width of a letter or digit in layout pixels.

    Ref<SimpleButton> claimButton;
    Ref<Text> rewardTextMesh;
    /// The cell of the text. As wide as the text, as far as the layout has room.
    Ref<GUILayoutCell> rewardCell;
    Ref<GUILayouter> rewardTextLayouter;
    /// Seconds until the close button appears after a claim, in case that service doesn't answer.
    float secondsToAnswer = 3;

    void Init(int gemsCount);

    void OnCreate() override;
    void OnEnable() override;

private:
    void ClaimButton_OnClick();
    void CustomAdvertisingManager_OnOfferwallRewardSpend(int amount);

    int _rewardAmount = 0;
};

}
