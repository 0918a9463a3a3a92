/*
 * Flies the camera in a straight line from where it is when SetPosition is called.
 */
#include "battle/camera/CameraTweenPosition.h"

#include "battle/camera/CameraController.h"

namespace GameFlow {

COMPONENT(CameraTweenPosition)

CameraTweenPosition& CameraTweenPosition::SetPosition(SceneObject& camera, Vec2 position, float duration) {
    auto& tween = InitGO<CameraTweenPosition>(camera, duration);
    tween.beginPosition = tween.GetCameraController().GetPosition();
    tween.endPosition = position;
    tween.OnFinished = {};
    tween.Play();
    return tween;
}

void CameraTweenPosition::TweenUpdateRuntime(float factor, bool) {
    // Reads both ends anew each time, so endPosition may change during a flight, as
    // CameraDirector::Approach does.
    GetCameraController().SetPosition(beginPosition + (endPosition - beginPosition) * factor);
}

}
