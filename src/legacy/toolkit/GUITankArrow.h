#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// An arrow that moves up and down above a tank, to point at it.
class GUITankArrow : public Component {
    FIELDS(GUITankArrow, Component, _offsetY, _arrowSprite)

public:
    float GetOffsetY() const;

    /// Returns the sprite of the arrow. If none is set, uses the first sprite on the object or on its child
    /// objects.
    Sprite* GetArrowSprite();

    void OnStart() override;

private:
    float _offsetY = 0;
    Ref<Sprite> _arrowSprite;
};

}
