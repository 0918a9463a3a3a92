/*
 * Points an arrow at a tank that the camera doesn't see. CheckPosition hides the arrow while its
 * tank is visible; otherwise it converts the tank's place to GUI coordinates, limits the height in
 * KeepApart and hands the result to PointTo. KeepApart depends on the arrows given to SetArrows,
 * on their order and on where they are now.
 */
#include "ui/legacy/widgets/result/TankNavigationArrowOld.h"

#include "battle/camera/CameraController.h"
#include "battle/overlays/WorldSpaceUiBase.h"
#include "battle/tanks/Tank.h"
#include "engine/ui/Rectangle.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "legacy/toolkit/ScreenDimensions.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TankNavigationArrowOld)

void TankNavigationArrowOld::SetArrows(const std::vector<TankNavigationArrowOld*>& arrows) {
    _otherArrows.assign(arrows.begin(), arrows.end());
    // The list may contain this arrow too. Left in, it would be at its own height and side, and
    // KeepApart would push it away from itself.
    std::erase_if(_otherArrows, [this](const auto& arrow) { return arrow.Get() == this; });
}

void TankNavigationArrowOld::CalculateDistance() {
    const Vec2 way = GetParentTank()->GetCenterPoint().GetFlat() - CameraController::Instance().GetPosition();
    // The cast cuts off the fraction: 250 units are 12.5 metres and read as 12.
    distanceLabel->SetText(std::to_string(int(way.GetLength() / DISTSANCE_DIVISION)) +
                           LocalizationManager::LocalizedStringOrSource("ui.game.navigation.arrows.meters"));
}

float TankNavigationArrowOld::CalculateAngleFromArrowToTank() const {
    // The tank is converted first because the arrow's position is in GUI coordinates, and only
    // points of the same space can be subtracted.
    const Vec2 tank = WorldSpaceUiBase::CalculatePositionFromGameToGUI(
        GetOwner(), GetParentTank()->GetCenterPoint().GetFlat());
    return (tank - GetTransform().GetPosition().GetFlat()).GetAngle();
}

void TankNavigationArrowOld::OnEnable() {
    TankNavigationArrow::OnEnable();
    Listen(button->onClick, &TankNavigationArrowOld::Tell);
}

void TankNavigationArrowOld::CheckPosition() {
    const Vec3 tank = GetParentTank()->GetCenterPoint();
    SetActive(!CameraController::Instance().IsVisibleObject(tank));
    // A hidden arrow keeps its last position, which KeepApart of the others can still read on the
    // left side.
    if (!IsActive())
        return;
    const Vec2 place = WorldSpaceUiBase::CalculatePositionFromGameToGUI(GetOwner(), tank.GetFlat());
    PointTo({place.x, KeepApart(place.y)});
}

// Each other arrow replaces the limits of the one before, so only the last one counts: if it is at the same
// side and, on the right, also visible.
float TankNavigationArrowOld::KeepApart(float height) const {
    // Heights are measured from the middle of the parent, so they run from -edge to edge.
    const float edge = GetOwner().GetParent()->Get<Rectangle>().GetSize().y / 2;
    const float here = GetTransform().GetPosition().y;
    float lowest = -edge;
    float highest = edge;
    for (const auto& other : _otherArrows) {
        if (!other)
            continue;
        const float there = other->GetTransform().GetPosition().y;
        const bool isBeside = other->IsLeft() == IsLeft() && (IsLeft() || other->IsActive());
        lowest = isBeside && there <= here ? there + 35 * LayoutPixel : -edge;
        highest = isBeside && there >= here ? there + 45 * LayoutPixel : edge;
    }
    lowest += clampYBottomOffset * LayoutPixel;
    // The lower limit is tested first because the limits can cross, which std::clamp forbids. With
    // two arrows at height 0, a LayoutPixel of 1 and the default offsets, lowest is 85 and the
    // upper limit is -5, so a height of 0 becomes 85.
    return height < lowest ? lowest : std::min(height, highest - clampYTopOffset * LayoutPixel);
}

}
