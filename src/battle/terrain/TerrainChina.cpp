/*
 * Holds the COMPONENT entry for TerrainChina, whose code is in its header.
 */
#include "battle/terrain/TerrainChina.h"

namespace GameFlow {

COMPONENT(TerrainChina)

}
