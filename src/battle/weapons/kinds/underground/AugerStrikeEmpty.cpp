#include "battle/weapons/kinds/underground/AugerStrikeEmpty.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/EmissionTile.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(AugerStrikeEmpty)

void AugerStrikeEmpty::StartMovingAction() {
    SetPosition(GetPosition() - Vec3{0, depth, 0});
    WeaponGeneral::StartMovingAction();
    SetWeaponFlyType(WeaponFlyType::Direct);
    ChangeMoveParametrs(90);
    if (EmissionTile* track = GetEmissionTile())
        track->Emit(*GetGround().decalsRoot, GetPosition(), 0, -90);
}

void AugerStrikeEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (EmissionTile* track = GetEmissionTile())
        track->CustomUpdate(*this);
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
