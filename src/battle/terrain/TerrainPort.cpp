/*
 * Contains just the COMPONENT line for TerrainPort, which needs no other code here.
 */
#include "battle/terrain/TerrainPort.h"

namespace GameFlow {

COMPONENT(TerrainPort)

}
