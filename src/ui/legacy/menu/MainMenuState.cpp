/*
 * Keeps the active flag and announces changes: Activate fires every time, Deactivate only if the
 * state was active.
 */
#include "ui/legacy/menu/MainMenuState.h"

namespace GameFlow {

COMPONENT(MainMenuState)

void MainMenuState::Activate() {
    _isActive = true;
    OnActivated();
}

void MainMenuState::Deactivate() {
    if (std::exchange(_isActive, false))
        OnDeactivated();
}

}
