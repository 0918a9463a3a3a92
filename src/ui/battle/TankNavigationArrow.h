#pragma once

#include "engine/core/Enum.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class SimpleButton;
class Tank;

/// The edge of the screen at which an arrow stands. Only Left and Right are used.
NAMED_ENUM(ArrowState, int, None = 0, Up = 1, Down = 2, Left = 3, Right = 4)

/// An arrow at the edge of the screen that points to a tank outside. A click moves the camera to the tank.
class TankNavigationArrow : public Component {
    FIELDS(TankNavigationArrow, Component, root, button, arrowObject, tankImage, portrait, enemyColor,
           playerColor)

public:
    Ref<SceneObject> root;
    Ref<SimpleButton> button;
    Ref<SceneObject> arrowObject;  ///< The picture of the arrow, drawn so that it points to the right.
    Ref<Sprite> tankImage;         ///< A badge behind the portrait, in the colour of the tank's team.
    Ref<Sprite> portrait;
    std::string enemyColor = "red";
    std::string playerColor = "blue";

    Tank* GetParentTank() const;
    void SetParentTank(Tank& tank);
    void SetSidePositions(SceneObject& left, SceneObject& right);
    void SetActiveButton(bool isActive);
    void SetActive(bool isActive);
    bool IsActive() const { return _isActive; }
    bool IsLeft() const { return _currentArrowState == ArrowState::Left; }
    ArrowState GetCurrentArrowState() const { return _currentArrowState; }

    void OnEnable() override;
    void OnStart() override;
    void OnAfterFrame() override;

protected:
    /// Shows the arrow if its tank is beyond the left or right edge of the screen, and otherwise hides it.
    virtual void CheckPosition();

    /// Puts the arrow at the left or right edge, as high as this position, measured from the canvas's middle.
    void PointTo(Vec2 tank);

private:
    void Button_OnClick();
    void ShowSide();

    Ref<Tank> _parentTank;
    Ref<SceneObject> _leftPosition;
    Ref<SceneObject> _rightPosition;
    ArrowState _currentArrowState = ArrowState::None;
    bool _isActive = false;
};

}
