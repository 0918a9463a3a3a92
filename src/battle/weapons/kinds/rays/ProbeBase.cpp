/*
 * On a collision, plays the explosion effect and changes the terrain before it marks the carrier
 * for destruction.
 */
#include "battle/weapons/kinds/rays/ProbeBase.h"

#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(ProbeBase)

void ProbeBase::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    PlayEffect(WeaponEffectType::OnExplosion);
    IncreaseDecreaseTerrain();
    SetNeedDestroy();
}

}
