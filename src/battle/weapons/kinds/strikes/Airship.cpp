/*
 * Subscribes to a static event of AirshipEmpty, so that a bomb can end this projectile without
 * either of them holding a reference to the other.
 */
#include "battle/weapons/kinds/strikes/Airship.h"

#include "battle/weapons/kinds/strikes/AirshipEmpty.h"

namespace GameFlow {

COMPONENT(Airship)

void Airship::OnEnable() {
    Listen(AirshipEmpty::OnDeathOccured, &Airship::AirshipEmpty_OnDeathOccured);
}

}
