/*
 * Locks the battle controls while a hint is open. OnShow turns off the fire buttons and both
 * joysticks before the base class shows the popup, and OnHide gives back only the joystick for
 * moving. Without a GameWindow, the popup still works and the locking is skipped.
 */
#include "ui/tutorial/firstmatch/TutorPopup.h"

#include "foundation/EventsDispatcher.h"
#include "foundation/windows/UiManager.h"
#include "ui/battle/GameWindow.h"

namespace GameFlow {

COMPONENT(TutorPopup)

Task<> TutorPopup::OnShow(std::string showReason) {
    if (GameWindow* window = UiManager::Instance().IsWidgetCreated<GameWindow>()) {
        window->EnableFireButtons(false);
        window->moveJoystickRoot->SetActive(false);
        window->aimJoystickRoot->SetActive(false);
    }
    return BasePopup::OnShow(std::move(showReason));
}

Task<> TutorPopup::OnHide(std::string result) {
    if (const GameWindow* window = UiManager::Instance().IsWidgetCreated<GameWindow>())
        window->moveJoystickRoot->SetActive(true);
    return BasePopup::OnHide(std::move(result));
}

void TutorPopup::ShowMoveTutor() {
    ShowOnly(*moveAnimation);
    if (GameWindow* window = UiManager::Instance().IsWidgetCreated<GameWindow>()) {
        // Has to run after OnShow, which would turn the aim joystick off again.
        window->aimJoystickRoot->SetActive(true);
        window->SetStateRightControlPanel(false, true);
    }
}

void TutorPopup::ShowOnly(const SceneObject& hint) const {
    // Compares addresses, so the hint has to be one of these two objects; with another one, both
    // would be hidden.
    for (const Ref<SceneObject>& other : {shootAnimation, moveAnimation})
        other->SetActive(&*other == &hint);
}

void TutorPopup::ClosePopup() {
    EventsDispatcher::Instance().TutorialPopupClose();
    BasePopup::ClosePopup();
}

}
