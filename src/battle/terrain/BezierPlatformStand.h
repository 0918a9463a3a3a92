#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A stand that holds up a platform.
class BezierPlatformStand : public Component {
    FIELDS(BezierPlatformStand, Component, lowerPart, upperSprite)

public:
    Ref<Sprite> lowerPart;    ///< The part of the stand that is stretched to its height.
    Ref<Sprite> upperSprite;  ///< Not used.

    void Resize(float height);
};

}
