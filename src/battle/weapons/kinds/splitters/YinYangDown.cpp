/*
 * Flips the sign of the movement's scale before the base class starts the flight, and bursts when
 * a contact ends, not when it begins.
 */
#include "battle/weapons/kinds/splitters/YinYangDown.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/flight/CollisionInfo.h"
#include "battle/weapons/flight/MovementsPhysics.h"

namespace GameFlow {

COMPONENT(YinYangDown)

void YinYangDown::StartMovingAction() {
    GetMovementsPhysics()->ScaleSignMultiple = -1;
    WeaponGeneral::StartMovingAction();
}

void YinYangDown::EndCollision(const CollisionInfo& collision) {
    // The first test matters if tankOwner is null: a contact without a tank would then count as
    // the owner's and be ignored.
    if (!collision.tank || collision.tank != tankOwner)
        Burst();
}

}
