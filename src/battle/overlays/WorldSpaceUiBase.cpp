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

Rectangle& WorldSpaceUiBase::GetPlace() const {
    return rectTransform ? *rectTransform : *GetOwner().Find<Rectangle>();
}

Vec2 WorldSpaceUiBase::GetTargetPlace() const {
    return _target
               ? CalculatePositionFromGameToGUI(GetOwner(), _target->transform.GetShownWorldMatrix().origin)
               : GetPlace().GetTransform().GetWorldPosition().GetFlat();
}

const WorldSpaceUiBase* WorldSpaceUiBase::GetCarrier() const {
    return carrier && carrier->GetOwner().IsActiveInHierarchy() ? carrier.Get() : this;
}

// The farther away the target is, the lower it hangs.
void WorldSpaceUiBase::OnAfterFrame() {
    if (!_target)
        return;
    if (GetCarrier() != this)
        return GetPlace().SetOffset(carrier->GetPlace().GetOffset() + offsetFromCarrier);
    const CameraController& camera = CameraController::Instance();
    const float nearness = std::min(camera.GetStartCameraScale() / camera.GetScale(), 1.0f);
    GetPlace().SetOffset(GetTargetPlace() + offset * nearness);
}

}
