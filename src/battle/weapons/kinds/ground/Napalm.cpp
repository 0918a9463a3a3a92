/*
 * Handles a whole landing in one call: explosion, direct hit, marks on the ground, effect and end.
 * Subclasses add their own steps before or after it.
 */
#include "battle/weapons/kinds/ground/Napalm.h"

#include "battle/Level.h"
#include "battle/tanks/FreezeType.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponDamage.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/flight/CollisionInfo.h"

namespace GameFlow {

COMPONENT(Napalm)

void Napalm::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    ExplosionActions();
    Hit(collision.tank);
    LeaveDecal();
    LayOnTerrain();
    PlayEffect(WeaponEffectType::OnHit);
    SetNeedDestroy();
}

void Napalm::FreezeTanks() const {
    // The damage info tells the level whom to freeze, so a weapon without WeaponDamage freezes
    // nobody.
    if (const WeaponDamage* damage = GetWeaponDamage())
        GetLevel().Freeze(damage->GetDamageInfo(), FreezeType::CantMove);
}

}
