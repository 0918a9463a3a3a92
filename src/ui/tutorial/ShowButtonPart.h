#pragma once

#include "foundation/kinds/MenuTutorialPart.h"
#include "tutorial/TutorialPartBase.h"

namespace GameFlow {

class MainMenuWindow;

/// Lifts one button of the menu out of the dark until the player presses it.
class ShowButtonPart : public TutorialPartBase<MenuTutorialPart> {
    FIELDS(ShowButtonPart, TutorialPartBase<MenuTutorialPart>, vfxPrefab)

public:
    Template<SceneObject> vfxPrefab;  ///< Points at the button.

    void Show() override;
    void Hide() override;

private:
    virtual SceneObject& GetButton(const MainMenuWindow& menu) const = 0;

    Ref<SceneObject> _vfx;
};

/// Leads into the first match.
class ShowPlayButtonPart : public ShowButtonPart {
    FIELDS(ShowPlayButtonPart, ShowButtonPart)

public:
    ShowPlayButtonPart() { tutorialPart = MenuTutorialPart::ShowPlayButton; }

private:
    SceneObject& GetButton(const MainMenuWindow& menu) const override;
};

/// Leads to the first free chest.
class ShowShopButtonPart : public ShowButtonPart {
    FIELDS(ShowShopButtonPart, ShowButtonPart)

public:
    ShowShopButtonPart() { tutorialPart = MenuTutorialPart::ShowShopButton; }

private:
    SceneObject& GetButton(const MainMenuWindow& menu) const override;
};

}
