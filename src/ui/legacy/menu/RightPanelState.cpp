/*
 * Ties a panel to a menu state, whose events show and hide it. Without a state, nothing calls Show
 * or Hide from here.
 */
#include "ui/legacy/menu/RightPanelState.h"

#include "ui/legacy/menu/MainMenuState.h"

namespace GameFlow {

COMPONENT(RightPanelState)

void RightPanelState::OnCreate() {
    if (!state)
        return;
    state->OnActivated.Add(
        this, [this] { Show(); });
    state->OnDeactivated.Add(this, [this] { Hide(); });
}

void RightPanelState::Show() {
    // The object is activated before its animation starts.
    SetActive(true);
    if (animation)
        animation->PlayAnimationAsync();
}

void RightPanelState::Hide() {
    if (animation)
        animation->Stop();
    SetActive(false);
}

}
