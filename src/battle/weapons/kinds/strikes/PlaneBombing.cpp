#include "battle/weapons/kinds/strikes/PlaneBombing.h"

#include "battle/weapons/kinds/strikes/PlaneBombingEmpty.h"

namespace GameFlow {

COMPONENT(PlaneBombing)

void PlaneBombing::OnEnable() {
    PlaneBombingEmpty::OnFirstBombExplosion.Add(this, &PlaneBombing::PlaneBombingEmpty_OnFirstBombExplosion);
}

void PlaneBombing::OnDisable() {
    PlaneBombingEmpty::OnFirstBombExplosion.Remove(this,
                                                   &PlaneBombing::PlaneBombingEmpty_OnFirstBombExplosion);
}

}
