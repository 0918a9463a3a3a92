/*
 * Wakes its picture when it starts, and settles whether the camera may follow it.
 */
#include "battle/weapons/kinds/homing/RocketSwarm.h"

#include "engine/render/Sprite.h"

namespace GameFlow {

COMPONENT(RocketSwarm)

void RocketSwarm::StartMovingAction() {
    // Number 1 clears the flag; the others keep the value they came with.
    mustNotCameraFollow &= DivideNumber != 1;
    Homing::StartMovingAction();
    if (Sprite* look = GetOwner().FindInChildren<Sprite>(Inactive::Include))
        look->GetOwner().SetActive(true);
}

}
