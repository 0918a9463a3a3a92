#pragma once

#include "engine/core/Enum.h"
#include "foundation/windows/Popup.h"

namespace GameFlow {

DECLARE_ENUM(ChestsType)
class SimpleButton;

/// What has piled up while the player was away.
class DailyBonusPopup : public Popup {
    FIELDS(DailyBonusPopup, Popup, claimButton, coinsTextMesh, gemsTextMesh, chestsTextMesh)

public:
    Ref<SimpleButton> claimButton;
    Ref<Text> coinsTextMesh;
    Ref<Text> gemsTextMesh;
    Ref<Text> chestsTextMesh;

    /// Opens it if at least a day has passed, and nobody is leading a new player somewhere else.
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
