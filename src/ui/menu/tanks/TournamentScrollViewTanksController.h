#pragma once

#include "ui/menu/tanks/PairScrollViewTanksController.h"

namespace GameFlow {

/// The list in which the player chooses two tanks for a tournament.
class TournamentScrollViewTanksController : public PairScrollViewTanksController {
    FIELDS(TournamentScrollViewTanksController, PairScrollViewTanksController, ownSize, lockedSize)

public:
    Vec2 ownSize = {172, 176};     ///< Size of the button of a tank that the player has.
    Vec2 lockedSize = {104, 176};  ///< The same for a locked tank. Narrower, to leave room for the others.

    Event<TankType> OnApplyChooseTank;  ///< Raised after each attempt to choose a tank for the tournament.

    static bool IsUsedInTournamentTank(TankType type);

    void ResetScrollViewTanksController();

    void CancelSelectTank();  ///< Takes back the choice of the selected tank, if it was chosen.
    void OnChooseTank();

protected:
    void SelectDefaultTank() override { SelectFirstAvailableTank(); }
    void InitializeButton(BaseButtonTankController& button, TankType type) const override;

private:
    void SelectFirstAvailableTank();
};

}
