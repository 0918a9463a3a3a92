/*
 * Converts an angle into a camera size and leaves the change to TweenCameraSize, so the camera's
 * proportions stay the same.
 */
#include "unused/animations/tweens/TweenFOV.h"

#include "engine/core/Angle.h"
#include "engine/render/Camera.h"
#include "unused/animations/tweens/TweenCameraSize.h"

#include <cmath>

namespace GameFlow {

COMPONENT(TweenFOV)

void TweenFOV::OnFrame() {
    OnFovUpdate();
    Tweener::OnFrame();
}

void TweenFOV::TweenUpdateRuntime(float factor, bool) {
    // About 935 units, the distance from which 60 degrees cover half a height of 540. An angle of
    // 90 degrees then gives a size of about 935.
    static const float Distance = 540 / std::tan(ToRadians(30));
    const float angle = Mix(beginFOV, endFOV, factor);
    TweenCameraSize::SetSize(GetOwner().Get<Camera>(), Distance * std::tan(ToRadians(angle / 2)));
}

}
