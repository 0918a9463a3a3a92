#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Bobs above a tank to point at it.
class GUITankArrow : public Component {
    FIELDS(GUITankArrow, Component, _offsetY, _arrowSprite)

public:
    float GetOffsetY() const;

    /// Unless set, the first one on its object or below it.
    Sprite* GetArrowSprite();

    void OnStart() override;

private:
    float _offsetY = 0;
    Ref<Sprite> _arrowSprite;
};

}
