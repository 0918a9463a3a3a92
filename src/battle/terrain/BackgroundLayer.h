#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A layer of a background. The farther away its drawings seem, the more it moves with the camera.
class BackgroundLayer : public Component {
    FIELDS(BackgroundLayer, Component, backgroundTileTemplate, relativeSpeed, relativeScale, offsetY, offsetZ)

public:
    Ref<SceneObject> backgroundTileTemplate;  ///< The drawings of the layer.
    /// How the layer moves to the side and up. 1: it moves with the camera. 0: it stays in the world.
    Vec2 relativeSpeed = {1, 1};
    /// How the layer changes its size. 1: it keeps its size on the screen. 0: it keeps its size in the world.
    float relativeScale = 1;
    float offsetY = 500;
    float offsetZ = 2700;

    void UpdateLayer(Vec2 cameraOffset, float cameraScale);
};

}
