#pragma once

#include "ui/menu/tanks/PairScrollViewTanksController.h"

namespace GameFlow {

/// The list in which two players on one device choose their tanks, one after the other. Both may choose the
/// same tank.
class FriendBattleScrollViewTanksController : public PairScrollViewTanksController {
    FIELDS(FriendBattleScrollViewTanksController, PairScrollViewTanksController)

public:
    /// Raised after each attempt to choose a tank. The parameter is the selected tank.
    Event<TankType> OnSelectTankFriedBattle;

    void ResetScrollViewTanksController();

    /// Chooses the selected tank for the player whose turn it is, unless the tank is locked.
    void OnChooseTank();
    void OnSelectTank(BaseButtonTankController& baseButton, TankType tankType) override;

private:
    void ShowMarks();
};

}
