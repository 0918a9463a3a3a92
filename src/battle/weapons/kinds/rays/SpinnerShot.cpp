/*
 * Adds a medium camera shake to the collision handling of the base weapon.
 */
#include "battle/weapons/kinds/rays/SpinnerShot.h"

namespace GameFlow {

COMPONENT(SpinnerShot)

void SpinnerShot::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    ShakeCamera(CameraShakeType::MediumShake);
}

}
