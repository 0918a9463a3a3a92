/*
 * Sets a camera's height to twice the mixed size and keeps its aspect ratio.
 */
#include "foundation/tweens/TweenCameraSize.h"

#include "engine/render/Camera.h"

namespace GameFlow {

COMPONENT(TweenCameraSize)

void TweenCameraSize::TweenUpdateRuntime(float factor, bool) {
    Camera& camera = *GetOwner().Find<Camera>();
    const float height = 2 * Mix(beginSize, endSize, factor);
    // Must come first, because it needs the old height.
    camera.width *= height / camera.height;
    camera.height = height;
}

}
