#pragma once

#include "ui/menu/tanks/PairScrollViewTanksController.h"

namespace GameFlow {

/// Two friends choose their tanks, one after the other. Both may take the same.
class FriendBattleScrollViewTanksController : public PairScrollViewTanksController {
    FIELDS(FriendBattleScrollViewTanksController, PairScrollViewTanksController)

public:
    Event<TankType> OnSelectTankFriedBattle;  ///< After each try to choose: the tank that is looked at now.

    void ResetScrollViewTanksController();

    /// The friend whose turn it is takes the tank that is looked at, if it is there to take.
    void OnChooseTank();
    void OnSelectTank(BaseButtonTankController& baseButton, TankType tankType) override;

private:
    void ShowMarks();
};

}
