/*
 * Fires along the parent's current angle, give or take a few random degrees. Without a parent, the
 * base class's start stands.
 */
#include "battle/weapons/kinds/strikes/Kamikaze_MachineGun.h"

#include "battle/Level.h"
#include "battle/MatchRandom.h"

namespace GameFlow {

COMPONENT(Kamikaze_MachineGun)

void Kamikaze_MachineGun::StartMovingAction() {
    WeaponGeneralCollision::StartMovingAction();
    if (!ParentWeapon)
        return;
    // Whole degrees: 12 gives the limits -6 and 6.
    const int half = kamikazeSpreadAngle / 2;
    const float angle = ParentWeapon->GetWeaponAngle() + float(GetLevel().GetRandom().Next(-half, half));
    // 360 is the same direction as 0, but keeps the argument from being zero.
    ChangeMoveParametrs(angle == 0 ? 360 : angle);
}

}
