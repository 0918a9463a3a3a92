#pragma once

#include "foundation/kinds/MenuTutorialPart.h"
#include "tutorial/TutorialPartBase.h"

namespace GameFlow {

class MainMenuWindow;

/// Darkens the menu except for one button, until the player presses that button.
class ShowButtonPart : public TutorialPartBase<MenuTutorialPart> {
    FIELDS(ShowButtonPart, TutorialPartBase<MenuTutorialPart>, vfxPrefab)

public:
    Template<SceneObject> vfxPrefab;  ///< An effect that points at the button.

    void Show() override;
    void Hide() override;

private:
    virtual SceneObject& GetButton(const MainMenuWindow& menu) const = 0;

    Ref<SceneObject> _vfx;
};

/// Shows the button for the first match.
class ShowPlayButtonPart : public ShowButtonPart {
    FIELDS(ShowPlayButtonPart, ShowButtonPart)

public:
    ShowPlayButtonPart() { tutorialPart = MenuTutorialPart::ShowPlayButton; }

private:
    SceneObject& GetButton(const MainMenuWindow& menu) const override;
};

/// Shows the button of the shop, where the first free chest is.
class ShowShopButtonPart : public ShowButtonPart {
    FIELDS(ShowShopButtonPart, ShowButtonPart)

public:
    ShowShopButtonPart() { tutorialPart = MenuTutorialPart::ShowShopButton; }

private:
    SceneObject& GetButton(const MainMenuWindow& menu) const override;
};

}
