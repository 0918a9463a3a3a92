/*
 * Holds the component entry of Character, and includes the types that its header only declares.
 */
#include "unused/battle/Character.h"

#include "battle/tanks/Tank.h"
#include "foundation/kinds/TankType.h"

namespace GameFlow {

COMPONENT(Character)

}
