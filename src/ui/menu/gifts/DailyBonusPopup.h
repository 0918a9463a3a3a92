#pragma once

#include "engine/core/Enum.h"
#include "foundation/windows/Popup.h"

namespace GameFlow {

DECLARE_ENUM(ChestsType)
class SimpleButton;

/// A popup with the daily bonus, which grows with the number of days since the last one.
class DailyBonusPopup : public Popup {
    FIELDS(DailyBonusPopup, Popup, claimButton, coinsTextMesh, gemsTextMesh, chestsTextMesh)

public:
    Ref<SimpleButton> claimButton;
    Ref<Text> coinsTextMesh;
    Ref<Text> gemsTextMesh;
    Ref<Text> chestsTextMesh;

    /// Opens the popup if the player gets a bonus, has fought twice and sees no tutorial. Else returns false.
    static bool TryShow();

    using Popup::Show;
    void OnCreate() override;
    void Show(const std::string& showReason) override;

private:
    void ClaimButton_OnClick();

    int _coinsReward = 0;
    int _gemsReward = 0;
    int _chestsReward = 0;
    ChestsType _typeOfRewardChest{};
};

}
