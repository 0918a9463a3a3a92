/*
 * Holds the COMPONENT entry for TerrainCanyon, whose code is in its header.
 */
#include "battle/terrain/TerrainCanyon.h"

namespace GameFlow {

COMPONENT(TerrainCanyon)

}
