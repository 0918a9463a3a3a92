#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(LevelType)
DECLARE_ENUM(TankType)
class GarageTank;
class GUIPopup;

/// The garage with the player's tank, which is the background of the hangar and of the result of a match. It
/// is switched off in the menu, where the story map covers it.
class GarageBackground : public Component {
    FIELDS(GarageBackground, Component, backgroundObject, showroom, tanksPreviewAnchor,
           cameraDefaultZoomFactor)

public:
    inline static Event<TankType> OnSelectedTankChanged;

    Ref<SceneObject> backgroundObject;
    Ref<SceneObject> showroom;            ///< The open door in which the tank stands.
    Ref<SceneObject> tanksPreviewAnchor;  ///< The parent of all tanks in the garage.
    float cameraDefaultZoomFactor = 1;

    void ChangeSelectedTank(TankType type);  ///< Shows the tank of this type, and hides all others.

    /// The tank of this type, created if necessary. None stands for the selected tank.
    GarageTank& GetGarageTank(TankType type = {});

    void ChangeVisibilityBackground(bool isVisible);

    /// Shows or hides the door and the tank. They are hidden while the result of a match is shown.
    void ChangeVisibilityShowroom(bool isVisible);

    /// Sets the position of the tanks, measured from their usual place in the door.
    void ChangePositionGarage(Vec2 position);

    // Hide or show the tank, and let it drive off when a match starts. The game doesn't call these.
    void MainMenuScreen_OnIsHideTanks(bool isHidden);
    void MainMenuScreen_OnPlayButtonClick(LevelType levelType);

    /// Despite its name, hides or shows a tank. Does nothing and returns false if a tank should be shown
    /// while one is visible already.
    bool IsTankShowed(GarageTank& tank, bool isHidden);
    void SetIsTankAnimationStopped(bool isStopped);

    void OnCreate() override;
    void OnEnable() override;

private:
    void GUIPopup_OnShow(GUIPopup& popup);
    void GUIPopup_OnHideActivePopup(GUIPopup& popup);
    void HideTanks();

    std::vector<Ref<GarageTank>> _tanks;
    bool _isActiveTankShowingNow = true;
};

}
