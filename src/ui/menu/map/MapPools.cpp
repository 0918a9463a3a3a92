/*
 * Registers the pools, which take their behaviour from SingleTemplatePool.
 */
#include "ui/menu/map/MapPools.h"

namespace GameFlow {

COMPONENT(ChunkPool)
COMPONENT(LevelButtonPool)
COMPONENT(MapObjectPool)
COMPONENT(PathViewPool)

}
