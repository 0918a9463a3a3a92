#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Holds up a platform.
class BezierPlatformStand : public Component {
    FIELDS(BezierPlatformStand, Component, lowerPart, upperSprite)

public:
    Ref<Sprite> lowerPart;  ///< It gets as long as needed.
    Ref<Sprite> upperSprite;

    void Resize(float height);
};

}
