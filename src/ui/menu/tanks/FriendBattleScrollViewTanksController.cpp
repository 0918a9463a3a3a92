/*
 * Lets two players choose in turn from one list. A click moves the selection, and OnChooseTank
 * turns the selection into the choice of the player whose turn it is. The inherited references to
 * the chosen buttons record whose turn it is, and ShowMarks derives the marks of all buttons from
 * them.
 */
#include "ui/menu/tanks/FriendBattleScrollViewTanksController.h"

#include "foundation/kinds/TankType.h"
#include "ui/menu/tanks/FriendButtonTankController.h"

namespace GameFlow {

COMPONENT(FriendBattleScrollViewTanksController)

void FriendBattleScrollViewTanksController::ResetScrollViewTanksController() {
    // Must come before the selection, because ShowMarks reads the choices while Abrams is being
    // selected.
    ForgetTanks();
    SelectFirstTank();
}

void FriendBattleScrollViewTanksController::SelectFirstTank() {
    Select(TankType::Abrams);
    ScrollToCurrentTank();
}

void FriendBattleScrollViewTanksController::OnChooseTank() {
    if (IsChooseFirstTank() && IsChooseSecondTank())
        return;
    if (IsOpenTank(GetCurrentSelectTankType())) {
        ChooseCurrentTank();
        // True just after the first player's choice: the second player then starts from Abrams as
        // well.
        if (!IsChooseSecondTank())
            SelectFirstTank();
    }
    OnSelectTankFriedBattle(GetCurrentSelectTankType());
}

void FriendBattleScrollViewTanksController::OnSelectTank(BaseButtonTankController& baseButton,
                                                         TankType tankType) {
    ScrollViewTanksController::OnSelectTank(baseButton, tankType);
    // Hides the usual mark of a selected tank, because ShowMarks shows a mark for each player.
    baseButton.SetStateSelectBackground(false);
    // Needs the base method to have run, since that sets the current button.
    ShowMarks();
}

// The player who is still choosing gets the mark on the tank that is selected in the list.
void FriendBattleScrollViewTanksController::ShowMarks() {
    const Ref<BaseButtonTankController>& current = GetCurrentButtonTank();
    const Ref<BaseButtonTankController> first = IsChooseFirstTank() ? _firstSelectTank : current;
    const Ref<BaseButtonTankController> second = IsChooseSecondTank()  ? _secondSelectTank
                                                 : IsChooseFirstTank() ? current
                                                                       : nullptr;
    for (const auto& [type, button] : TankButtons()) {
        auto& marks = dynamic_cast<FriendButtonTankController&>(*button);
        const bool isBoth = button == first && button == second;
        // If the second player is still looking at the first player's tank, the first mark stays
        // beside the double one. Once both have chosen that tank, the double mark stands alone.
        marks.UpdateViewFirstTank(button == first && !(isBoth && IsChooseSecondTank()));
        marks.UpdateViewSecondTank(button == second && !isBoth);
        marks.UpdateViewDoubleTank(isBoth);
    }
}

}
