/*
 * Takes the player out of a match after the popup's button is clicked. The handler closes the
 * popups and passes LeaveMatch to the screen transition, which reports the finish and then
 * switches to the menu.
 */
#include "ui/battle/ConfirmationPopupController.h"

#include "battle/Level.h"
#include "battle/match/BattleFinish.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIManager.h"
#include "gameflow/LevelManager.h"
#include "ui/battle/PausePopup.h"
#include "ui/framework/buttons/SimpleButton.h"
#include "ui/framework/UiManager.h"
#include "ui/menu/messages/ConfirmationPopup.h"

namespace GameFlow {

COMPONENT(ConfirmationPopupController)

void ConfirmationPopupController::OnCreate() {
    // A popup set beforehand takes precedence over the search.
    if (!confirmationPopup)
        confirmationPopup = GetOwner().Find<ConfirmationPopup>();
    confirmationPopup->skipButton->onClick.Add(this, &ConfirmationPopupController::OnSkipButtonClick);
}

void ConfirmationPopupController::OnSkipButtonClick() const {
    confirmationPopup->Hide("close");
    // Null if no pause popup has been created, so there is nothing to hide.
    if (PausePopup* pause = UiManager::Instance().IsWidgetCreated<PausePopup>())
        pause->Hide("close");
    GUIManager::SwitchAnimation([] { LeaveMatch(); });
}

// The match may have ended behind the curtain.
void ConfirmationPopupController::LeaveMatch() {
    LevelManager& levels = LevelManager::Instance();
    const Level* level = levels.GetLevel();
    if (!level)
        return;
    // The finish is taken from the level, so this comes before the change to the menu.
    Level::SendLevelFinishEvent(level->GetBattleFinish("leave"));
    levels.LastLevelType = level->levelType;
    levels.LastLevelResultType = ResultScreenType::None;
    GameManager::Instance().SetCurrentGameState(GameState::Menu);
}

}
