/*
 * Lets the player pick two different places in a tournament team from a list that also shows
 * health and resting tanks. Selecting merely moves the mark, OnChooseTank puts the selected tank
 * into the free place and numbers its button, and CancelSelectTank undoes this. The inherited
 * references hold the choices, and null marks a free place.
 */
#include "ui/menu/tanks/TournamentScrollViewTanksController.h"

#include "battle/tanks/Tank.h"
#include "engine/ui/Rectangle.h"
#include "foundation/kinds/TankType.h"
#include "foundation/LocalizationManager.h"
#include "progress/CharacterManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "ui/menu/tanks/TournamentButtonTankController.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TournamentScrollViewTanksController)

bool TournamentScrollViewTanksController::IsUsedInTournamentTank(TankType type) {
    return ContentManager::Instance().IsUsedInTournamentTank(type);
}

void TournamentScrollViewTanksController::InitializeButton(BaseButtonTankController& button,
                                                           TankType type) const {
    auto& tank = dynamic_cast<TournamentButtonTankController&>(button);
    tank.Initialize(GetSpriteTank(type), IsOpenTank(type), IsUsedInTournamentTank(type));
    const auto& health = CharacterManager::Instance().TankByType(type)->healthPointsByLevel;
    const auto level = std::size_t(ProgressManager::Instance().GetTankLevel(type));
    // Levels past the end of the table use its last entry: with 5 entries, level 7 reads index 4.
    // The table must have at least one entry, or size() - 1 would wrap around.
    tank.SetHealth(IsOpenTank(type), health[std::min(level, health.size() - 1)]);
    // Widths therefore differ within the list, which ScrollToCurrentTank takes into account.
    button.GetOwner().Get<Rectangle>().SetSize(IsOpenTank(type) ? ownSize : lockedSize);
}

void TournamentScrollViewTanksController::SelectFirstAvailableTank() {
    const ContentManager& content = ContentManager::Instance();
    // If no tank qualifies, the selection stays as it was.
    for (const auto& tank : content.allTanks)
        if (!content.IsUsedInTournamentTank(tank->type) && content.IsAvailableTankForPlay(tank->type)) {
            Select(tank->type);
            return ScrollToCurrentTank();
        }
}

void TournamentScrollViewTanksController::ResetScrollViewTanksController() {
    // Has to precede ForgetTanks, because it compares the choices with the selected button and
    // would find nothing once they are null.
    CancelSelectTank();
    ForgetTanks();
    SelectFirstAvailableTank();
}

void TournamentScrollViewTanksController::CancelSelectTank() {
    // Pointers to the fields let the loop clear the choice itself. If the first tank is taken back
    // while the second stays, the next choice fills the first place again.
    for (Ref<BaseButtonTankController>* chosen : {&_secondSelectTank, &_firstSelectTank}) {
        if (!*chosen || *chosen != GetCurrentButtonTank())
            continue;
        dynamic_cast<TournamentButtonTankController&>(**chosen).UpdateViewChooseTank(false, " ");
        *chosen = nullptr;
        // Runs after the choice is cleared, so listeners of OnChangeTank see the place as free.
        Select(GetCurrentSelectTankType());
    }
}

void TournamentScrollViewTanksController::OnChooseTank() {
    // With both places taken, no event is raised either.
    if (IsChooseFirstTank() && IsChooseSecondTank())
        return;
    const TankType type = GetCurrentSelectTankType();
    const bool canChoose = IsOpenTank(type) && !IsUsedInTournamentTank(type);
    if (canChoose)
        ChooseCurrentTank();
    // Read after ChooseCurrentTank, so a tank chosen just now already matches its place. A locked
    // or resting tank matches neither, and its number panel stays hidden.
    const char* key = IsSelectedFirstTank()    ? "ui.popup.tournament.selecttank.first"
                      : IsSelectedSecondTank() ? "ui.popup.tournament.selecttank.second"
                                               : " ";
    dynamic_cast<TournamentButtonTankController&>(*GetCurrentButtonTank())
        .UpdateViewChooseTank(canChoose, LocalizationManager::LocalizedStringOrSource(key));
    OnApplyChooseTank(type);
}

}
