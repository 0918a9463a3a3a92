/*
 * Keeps the link to the hangar and the steps that tutorials share: waiting for others, and
 * clearing up at the end.
 */
#include "ui/menu/hangar/NotSequencedTutorial.h"

#include "ui/menu/hangar/HangarPopup.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(NotSequencedTutorial)

void NotSequencedTutorial::Initialize(HangarPopup& popup) {
    _hangarPopup = popup;
}

void NotSequencedTutorial::Complete() {
    Hide();
    _hangarPopup->DisableWeaponUpgradeHighlighting();
    _hangarPopup->DisableTankButtonHighlighting();
    _hangarPopup->SetActiveTutorialVfx(false);
    // Raised last, so that marks set by a listener are not cleared again.
    CallStateChangedAction();
}

bool NotSequencedTutorial::TryShowStep() const {
    // An empty list counts as completed.
    return std::ranges::all_of(
        stepsForCheckCompleted, [](const auto& step) { return step->IsStepCompleted(); });
}

}
