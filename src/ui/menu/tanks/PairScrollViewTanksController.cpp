/*
 * Keeps the choices as references to buttons, where null means not chosen. Callers check for a
 * free place first, because a further choice would replace the second one.
 */
#include "ui/menu/tanks/PairScrollViewTanksController.h"

#include "ui/menu/tanks/BaseButtonTankController.h"

namespace GameFlow {

COMPONENT(PairScrollViewTanksController)

void PairScrollViewTanksController::ChooseCurrentTank() {
    (IsChooseFirstTank() ? _secondSelectTank : _firstSelectTank) = GetCurrentButtonTank();
}

void PairScrollViewTanksController::ForgetTanks() {
    _firstSelectTank = nullptr;
    _secondSelectTank = nullptr;
}

}
