/*
 * Adds no behaviour of its own; the landing is Napalm's.
 */
#include "battle/weapons/kinds/ground/SmokeScreenEmpty.h"

namespace GameFlow {

COMPONENT(SmokeScreenEmpty)

}
