#include "battle/weapons/kinds/strikes/Armagedon.h"
#include "battle/camera/CameraController.h"
#include <algorithm>

namespace GameFlow {

COMPONENT(Armagedon)

void Armagedon::BounceActivity() {
    if (CanBounce())
        Leave(GetStartVelocityAngle() - 180, GetVelocity() * bounceDamping * bounceDamping);
    if (!CanBounce())
        BurstFireActivity();
}

void Armagedon::BurstFireActivity() {
    Bounce::BurstFireActivity();
    constexpr float Overview = 20;
    CameraController& camera = CameraController::Instance();
    const auto& settings = camera.GetLevelSettings();
    const float scale =
        settings.maxScale > Overview ? settings.maxScale : std::min(settings.minScale, Overview);
    camera.SetScale({.Duration = 0.2f, .NewScale = scale, .MustChangeStateAfter = true});
}

}
