#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class BackgroundLayer;
class Tweener;

/// The background of a ground: layers that follow the camera at different speeds.
class Background : public Component {
    FIELDS(Background, Component, tweeners)

public:
    std::vector<Ref<Tweener>> tweeners;  ///< Animations of the background that always run.

    void InitBackground();  ///< Finds the layers among the child objects.

    /// cameraScale is 1 at the beginning of a match, and larger when the camera shows more.
    void UpdateBackground(Vec2 cameraOffset, float cameraScale);

    void OnStart() override;

private:
    std::vector<Ref<BackgroundLayer>> _layers;
};

}
