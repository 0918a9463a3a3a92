#pragma once

#include "foundation/Signals.h"
#include "tutorial/TutorialControllerBase.h"

namespace GameFlow {

/// Shows new players what to touch in the menu: the button for the first match, later the first free chest.
class MenuTutorialController
    : public TutorialControllerBase<MenuTutorialPart, MenuTutorialPartCompletedSignal> {
    FIELDS(MenuTutorialController, Component, tutorialParts)

public:
    /// Called when the menu opens. Highlights what the player should touch now, if anything.
    void TryActivateTutor();

    void Hide();  ///< Called when the menu closes.

private:
    void ShowButton(int partIndex);
    Task<> ShowUntilPressed();

    std::optional<Task<>> _showing;
};

}
