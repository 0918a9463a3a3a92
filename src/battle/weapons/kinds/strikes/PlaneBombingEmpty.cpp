/*
 * Raises the static event while the bomb with DivideNumber 1 is being destroyed, after the general
 * clean-up.
 */
#include "battle/weapons/kinds/strikes/PlaneBombingEmpty.h"

namespace GameFlow {

COMPONENT(PlaneBombingEmpty)

void PlaneBombingEmpty::BeforeDestroyActions() {
    WeaponGeneralCollision::BeforeDestroyActions();
    if (DivideNumber == 1)
        OnFirstBombExplosion();
}

}
