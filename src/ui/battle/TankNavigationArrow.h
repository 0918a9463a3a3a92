#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class SimpleButton;
class Tank;

/// Stands at the edge of the screen while its tank is outside, and leads the camera there.
class TankNavigationArrow : public Component {
    FIELDS(TankNavigationArrow, Component, button, arrowObject, tankImage, sideMargin)

public:
    Ref<SimpleButton> button;
    Ref<SceneObject> arrowObject;  ///< Points to the right.
    Ref<Sprite> tankImage;
    float sideMargin = 90;  ///< Between its middle and the edge.

    void Show(Tank& tank);

    void OnEnable() override;
    void OnAfterFrame() override;
    void OnDisable() override;

private:
    void Click();

    Ref<Tank> _parentTank;
};

}
