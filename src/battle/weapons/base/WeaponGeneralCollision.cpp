/*
 * Resolves one contact of the projectile: damage and crater come first, then the explosion, then
 * the mark for destruction, while the patch and the hit effect follow even on a contact that the
 * projectile waits out.
 */
#include "battle/weapons/base/WeaponGeneralCollision.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/flight/CollisionInfo.h"
#include "foundation/CustomDebug.h"

namespace GameFlow {

COMPONENT(WeaponGeneralCollision)

void WeaponGeneralCollision::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    const bool isWaiting =
        actionType == WeaponActionType::Physic && collision.Type != CollideObjectType::Tank;
    if (!isWaiting) {
        if (collision.tank && !GetWeaponDamage())
            CustomDebug::LogWarning("WEAPON DAMAGE IS NULL");
        Hit(collision.tank);
        IncreaseDecreaseTerrain();
        ExplosionActions();
        if (actionType != WeaponActionType::Bounces)
            SetNeedDestroy();
    }
    LayOnTerrain();
    PlayEffect(WeaponEffectType::OnHit);
}

}
