#include "battle/weapons/kinds/splitters/YinYangDown.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/terrain/MovementsPhysics.h"
#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(YinYangDown)

void YinYangDown::StartMovingAction() {
    GetMovementsPhysics()->ScaleSignMultiple = -1;
    WeaponGeneral::StartMovingAction();
}

void YinYangDown::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (_wasInGround && !IsInGround() && !IsNeedDestroy())
        Burst();
    _wasInGround = IsInGround();
}

void YinYangDown::StartCollision(const CollisionInfo& collision) {
    if (!collision.tank || collision.tank == tankOwner)
        return;
    PlayEffect(WeaponEffectType::OnCollision, collision.IntersectionPoint);
    Hit(collision.tank);
}

}
