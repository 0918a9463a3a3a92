/*
 * Adds no behaviour of its own; everything comes from BigShot.
 */
#include "battle/weapons/kinds/shells/PlasmaBlast.h"

namespace GameFlow {

COMPONENT(PlasmaBlast)

}
