/*
 * Makes ObjectsOnTerrain known as a component and adds no behaviour here.
 */
#include "battle/terrain/ObjectsOnTerrain.h"

namespace GameFlow {

COMPONENT(ObjectsOnTerrain)

}
