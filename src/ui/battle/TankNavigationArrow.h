#pragma once

#include "engine/core/Enum.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class SimpleButton;
class Tank;

/// The edge of the screen at which an arrow points. Tanks are only ever to the left or to the right.
NAMED_ENUM(ArrowState, int, None = 0, Up = 1, Down = 2, Left = 3, Right = 4)

/// Stands at the edge of the screen while its tank is beyond it, and leads the camera there.
class TankNavigationArrow : public Component {
    FIELDS(TankNavigationArrow, Component, root, button, arrowObject, tankImage, portrait, enemyColor,
           playerColor)

public:
    Ref<SceneObject> root;
    Ref<SimpleButton> button;
    Ref<SceneObject> arrowObject;  ///< Points to the right.
    Ref<Sprite> tankImage;         ///< The badge, in the colour of its side, like the head of the arrow.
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
    /// Finds out whether it is needed, and where.
    virtual void CheckPosition();

    /// Stands at the nearer side of the screen, as high as its tank is seen.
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
