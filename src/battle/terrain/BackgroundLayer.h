#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// One depth of a background: the farther away, the more it goes with the camera.
class BackgroundLayer : public Component {
    FIELDS(BackgroundLayer, Component, backgroundTileTemplate, relativeSpeed, relativeScale, offsetY, offsetZ)

public:
    Ref<SceneObject> backgroundTileTemplate;  ///< What is moved and scaled.
    Vec2 relativeSpeed = {1, 1};              ///< 1 goes with the camera, 0 stays in the world.
    float relativeScale = 1;  ///< 1 grows and shrinks with the world, 0 keeps its size on the screen.
    float offsetY = 500;
    float offsetZ = 2700;

    void UpdateLayer(Vec2 cameraOffset, float cameraScale);
};

}
