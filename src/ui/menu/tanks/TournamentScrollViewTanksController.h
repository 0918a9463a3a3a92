#pragma once

#include "ui/menu/tanks/ScrollViewTanksController.h"

namespace GameFlow {

/// The player chooses the two tanks of a cup.
class TournamentScrollViewTanksController : public ScrollViewTanksController {
    FIELDS(TournamentScrollViewTanksController, ScrollViewTanksController)

public:
    Event<TankType> OnApplyChooseTank;  ///< After each try to choose.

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

    static bool IsUsedInTournamentTank(TankType type);

    void ResetScrollViewTanksController();

    /// Gives back the tank that is looked at, if it was chosen.
    void CancelSelectTank();
    void OnChooseTank();

protected:
    void SelectDefaultTank() override { SelectFirstAvailableTank(); }
    void InitializeButton(BaseButtonTankController& button, TankType type) const override;

private:
    void SelectFirstAvailableTank();
    void Cancel(Ref<BaseButtonTankController>& button, TankType& type);

    Ref<BaseButtonTankController> _firstSelectTank;
    Ref<BaseButtonTankController> _secondSelectTank;
    TankType _firstSelectTankType = TankType::None;
    TankType _secondSelectTankType = TankType::None;
};

}
