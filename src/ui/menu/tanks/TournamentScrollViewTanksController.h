#pragma once

#include "ui/menu/tanks/PairScrollViewTanksController.h"

namespace GameFlow {

/// The player chooses the two tanks of a cup.
class TournamentScrollViewTanksController : public PairScrollViewTanksController {
    FIELDS(TournamentScrollViewTanksController, PairScrollViewTanksController, ownSize, lockedSize)

public:
    Vec2 ownSize = {172, 176};     ///< Of a tile: the player's own tanks stand among many others,
    Vec2 lockedSize = {104, 176};  ///< which make room for them.

    Event<TankType> OnApplyChooseTank;  ///< After each try to choose.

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
    void ScrollToCurrentTank() const;
};

}
