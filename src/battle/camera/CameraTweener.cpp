/*
 * Holds what the camera's tweens share: their easing and the way to the controller, which must sit
 * on the tween's own object.
 */
#include "battle/camera/CameraTweener.h"

#include "battle/camera/CameraController.h"

namespace GameFlow {

COMPONENT(CameraTweener)

void CameraTweener::SetCurve(std::optional<Curve> curve) {
    useCurve = curve.has_value();
    // A curve brings its own easing, so it gets the linear method.
    method = useCurve ? Method::Linear : Method::EaseInOut;
    if (curve)
        animationCurve = std::move(*curve);
}

CameraController& CameraTweener::GetCameraController() const {
    return GetOwner().Get<CameraController>();
}

}
