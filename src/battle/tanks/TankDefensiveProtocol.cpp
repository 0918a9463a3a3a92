#include "battle/tanks/TankDefensiveProtocol.h"

namespace GameFlow {

COMPONENT(TankDefensiveProtocol)

}
