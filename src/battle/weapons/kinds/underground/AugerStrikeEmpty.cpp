/*
 * Rises through the ground and bursts in the first update that finds it outside. Contacts do
 * nothing here, so UpdateWeapon decides when it goes off. A track, if the projectile has an
 * EmissionTile, is begun at the start and updated along the way.
 */
#include "battle/weapons/kinds/underground/AugerStrikeEmpty.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/EmissionTile.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/flight/MovementsPhysics.h"

namespace GameFlow {

COMPONENT(AugerStrikeEmpty)

void AugerStrikeEmpty::OnCreate() {
    WeaponGeneral::OnCreate();
    GetMovementsPhysics()->ScaleSignMultiple = -1;
}

void AugerStrikeEmpty::StartMovingAction() {
    // Plays at the surface, although the projectile itself is still down in the ground.
    PlayEffect(WeaponEffectType::OnActivate, GetSurfacePosition(GetPosition().x));
    if (EmissionTile* track = GetEmissionTile())
        track->Emit(*GetGround().decalsRoot, GetPosition(), 0, GetWeaponAngle() - 180);
    WeaponGeneral::StartMovingAction();
}

void AugerStrikeEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    // The last two tests keep OnActivate from being called for a projectile that has stopped or is
    // about to be removed.
    if (!IsInGround() && !IsDisablePhysic && !IsNeedDestroy())
        OnActivate();
    if (EmissionTile* track = GetEmissionTile())
        track->CustomUpdate(*this);
}

}
