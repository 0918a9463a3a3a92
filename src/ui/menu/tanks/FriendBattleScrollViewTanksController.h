#pragma once

#include "ui/menu/tanks/PairScrollViewTanksController.h"

namespace GameFlow {

/// The list in which two players choose their tanks in turn. Both may choose the same tank.
class FriendBattleScrollViewTanksController : public PairScrollViewTanksController {
    FIELDS(FriendBattleScrollViewTanksController, PairScrollViewTanksController)

public:
    Event<TankType> OnSelectTankFriedBattle;  ///< Raised after each attempt to choose the selected tank.

    void ResetScrollViewTanksController();

    /// Chooses the selected tank for the player whose turn it is, unless the tank is locked.
    void OnChooseTank();
    void OnSelectTank(BaseButtonTankController& baseButton, TankType tankType) override;

private:
    void SelectFirstTank();
    void ShowMarks();
};

}
