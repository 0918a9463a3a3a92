#include "battle/weapons/kinds/underground/AugerStrikeEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/EmissionTile.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponFlyType.h"

namespace GameFlow {

COMPONENT(AugerStrikeEmpty)

void AugerStrikeEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    SetWeaponFlyType(WeaponFlyType::Direct);
    ChangeMoveParametrs(90);
    PlayEffect(WeaponEffectType::OnActivate, GetSurfacePosition(GetPosition().x));
    if (EmissionTile* track = GetEmissionTile())
        track->Emit(*GetGround().decalsRoot, GetPosition(), 0, -90);
}

void AugerStrikeEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (EmissionTile* track = GetEmissionTile())
        track->CustomUpdate(*this);
    if (!IsInGround() && !IsDisablePhysic && !IsNeedDestroy())
        OnActivate();
}

}
