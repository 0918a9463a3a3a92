/*
 * Replaces the turn of MagnetsEmpty with an acceleration, while the fan speeds set at the start
 * still apply.
 */
#include "battle/weapons/kinds/splitters/ScatterShotEmpty.h"

#include "battle/weapons/flight/MovementsPhysics.h"

namespace GameFlow {

COMPONENT(ScatterShotEmpty)

void ScatterShotEmpty::PhysicActivity() {
    GetMovementsPhysics()->Acceleartion = accelerationAfterActivation;
}

}
