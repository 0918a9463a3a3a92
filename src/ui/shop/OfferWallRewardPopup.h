#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

class SimpleButton;

/// A popup that gives the player the gems that were earned with offers of other games.
class OfferWallRewardPopup : public Popup {
    FIELDS(OfferWallRewardPopup, Popup, claimButton, closeButton, rewardTextMesh)

public:
    Ref<SimpleButton> claimButton;
    Ref<SceneObject> closeButton;  ///< Appears only if the player couldn't get the gems.
    Ref<Text> rewardTextMesh;

    void Init(int gems);

    using Popup::Show;
    void OnCreate() override;
    void Show() override;

private:
    void ClaimButton_OnClick();
    void OnRewardSpend(int gems);

    int _rewardAmount = 0;
};

}
