/*
 * Adds a rest mark, a place number and health points to the common button. Both forms of
 * Initialize go through ShowTank and hide the number, while the longer one also sets the rest
 * mark.
 */
#include "ui/menu/tanks/TournamentButtonTankController.h"

namespace GameFlow {

COMPONENT(TournamentButtonTankController)

void TournamentButtonTankController::Initialize(const std::string& sprite, bool isOpenTank) {
    ShowTank(sprite, isOpenTank);
    UpdateViewChooseTank(false, " ");
}

void TournamentButtonTankController::Initialize(const std::string& sprite, bool isOpenTank,
                                                bool isUsedInTournament) {
    Initialize(sprite, isOpenTank);
    SetStateUseObject(isUsedInTournament);
}

void TournamentButtonTankController::UpdateViewChooseTank(bool state, const std::string& number) {
    SetStatePanelNumber(state);
    SetTextNumber(number);
}

// The text is set even while the health is hidden.
void TournamentButtonTankController::SetHealth(bool isShown, int points) {
    health->SetActive(isShown);
    textHealth->SetText(std::to_string(points));
}

}
