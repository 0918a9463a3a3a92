#pragma once

#include "engine/core/Enum.h"
#include "ui/menu/ModePopup.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class FriendBattleScrollViewTanksController;
class NormalButton;

/// A popup in which two players on one device choose their tanks. The player on the left chooses first.
class FriendBattlePopup : public ModePopup {
    FIELDS(FriendBattlePopup, ModePopup, buttonHidePopup, friendBattleScrollViewTanks, buttonBattle,
           buttonSelectTank, buttonBuyCoinsTank, textPriceBuyForCoins, iconFirstTank, iconSecondTank,
           textChooseTank, panelActivateFirstTank, panelDeactivateFirstTank, panelActivateSecondTank,
           panelDeactivateSecondTank, ribbon, turns)

public:
    Ref<NormalButton> buttonHidePopup;
    Ref<FriendBattleScrollViewTanksController> friendBattleScrollViewTanks;
    Ref<NormalButton> buttonBattle;
    Ref<NormalButton> buttonSelectTank;
    Ref<NormalButton> buttonBuyCoinsTank;
    Ref<Text> textPriceBuyForCoins;
    Ref<Sprite> iconFirstTank;
    Ref<Sprite> iconSecondTank;
    Ref<Text> textChooseTank;  ///< Says which player has to choose a tank.
    Ref<SceneObject> panelActivateFirstTank;
    Ref<SceneObject> panelDeactivateFirstTank;
    Ref<SceneObject> panelActivateSecondTank;
    Ref<SceneObject> panelDeactivateSecondTank;
    Ref<Sprite> ribbon;                   ///< In the colour of the player who has to choose.
    std::vector<Ref<SceneObject>> turns;  ///< Lights on both sides, one of which shows who has to choose.

    void OnCreate() override;

private:
    void Prepare() override;
    void UpdateViewButtons(TankType tankType);
    void ChangeFistTank(TankType tankType);
    void ChangeSecondTank(TankType tankType);
    void StartBattle();
    void BuyTankClicked();
    void OnPurchaseTank();
};

}
