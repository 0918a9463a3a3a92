#pragma once

#include "ui/menu/tanks/PairScrollViewTanksController.h"

namespace GameFlow {

/// The list in which the player chooses two tanks for a tournament.
class TournamentScrollViewTanksController : public PairScrollViewTanksController {
    FIELDS(TournamentScrollViewTanksController, PairScrollViewTanksController, ownSize, lockedSize)

public:
    Vec2 ownSize = {172, 176};  ///< Size of the button of a tank that the player has.
    /// Size of the button of a locked tank. This button is narrower, to leave room for the player's tanks.
    Vec2 lockedSize = {104, 176};

    Event<TankType> OnApplyChooseTank;  ///< Raised after each attempt to choose a tank for the tournament.

    static bool IsUsedInTournamentTank(TankType type);

    void ResetScrollViewTanksController();

    /// Takes back the choice of the selected tank, if it was chosen for the tournament.
    void CancelSelectTank();
    void OnChooseTank();

protected:
    void SelectDefaultTank() override { SelectFirstAvailableTank(); }
    void InitializeButton(BaseButtonTankController& button, TankType type) const override;

private:
    void SelectFirstAvailableTank();
    void ScrollToCurrentTank() const;
};

}
