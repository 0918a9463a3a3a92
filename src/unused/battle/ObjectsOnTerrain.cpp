/*
 * Holds only the COMPONENT line of a marker that adds no fields or behaviour.
 */
#include "unused/battle/ObjectsOnTerrain.h"

namespace GameFlow {

COMPONENT(ObjectsOnTerrain)

}
