#include "battle/terrain/ObjectsOnTerrainManager.h"

namespace GameFlow {

COMPONENT(ObjectsOnTerrainManager)

}
