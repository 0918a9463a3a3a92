/*
 * Plays one of two looping hints and switches the controls of GameWindow to suit it. Show turns
 * off the fire buttons and both joysticks, EnableMoveTutorial brings back the fire buttons and the
 * aiming joystick, and Hide leaves the controls to GameWindow again. EnableMoveTutorial has to
 * come after Show, which would otherwise turn its controls off again.
 */
#include "ui/legacy/popups/messages/TutorialPopupOld.h"

#include "foundation/windows/UiManager.h"
#include "ui/battle/GameWindow.h"

namespace GameFlow {

COMPONENT(TutorialPopupOld)

void TutorialPopupOld::Play(SkeletonAnimation& hint, const char* animation) const {
    // Comparing addresses activates the owner of the chosen hint and deactivates the other, so the
    // two aren't shown together.
    moveAnimation->GetOwner().SetActive(&hint == moveAnimation.Get());
    shootAnimation->GetOwner().SetActive(&hint == shootAnimation.Get());
    hint.GetSkeleton().Play(animation, {.loop = true});
}

void TutorialPopupOld::EnableShootTutorial() {
    Play(*shootAnimation, SHOOT_ANIMATION_NAME);
}

void TutorialPopupOld::EnableMoveTutorial() {
    Play(*moveAnimation, MOVE_ANIMATION_NAME);
    // Without a GameWindow the hint still plays, and the controls are skipped.
    if (auto* battle = UiManager::Instance().IsWidgetCreated<GameWindow>()) {
        battle->EnableFireButtons(true);
        battle->aimJoystickRoot->SetActive(true);
        battle->SetStateRightControlPanel(false, true);
    }
}

void TutorialPopupOld::Show() {
    if (auto* battle = UiManager::Instance().IsWidgetCreated<GameWindow>()) {
        battle->EnableFireButtons(false);
        battle->moveJoystickRoot->SetActive(false);
        battle->aimJoystickRoot->SetActive(false);
    }
    GUIPopup::Show();
}

// The turn may have ended meanwhile, so GameWindow decides which controls the player needs now.
void TutorialPopupOld::Hide(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    if (auto* battle = UiManager::Instance().IsWidgetCreated<GameWindow>()) {
        battle->SetStateRightControlPanel(true, true);
        battle->SetCurrentHudElementsState(HudElementsState::None);
    }
    GUIPopup::Hide(std::move(onFinished), immediately, delay, callInvokes);
}

}
