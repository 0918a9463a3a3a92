/*
 * Changes the camera's scale over time, starting from its value when SetScale is called.
 */
#include "battle/camera/CameraTweenScale.h"

#include "battle/camera/CameraController.h"

#include <cmath>

namespace GameFlow {

COMPONENT(CameraTweenScale)

CameraTweenScale& CameraTweenScale::SetScale(SceneObject& camera, float scale, float duration) {
    auto& tween = InitGO<CameraTweenScale>(camera, duration);
    tween.beginScale = tween.GetCameraController().GetScale();
    tween.endScale = scale;
    tween.Play();
    return tween;
}

void CameraTweenScale::TweenUpdateRuntime(float factor, bool) {
    // From 8 to 10, a factor of 0.25 gives 8.5. A factor above 1 would overshoot 10.
    GetCameraController().SetScale(std::lerp(beginScale, endScale, factor));
}

}
