#include "battle/overlays/WorldSpaceUiBase.h"

#include "battle/camera/CameraController.h"
#include "engine/Game.h"
#include "engine/render/Camera.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Rectangle.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(WorldSpaceUiBase)

Vec2 WorldSpaceUiBase::CalculatePositionFromGameToGUI(const SceneObject& object, Vec2 worldPoint) {
    const Camera& camera = *CameraController::Instance().GetOwner().Find<Camera>();
    const Vec2 pixel = camera.ToPixel(worldPoint, engine::Game::Get().screen);
    return object.FindInParents<engine::Canvas>()->FromPixels(pixel);
}

// The farther away the target is, the lower it hangs.
void WorldSpaceUiBase::OnAfterFrame() {
    if (!_target)
        return;
    const CameraController& camera = CameraController::Instance();
    const float nearness = std::min(camera.GetStartCameraScale() / camera.GetScale(), 1.0f);
    Rectangle& place = rectTransform ? *rectTransform : *GetOwner().Find<Rectangle>();
    place.SetOffset(
        CalculatePositionFromGameToGUI(GetOwner(), _target->transform.GetShownWorldMatrix().origin) +
        offset * nearness);
}

}
