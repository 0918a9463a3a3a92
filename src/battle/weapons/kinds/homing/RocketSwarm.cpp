#include "battle/weapons/kinds/homing/RocketSwarm.h"

namespace GameFlow {

COMPONENT(RocketSwarm)

}
