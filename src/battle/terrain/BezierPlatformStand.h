#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A post that seems to hold up a platform from below.
class BezierPlatformStand : public Component {
    FIELDS(BezierPlatformStand, Component, lowerPart, upperSprite)

public:
    Ref<Sprite> lowerPart;    ///< The part that is stretched to the post's height.
    Ref<Sprite> upperSprite;  ///< Never read.

    void Resize(float height);
};

}
