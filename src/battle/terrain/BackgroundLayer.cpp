/*
 * Places and scales a layer's drawings to suit the camera.
 */
#include "battle/terrain/BackgroundLayer.h"

namespace GameFlow {

COMPONENT(BackgroundLayer)

void BackgroundLayer::UpdateLayer(Vec2 cameraOffset, float cameraScale) {
    // At a cameraScale of 1.5, a relativeScale of 0.5 gives 1 + 0.5 * 0.5 = 1.25.
    const float scale = relativeScale * (cameraScale - 1) + 1;
    Transform& tile = backgroundTileTemplate->transform;
    tile.SetWorldPosition({cameraOffset.x * ((relativeSpeed.x - 1) * scale + 1),
                           cameraOffset.y * ((relativeSpeed.y - 1) * scale + 1) + offsetY * cameraScale,
                           offsetZ});
    tile.SetScale({scale, scale, scale});
}

}
