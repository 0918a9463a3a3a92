/*
 * Raises a static event when bomb number 1 is destroyed; bombs with other numbers don't raise it.
 */
#include "battle/weapons/kinds/strikes/AirshipEmpty.h"

namespace GameFlow {

COMPONENT(AirshipEmpty)

void AirshipEmpty::BeforeDestroyActions() {
    WeaponGeneralCollision::BeforeDestroyActions();
    if (DivideNumber == 1)
        OnDeathOccured();
}

}
