/*
 * Holds just the COMPONENT line, as the target choice is inline in the header.
 */
#include "battle/weapons/kinds/homing/SplitterBlast.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(SplitterBlast)

}
