#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// An arrow that moves up and down above a tank, to point at it.
class GUITankArrow : public Component {
    FIELDS(GUITankArrow, Component, _offsetY, _arrowSprite)

public:
    float GetOffsetY() const;

    Sprite* GetArrowSprite();  ///< If none is set, the first one of the object and its children.

    void OnStart() override;

private:
    float _offsetY = 0;
    Ref<Sprite> _arrowSprite;
};

}
