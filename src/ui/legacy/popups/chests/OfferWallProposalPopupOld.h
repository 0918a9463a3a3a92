#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

class GUILayoutCell;
class GUILayouter;

/// Offers gems for trying other games.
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

/// The gems have come. They are the player's once the service knows that he has taken them.
class OfferWallRewardPopupOld : public GUIPopup {
    FIELDS(OfferWallRewardPopupOld, GUIPopup, claimButton, rewardTextMesh, rewardCell, rewardTextLayouter,
           secondsToAnswer)

public:
    static constexpr float CharWidth = 15;  ///< Layout pixels.

    Ref<SimpleButton> claimButton;
    Ref<Text> rewardTextMesh;
    Ref<GUILayoutCell> rewardCell;  ///< Grows with the text, as far as its layout has room.
    Ref<GUILayouter> rewardTextLayouter;
    float secondsToAnswer = 3;  ///< Then the player may leave without the gems.

    void Init(int gemsCount);

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void ClaimButton_OnClick();
    void CustomAdvertisingManager_OnOfferwallRewardSpend(int amount);

    int _rewardAmount = 0;
};

}
