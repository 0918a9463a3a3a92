/*
 * Zooms a camera and keeps its ratio of width to height. TweenFOV uses SetSize too.
 */
#include "unused/animations/tweens/TweenCameraSize.h"

#include "engine/render/Camera.h"

namespace GameFlow {

COMPONENT(TweenCameraSize)

void TweenCameraSize::SetSize(Camera& camera, float size) {
    // Has to come first, as it needs the old height: 1920 x 1080 with size 270 becomes 960 x 540.
    camera.width *= 2 * size / camera.height;
    camera.height = 2 * size;
}

void TweenCameraSize::TweenUpdateRuntime(float factor, bool) {
    SetSize(GetOwner().Get<Camera>(), Mix(beginSize, endSize, factor));
}

}
