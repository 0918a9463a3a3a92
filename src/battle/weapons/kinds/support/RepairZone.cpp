/*
 * Moves to the owner's tank, if there is one, and starts the air strike at once instead of waiting
 * for an impact.
 */
#include "battle/weapons/kinds/support/RepairZone.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(RepairZone)

void RepairZone::StartMovingAction() {
    GeyserStrike::StartMovingAction();
    if (tankOwner)
        SetPosition(tankOwner->GetTransform().GetWorldPosition());
    // Comes after the move, so that the weapon already stands at the tank when the strike begins.
    AirStrikeActivity();
    PlayEffect(WeaponEffectType::AdditionalEffect);
}

}
