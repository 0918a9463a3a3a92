#pragma once

#include "engine/core/Enum.h"
#include "ui/menu/ModePopup.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class FriendBattleScrollViewTanksController;
class NormalButton;

/// Two friends at one device choose their tanks, first the one on the left.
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
    Ref<Text> textChooseTank;  ///< Whose turn it is.
    Ref<SceneObject> panelActivateFirstTank;
    Ref<SceneObject> panelDeactivateFirstTank;
    Ref<SceneObject> panelActivateSecondTank;
    Ref<SceneObject> panelDeactivateSecondTank;
    Ref<Sprite> ribbon;                   ///< Has the colour of who chooses,
    std::vector<Ref<SceneObject>> turns;  ///< and the light is on his side.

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
