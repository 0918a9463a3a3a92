#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(LevelType)
DECLARE_ENUM(TankType)
class GarageTank;
class GUIPopup;

/// The garage with the player's tank, behind the hangar and the result of a match. In the menu the story map
/// covers it, so it is switched off there.
class GarageBackground : public Component {
    FIELDS(GarageBackground, Component, backgroundObject, showroom, tanksPreviewAnchor,
           cameraDefaultZoomFactor)

public:
    inline static Event<TankType> OnSelectedTankChanged;

    Ref<SceneObject> backgroundObject;
    Ref<SceneObject> showroom;            ///< The door with the tank.
    Ref<SceneObject> tanksPreviewAnchor;  ///< Where the tanks stand.
    float cameraDefaultZoomFactor = 1;

    /// Shows a tank, and lets the others rest.
    void ChangeSelectedTank(TankType type);

    /// Makes the tank if it has not been shown yet. None is the selected one.
    GarageTank& GetGarageTank(TankType type = {});

    void ChangeVisibilityBackground(bool isVisible);

    /// Makes room for something else in front of the wall.
    void ChangeVisibilityShowroom(bool isVisible);

    /// Moves the tanks away from the middle.
    void ChangePositionGarage(Vec2 position);

    // What the older menu tells the garage.
    void MainMenuScreen_OnIsHideTanks(bool isHidden);
    void MainMenuScreen_OnPlayButtonClick(LevelType levelType);

    /// Hides a tank, or shows it unless there is one already. Returns whether it did.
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
