#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A layer of a background. The farther away its things are, the more the layer moves with the camera.
class BackgroundLayer : public Component {
    FIELDS(BackgroundLayer, Component, backgroundTileTemplate, relativeSpeed, relativeScale, offsetY, offsetZ)

public:
    Ref<SceneObject> backgroundTileTemplate;  ///< The object that is moved and scaled.
    Vec2 relativeSpeed = {1, 1};  ///< 1: the layer moves with the camera. 0: the layer stays in the world.
    /// 1: the layer keeps its size on the screen. 0: it keeps its size in the world.
    float relativeScale = 1;
    float offsetY = 500;
    float offsetZ = 2700;

    void UpdateLayer(Vec2 cameraOffset, float cameraScale);
};

}
