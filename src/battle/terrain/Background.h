#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class BackgroundLayer;

/// All that is seen behind a ground, in layers that follow the camera more or less.
class Background : public Component {
    FIELDS(Background, Component)

public:
    /// Finds the layers below this object.
    void InitBackground();

    /// The relative scale is 1 at the beginning of a battle and larger when more is seen.
    void UpdateBackground(Vec2 cameraOffset, float cameraScale);

private:
    std::vector<Ref<BackgroundLayer>> _layers;
};

}
