#pragma once

#include "foundation/Signals.h"
#include "tutorial/TutorialControllerBase.h"

namespace GameFlow {

/// Leads a new player from the menu into the first match, and later to the first free chest.
class MenuTutorialController
    : public TutorialControllerBase<MenuTutorialPart, MenuTutorialPartCompletedSignal> {
    FIELDS(MenuTutorialController, Component, tutorialParts)

public:
    /// The menu has opened: shows what the player should touch now, if anything.
    void TryActivateTutor();

    /// The menu closes, and nothing may stay in the dark.
    void Hide();

private:
    void ShowButton(int partIndex);
    Task<> ShowUntilPressed();

    std::optional<Task<>> _showing;
};

}
