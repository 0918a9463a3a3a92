#pragma once

#include "foundation/kinds/MenuTutorialPart.h"
#include "tutorial/TutorialPartBase.h"

namespace GameFlow {

class MainMenuWindow;

/// A part of the tutorial that darkens the whole menu except for one button, until the player presses it.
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

/// Shows the button that starts the first match.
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
