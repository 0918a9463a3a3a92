/*
 * Replaces only the landing step of BeaconEmpty, which still steers the fall and destroys the
 * projectile after OnCollide().
 */
#include "battle/weapons/kinds/drones/FlameBeaconEmpty.h"

#include "battle/weapons/base/WeaponSoundType.h"

namespace GameFlow {

COMPONENT(FlameBeaconEmpty)

void FlameBeaconEmpty::OnCollide(const CollisionInfo&) {
    ExplosionActions();
    LayOnTerrain();
    LeaveDecal();
    IncreaseDecreaseTerrain();
    PlayAudio(WeaponSoundType::OnCollision);
}

}
