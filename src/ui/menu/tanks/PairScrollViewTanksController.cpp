#include "ui/menu/tanks/PairScrollViewTanksController.h"

#include "foundation/kinds/TankType.h"
#include "ui/menu/tanks/BaseButtonTankController.h"

namespace GameFlow {

COMPONENT(PairScrollViewTanksController)

void PairScrollViewTanksController::ChooseCurrentTank() {
    const bool isFirst = !IsChooseFirstTank();
    (isFirst ? _firstSelectTank : _secondSelectTank) = GetCurrentButtonTank();
    (isFirst ? _firstSelectTankType : _secondSelectTankType) = GetCurrentSelectTankType();
}

void PairScrollViewTanksController::ForgetTanks() {
    _firstSelectTank = nullptr;
    _secondSelectTank = nullptr;
    _firstSelectTankType = TankType::None;
    _secondSelectTankType = TankType::None;
}

}
