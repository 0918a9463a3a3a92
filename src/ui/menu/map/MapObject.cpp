/*
 * Registers the base components of the map, whose methods are inline.
 */
#include "ui/menu/map/MapObject.h"

namespace GameFlow {

COMPONENT(MapObjectBase)
COMPONENT(MapObject)

}
