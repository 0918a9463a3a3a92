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
    const Camera& camera = CameraController::Instance().GetOwner().Get<Camera>();
    const Vec2 pixel = camera.ToPixel(worldPoint, engine::Game::Get().screen);
    return object.GetInParents<engine::Canvas>().FromPixels(pixel);
}

Rectangle& WorldSpaceUiBase::GetPlace() const {
    return rectTransform ? *rectTransform : GetOwner().Get<Rectangle>();
}

float WorldSpaceUiBase::MoveBelowBars(float longest) const {
    constexpr float HeightOfBars = 174;  // With the portraits and their medals.
    Rectangle& place = GetPlace();
    const float top = GetOwner().GetInParents<engine::Canvas>().FromPixels({}).y - HeightOfBars;
    const float way = std::clamp(place.GetOffset().y + place.GetSize().y / 2 - top, 0.0f, longest);
    place.SetOffset(place.GetOffset() - Vec2{0, way});
    return way;
}

void WorldSpaceUiBase::OnAfterFrame() {
    if (_target)
        GetPlace().SetOffset(
            CalculatePositionFromGameToGUI(GetOwner(), _target->transform.GetShownWorldMatrix().origin) +
            offset);
}

}
