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

    /// Finds the layers among the child objects of the background.
    void InitBackground();

    /// Moves the layers with the camera. cameraScale is 1 at the beginning of a battle, and larger when the
    /// camera shows more of the ground.
    void UpdateBackground(Vec2 cameraOffset, float cameraScale);

    void OnStart() override;

private:
    std::vector<Ref<BackgroundLayer>> _layers;
};

}
