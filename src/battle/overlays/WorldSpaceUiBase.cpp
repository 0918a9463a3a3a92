#include "battle/overlays/WorldSpaceUiBase.h"

#include "battle/camera/CameraController.h"
#include "engine/Game.h"
#include "engine/render/Camera.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Rectangle.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace GameFlow {

COMPONENT(WorldSpaceUiBase)

namespace {

// Returns the place nearest to the wanted one that lies in none of the taken areas. The limit is the largest
// distance from the middle of the screen to both sides, and the largest height.
Vec2 FindFreePlace(Vec2 wanted, Vec2 limit, const std::vector<Rect>& taken) {
    const auto isFree = [&](Vec2 place) {
        return std::ranges::none_of(taken, [&](const Rect& area) { return area.Contains(place); });
    };
    if (isFree(wanted))
        return wanted;
    // Static vectors save allocating memory in each frame.
    static std::vector<float> columns;
    static std::vector<float> rows;
    columns = {wanted.x};
    rows = {wanted.y};
    for (const Rect& area : taken) {
        columns.insert(columns.end(), {area.x - 1, area.GetEndX()});
        rows.insert(rows.end(), {area.y - 1, area.GetEndY()});
    }
    Vec2 best;  // There is always a free place: below all areas.
    float shortest = std::numeric_limits<float>::max();
    for (const float column : columns)
        for (const float row : rows) {
            const Vec2 place = {column, row};
            // Rather beside than above or below, where the health bars and the controls are.
            const float way = ((place - wanted) * Vec2{1, 2}).GetLength();
            if (way < shortest && std::abs(column) <= limit.x && row <= limit.y && isFree(place)) {
                best = place;
                shortest = way;
            }
        }
    return best;
}

}

Vec2 WorldSpaceUiBase::CalculatePositionFromGameToGUI(const SceneObject& object, Vec2 worldPoint) {
    const Camera& camera = CameraController::Instance().GetOwner().Get<Camera>();
    const Vec2 pixel = camera.ToPixel(worldPoint, engine::Game::Get().screen);
    return object.GetInParents<engine::Canvas>().FromPixels(pixel);
}

Rectangle& WorldSpaceUiBase::GetPlace() const {
    return rectTransform ? *rectTransform : GetOwner().Get<Rectangle>();
}

Rect WorldSpaceUiBase::GetArea() const {
    Rectangle& place = GetPlace();
    const Vec2 scale = GetTransform().GetScale().GetFlat();
    const Vec2 size = place.GetWantedSize() * scale;
    const Vec2 center = place.GetOffset() + _flight * scale;
    return {center.x - size.x / 2, center.y - size.y / 2, size.x, size.y};
}

void WorldSpaceUiBase::MoveAside(Vec2 target) {
    constexpr float HeightOfBars = 174;  // With the portraits and their medals.
    constexpr float Margin = 16;         // Smallest distance from the left and right edges of the screen.
    constexpr Rect TankArea = {-75, 0, 150, 100};
    constexpr float GlideTime = 0.08f;  // Seconds in which a damage number covers most of its way aside.
    const Rect area = GetArea();
    if (area.IsEmpty())
        return;
    const Vec2 corner = GetOwner().GetInParents<engine::Canvas>().FromPixels({}) * Vec2{-1, 1};
    const Vec2 half = area.GetSize() * 0.5f;
    const float highest = corner.y - HeightOfBars - half.y;
    // The text of a tank beside the screen leaves the screen, too.
    const float farthest =
        std::max(corner.x - Margin - half.x, 0.0f) + 2 * std::max(std::abs(target.x) - corner.x, 0.0f);
    const Vec2 center = area.GetCenter();
    const Vec2 wanted = {std::clamp(center.x, -farthest, farthest), std::min(center.y, highest)};

    static std::vector<Rect> taken;  // Areas in which the middle of this text can't be.
    taken.clear();
    const auto avoid = [&](const Rect& other) {
        taken.push_back(
            {other.x - half.x, other.y - half.y, other.width + area.width, other.height + area.height});
    };
    avoid({target.x + TankArea.x, target.y + TankArea.y, TankArea.width, TankArea.height});
    for (const auto& sibling : GetOwner().GetParent()->GetChildren()) {
        if (sibling.get() == &GetOwner())
            break;
        const auto other = sibling->Find<WorldSpaceUiBase>();
        if (other && sibling->IsActiveSelf())
            avoid(other->GetArea());
    }

    // Damage numbers glide aside when the aim appears beside them. They vanish soon, and don't move back.
    const Vec2 way = (FindFreePlace(wanted, {farthest, highest}, taken) - center) *
                     (_target ? 1 : std::min(Time::Delta() / GlideTime, 1.0f));
    GetPlace().SetOffset(GetPlace().GetOffset() + way);
    if (!_target)
        offset += way;
}

void WorldSpaceUiBase::OnAfterFrame() {
    if (_target)
        _point = _target->transform.GetShownWorldMatrix().origin;
    if (!_point)
        return;
    const Vec2 target = CalculatePositionFromGameToGUI(GetOwner(), *_point);
    GetPlace().SetOffset(target + offset);
    MoveAside(target);
}

}
