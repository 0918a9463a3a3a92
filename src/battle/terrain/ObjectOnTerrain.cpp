/*
 * Makes ObjectOnTerrain, which carries just its kind, known as a component.
 */
#include "battle/terrain/ObjectOnTerrain.h"

namespace GameFlow {

COMPONENT(ObjectOnTerrain)

}
