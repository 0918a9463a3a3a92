#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class BackgroundLayer;
class Tweener;

/// All that is seen behind a ground, in layers that follow the camera more or less.
class Background : public Component {
    FIELDS(Background, Component, tweeners)

public:
    std::vector<Ref<Tweener>> tweeners;  ///< What moves by itself, all the time.

    /// Finds the layers below this object.
    void InitBackground();

    /// The relative scale is 1 at the beginning of a battle and larger when more is seen.
    void UpdateBackground(Vec2 cameraOffset, float cameraScale);

    void OnStart() override;

private:
    std::vector<Ref<BackgroundLayer>> _layers;
};

}
