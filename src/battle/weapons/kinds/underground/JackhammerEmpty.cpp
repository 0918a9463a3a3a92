/*
 * Adds a hard camera shake after the inherited collision handling, but only for collisions with a
 * tank.
 */
#include "battle/weapons/kinds/underground/JackhammerEmpty.h"

#include "battle/weapons/flight/CollisionInfo.h"

namespace GameFlow {

COMPONENT(JackhammerEmpty)

void JackhammerEmpty::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    if (collision.Type == CollideObjectType::Tank)
        ShakeCamera(CameraShakeType::HardShake);
}

}
