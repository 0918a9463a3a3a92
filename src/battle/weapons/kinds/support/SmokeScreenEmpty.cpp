/*
 * Adds no behaviour of its own to that of Napalm.
 */
#include "battle/weapons/kinds/support/SmokeScreenEmpty.h"

namespace GameFlow {

COMPONENT(SmokeScreenEmpty)

}
