#include "ui/legacy/widgets/result/TankNavigationArrowOld.h"

#include "battle/camera/CameraController.h"
#include "battle/overlays/WorldSpaceUiBase.h"
#include "battle/tanks/Tank.h"
#include "engine/ui/Rectangle.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/SimpleButton.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TankNavigationArrowOld)

void TankNavigationArrowOld::SetArrows(const std::vector<TankNavigationArrowOld*>& arrows) {
    const auto self = std::ranges::find(arrows, this);
    _earlierArrows.assign(arrows.begin(), self);
}

void TankNavigationArrowOld::CalculateDistance() {
    const Vec2 way = GetParentTank()->GetCenterPoint().GetFlat() - CameraController::Instance().GetPosition();
    distanceLabel->SetText(std::to_string(int(way.GetLength() / DISTSANCE_DIVISION)) +
                           LocalizationManager::LocalizedStringOrSource("ui.game.navigation.arrows.meters"));
}

float TankNavigationArrowOld::CalculateAngleFromArrowToTank() const {
    const Vec2 tank = WorldSpaceUiBase::CalculatePositionFromGameToGUI(
        GetOwner(), GetParentTank()->GetCenterPoint().GetFlat());
    return (tank - GetTransform().GetPosition().GetFlat()).GetAngle();
}

void TankNavigationArrowOld::OnEnable() {
    TankNavigationArrow::OnEnable();
    button->onClick.Add(this, &TankNavigationArrowOld::Tell);
}

void TankNavigationArrowOld::OnDisable() {
    TankNavigationArrow::OnDisable();
    button->onClick.Remove(this, &TankNavigationArrowOld::Tell);
}

// The later one gives way, upwards: below there are buttons.
void TankNavigationArrowOld::OnAfterFrame() {
    TankNavigationArrow::OnAfterFrame();
    if (!IsActive())
        return;
    auto& place = *GetOwner().Find<Rectangle>();
    for (const auto& other : _earlierArrows) {
        if (!other || !other->IsActive() || other->GetCurrentArrowState() != GetCurrentArrowState())
            continue;
        const Vec2 there = other->GetTransform().GetPosition().GetFlat();
        const Vec2 here = GetTransform().GetPosition().GetFlat();
        if (std::abs(there.y - here.y) < distance)
            place.SetOffset({here.x, there.y + distance});
    }
}

}
