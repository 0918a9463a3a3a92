#include "battle/weapons/kinds/homing/RocketSwarm.h"

namespace GameFlow {

COMPONENT(RocketSwarm)

void RocketSwarm::StartMovingAction() {
    mustNotCameraFollow &= DivideNumber != 1;
    Homing::StartMovingAction();
}

}
