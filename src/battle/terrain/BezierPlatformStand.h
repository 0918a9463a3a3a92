#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A stand that holds up a platform.
class BezierPlatformStand : public Component {
    FIELDS(BezierPlatformStand, Component, lowerPart, upperSprite)

public:
    Ref<Sprite> lowerPart;  ///< Stretched to the height of the stand.
    Ref<Sprite> upperSprite;

    void Resize(float height);
};

}
