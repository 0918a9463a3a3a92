#include "battle/weapons/kinds/strikes/PlaneBombingDivide.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainManager.h"
#include <algorithm>

namespace GameFlow {

COMPONENT(PlaneBombingDivide)

void PlaneBombingDivide::StartMovingAction() {
    _isToLeft = IsLeftOfOwner();
    const Vec3 mark = ParentWeaponCachedPosition;
    const float start = mark.x + (_isToLeft ? xOffset : -xOffset);
    SetPosition({std::clamp(start, GetGround().leftWeaponBorder, GetGround().rightWeaponBorder),
                 mark.y + yPosition, mark.z});
    SetWeaponFlyType(WeaponFlyType::Direct);
    ChangeMoveParametrs(_isToLeft ? 180 - angle : 360 + angle);
    WeaponGeneral::StartMovingAction();
}

void PlaneBombingDivide::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    const float way = (GetPosition().x - ParentWeaponCachedPosition.x) * (_isToLeft ? -1.0f : 1.0f);
    if (way >= -releaseDistance && !std::exchange(_hasBeenActivated, true))
        ActivationActivity();
    if (way >= xOffset)
        SetNeedDestroy();
}

}
