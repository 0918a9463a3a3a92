#pragma once

#include "ui/menu/tanks/ScrollViewTanksController.h"

namespace GameFlow {

/// Two friends choose their tanks, one after the other. Both may take the same.
class FriendBattleScrollViewTanksController : public ScrollViewTanksController {
    FIELDS(FriendBattleScrollViewTanksController, ScrollViewTanksController)

public:
    Event<TankType> OnSelectTankFriedBattle;  ///< After each try to choose: the tank that is looked at now.

    bool IsChooseFirstTank() const { return bool(_firstSelectTank); }
    bool IsChooseSecondTank() const { return bool(_secondSelectTank); }
    bool IsSelectedFirstTank() const {
        return _firstSelectTank && _firstSelectTank == GetCurrentButtonTank();
    }
    bool IsSelectedSecondTank() const {
        return _secondSelectTank && _secondSelectTank == GetCurrentButtonTank();
    }
    TankType GetFirstSelectTankType() const { return _firstSelectTankType; }
    TankType GetSecondSelectTankType() const { return _secondSelectTankType; }

    void ResetScrollViewTanksController();

    /// The friend whose turn it is takes the tank that is looked at, if it is there to take.
    void OnChooseTank();
    void OnSelectTank(BaseButtonTankController& baseButton, TankType tankType) override;

private:
    void ShowMarks();

    Ref<BaseButtonTankController> _firstSelectTank;
    Ref<BaseButtonTankController> _secondSelectTank;
    TankType _firstSelectTankType = TankType::None;
    TankType _secondSelectTankType = TankType::None;
};

}
