#include "battle/weapons/kinds/underground/AugerStrikeEmpty.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(AugerStrikeEmpty)

void AugerStrikeEmpty::StartMovingAction() {
    SetPosition(GetPosition() - Vec3{0, depth, 0});
    WeaponGeneral::StartMovingAction();
    SetWeaponFlyType(WeaponFlyType::Direct);
    ChangeMoveParametrs(90);
}

void AugerStrikeEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (!IsInGround() && !IsDisablePhysic && !IsNeedDestroy())
        BreakThrough();
}

void AugerStrikeEmpty::BreakThrough() {
    IncreaseDecreaseTerrain();
    ExplosionActions();
    if (GetEmission())
        DivideExplosionActivity();
    else
        SetNeedDestroy();
}

}
