#include "ui/battle/TankNavigationArrow.h"

#include "battle/camera/CameraController.h"
#include "battle/tanks/Tank.h"
#include "engine/ui/Rectangle.h"
#include "foundation/EventsDispatcher.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "ui/battle/WorldSpaceUiBase.h"
#include "ui/framework/buttons/SimpleButton.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TankNavigationArrow)

void TankNavigationArrow::Show(Tank& tank) {
    _parentTank = tank;
    tankImage->SetDrawing(
        ContentManager::Instance().GetTankByType(tank.tankType)->GetTankSmallIconSpriteName());
}

void TankNavigationArrow::OnEnable() {
    button->onClick.Add(this, &TankNavigationArrow::Click);
}

void TankNavigationArrow::OnDisable() {
    button->onClick.Remove(this, &TankNavigationArrow::Click);
}

void TankNavigationArrow::Click() {
    EventsDispatcher::Instance().CallTankNavigationArrowPressed(_parentTank.Get());
    CameraController::Instance().FlyTo(*_parentTank);
}

void TankNavigationArrow::OnAfterFrame() {
    if (!_parentTank)
        return GetOwner().Destroy();
    const Vec2 half = GetOwner().GetParent()->Find<Rectangle>()->GetSize() * 0.5f;
    Vec2 place = WorldSpaceUiBase::GetPlace(GetOwner(), _parentTank->GetCenterPoint().GetFlat());
    const bool isOutside = std::abs(place.x) > half.x && _parentTank->IsAlive();
    GetTransform().SetScale(isOutside ? Vec3{1, 1, 1} : Vec3{});
    if (!isOutside)
        return;
    const float side = place.x < 0 ? -1 : 1;
    place = {side * (half.x - sideMargin), std::clamp(place.y, -half.y * 0.4f, half.y * 0.6f)};
    GetOwner().Find<Rectangle>()->SetOffset(place);
    arrowObject->transform.SetFlip(side < 0, false);
}

}
