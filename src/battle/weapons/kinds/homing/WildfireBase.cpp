#include "battle/weapons/kinds/homing/WildfireBase.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(WildfireBase)

void WildfireBase::DivideExplosionActivity() {
    IsDisablePhysic = true;
    SetWeaponAngle(0);
    PlayEffectOn(GetOwner(), WeaponEffectType::IdleEffect);
    WeaponGeneralCollision::DivideExplosionActivity();
}

void WildfireBase::AfterDivideAction() {
    if (GetWeaponLevel() < 4)
        return SetNeedDestroy();
    IsDisablePhysic = false;
    actionType = WeaponActionType::None;
    if (const Tank* enemy = FindNearestEnemy(radius))
        FlyStraightTo(enemy->GetCenterPoint(), 0, diveVelocityRatio);
    else
        ChangeMoveParametrs(-90, 0, diveVelocityRatio);
}

}
