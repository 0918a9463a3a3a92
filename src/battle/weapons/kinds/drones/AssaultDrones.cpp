/*
 * Activates the projectile where it lands, shows a sign there and plays the mark's sound without a
 * delay.
 */
#include "battle/weapons/kinds/drones/AssaultDrones.h"

#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(AssaultDrones)

void AssaultDrones::CollisionActivity(const CollisionInfo& collision) {
    Activate(WeaponActivationType::Collision, &collision);
    RotateToNormal();
    if (SceneObject* sign = PlayEffectOn(GetOwner(), WeaponEffectType::OnCollision)) {
        // Undoes the turn of RotateToNormal(), so that the sign stands upright on a slope too.
        GetTransform().SetRotation(0);
        sign->transform.SetWorldRotation(0);
    }
    PlayMarkWeaponSound();
}

}
