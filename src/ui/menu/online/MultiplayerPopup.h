#pragma once

#include "engine/core/Enum.h"
#include "foundation/Saved.h"
#include "ui/menu/ModePopup.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class NormalButton;
class ScrollViewTanksController;

/// A popup in which the player chooses a tank for an online match.
class MultiplayerPopup : public ModePopup {
    FIELDS(MultiplayerPopup, ModePopup, buttonHidePopup, buttonBattle, buttonBuyCoinsTank, scrollViewTanks,
           iconTank, textPriceBuyForCoins)

public:
    Ref<NormalButton> buttonHidePopup;
    Ref<NormalButton> buttonBattle;
    Ref<NormalButton> buttonBuyCoinsTank;  ///< Buys the tank and starts a match with it.
    Ref<ScrollViewTanksController> scrollViewTanks;
    Ref<Sprite> iconTank;
    Ref<Text> textPriceBuyForCoins;

    void OnCreate() override;

private:
    void Prepare() override;
    void UpdateViewTank(TankType tankType);
    void StartBattle();
    void BuyTankClicked();

    // The tank of the latest online match, and that of the story at that time. 0 before the first match.
    Saved<int> _lastTank{"online_tank"};
    Saved<int> _lastStoryTank{"online_story_tank"};
};

}
