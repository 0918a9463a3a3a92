#include "battle/weapons/kinds/support/RepairZone.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(RepairZone)

void RepairZone::StartMovingAction() {
    GeyserStrike::StartMovingAction();
    if (tankOwner)
        SetPosition(tankOwner->GetTransform().GetWorldPosition());
    AirStrikeActivity();
}

}
