#pragma once

#include "ui/menu/tanks/ScrollViewTanksController.h"

namespace GameFlow {

/// The base class of lists of tanks from which two are chosen, one after the other.
class PairScrollViewTanksController : public ScrollViewTanksController {
    FIELDS(PairScrollViewTanksController, ScrollViewTanksController)

public:
    bool IsChooseFirstTank() const { return bool(_firstSelectTank); }
    bool IsChooseSecondTank() const { return bool(_secondSelectTank); }
    bool IsSelectedFirstTank() const {
        return _firstSelectTank && _firstSelectTank == GetCurrentButtonTank();
    }
    bool IsSelectedSecondTank() const {
        return _secondSelectTank && _secondSelectTank == GetCurrentButtonTank();
    }

protected:
    /// Chooses the selected tank: as the second one if there is a first one, and otherwise as the first one.
    void ChooseCurrentTank();
    void ForgetTanks();

    Ref<BaseButtonTankController> _firstSelectTank;
    Ref<BaseButtonTankController> _secondSelectTank;
};

}
