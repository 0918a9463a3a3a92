/*
 * Reflects on a contact as long as CanBounce() allows it, and otherwise starts the air strike.
 */
#include "battle/weapons/kinds/strikes/SovietBomb.h"

namespace GameFlow {

COMPONENT(SovietBomb)

void SovietBomb::BounceActivity() {
    if (CanBounce())
        Reflect();
    else
        AirStrikeActivity();
}

}
