/*
 * Asks for its own removal when the first-bomb event is raised; the event is static and names no
 * sender, so the first bomb of any plane counts.
 */
#include "battle/weapons/kinds/strikes/PlaneBombing.h"

#include "battle/weapons/kinds/strikes/PlaneBombingEmpty.h"

namespace GameFlow {

COMPONENT(PlaneBombing)

void PlaneBombing::OnEnable() {
    Listen(PlaneBombingEmpty::OnFirstBombExplosion, &PlaneBombing::PlaneBombingEmpty_OnFirstBombExplosion);
}

}
