#include "ui/menu/tanks/TournamentScrollViewTanksController.h"

#include "foundation/kinds/TankType.h"
#include "foundation/LocalizationManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "ui/menu/tanks/TournamentButtonTankController.h"

namespace GameFlow {

COMPONENT(TournamentScrollViewTanksController)

bool TournamentScrollViewTanksController::IsUsedInTournamentTank(TankType type) {
    return ContentManager::Instance().IsUsedInTournamentTank(type);
}

void TournamentScrollViewTanksController::InitializeButton(BaseButtonTankController& button,
                                                           TankType type) const {
    dynamic_cast<TournamentButtonTankController&>(button).Initialize(GetSpriteTank(type), IsOpenTank(type),
                                                                     IsUsedInTournamentTank(type));
}

void TournamentScrollViewTanksController::SelectFirstAvailableTank() {
    const ContentManager& content = ContentManager::Instance();
    for (const auto& tank : content.allTanks)
        if (tank->type != GetFirstSelectTankType() && !content.IsUsedInTournamentTank(tank->type) &&
            content.IsAvailableTankForPlay(tank->type))
            return Select(tank->type);
}

void TournamentScrollViewTanksController::ResetScrollViewTanksController() {
    for (const auto& chosen : {_firstSelectTank, _secondSelectTank})
        if (chosen)
            dynamic_cast<TournamentButtonTankController&>(*chosen).UpdateViewChooseTank(false, " ");
    ForgetTanks();
    SelectFirstAvailableTank();
}

void TournamentScrollViewTanksController::CancelSelectTank() {
    if (IsSelectedSecondTank())
        Cancel(_secondSelectTank, _secondSelectTankType);
    if (IsSelectedFirstTank())
        Cancel(_firstSelectTank, _firstSelectTankType);
}

void TournamentScrollViewTanksController::Cancel(Ref<BaseButtonTankController>& button, TankType& type) {
    dynamic_cast<TournamentButtonTankController&>(*button).UpdateViewChooseTank(false, " ");
    button = nullptr;
    Select(std::exchange(type, TankType::None));
}

void TournamentScrollViewTanksController::OnChooseTank() {
    if (IsChooseFirstTank() && IsChooseSecondTank())
        return;
    const TankType type = GetCurrentSelectTankType();
    const bool canChoose = IsOpenTank(type) && !IsUsedInTournamentTank(type);
    if (canChoose)
        ChooseCurrentTank();
    const char* key = IsSelectedFirstTank()    ? "ui.popup.tournament.selecttank.first"
                      : IsSelectedSecondTank() ? "ui.popup.tournament.selecttank.second"
                                               : " ";
    dynamic_cast<TournamentButtonTankController&>(*GetCurrentButtonTank())
        .UpdateViewChooseTank(canChoose, LocalizationManager::LocalizedStringOrSource(key));
    OnApplyChooseTank(type);
    if (canChoose && !IsChooseSecondTank())
        SelectFirstAvailableTank();  // The next question is who fights second.
}

}
