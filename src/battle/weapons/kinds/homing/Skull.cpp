#include "battle/weapons/kinds/homing/Skull.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/MovementsPhysicsPereodic.h"

namespace GameFlow {

COMPONENT(Skull)

void Skull::StartDrawLoop() {
    DeadWeight::StartDrawLoop();
    if (auto* flight = dynamic_cast<MovementsPhysicsPereodic*>(GetMovementsPhysics()))
        flight->EnablePeriodicMovement(false);
    PlayAudio(WeaponSoundType::AdditionalSound);
}

bool Skull::DrawLoop(float deltaTime) {
    _seconds += deltaTime;
    const int cycle = int(_seconds / upMovementDuration * float(upMovementCicles));
    const float side = cycle % 2 == 0 ? -1 : 1;
    const Vec2 velocity = {side * pendulumVelocity.x, pendulumVelocity.y};
    ChangeMoveParametrs(velocity.GetAngle(), velocity.GetLength());
    return _seconds >= upMovementDuration;
}

}
