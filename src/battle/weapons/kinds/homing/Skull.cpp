/*
 * Sets the velocity anew on each update: a sideways zigzag while the climb lasts, then a fixed
 * vertical speed from which AimToTank can take over.
 */
#include "battle/weapons/kinds/homing/Skull.h"

#include "battle/weapons/base/WeaponSoundType.h"
#include "battle/weapons/flight/MovementsPhysicsPereodic.h"

namespace GameFlow {

COMPONENT(Skull)

void Skull::StartMovingAction() {
    DeadWeight::StartMovingAction();
    PlayAudio(WeaponSoundType::AdditionalSound);
}

void Skull::StartDrawLoop() {
    DeadWeight::StartDrawLoop();
    if (auto* flight = dynamic_cast<MovementsPhysicsPereodic*>(GetMovementsPhysics()))
        flight->EnablePeriodicMovement(false);
}

void Skull::UpdateWeapon(float deltaTime) {
    DeadWeight::UpdateWeapon(deltaTime);
    if (!IsNeedLoop)
        return;
    // Compared before the new time is added, so the step that crosses the limit still belongs to
    // the zigzag.
    const bool isOver = _currentUpMovementDuration >= upMovementDuration;
    _currentUpMovementDuration += deltaTime;
    // With the defaults, 0.3 seconds give int(1.2) = 1, an odd part that leads right, and 0.6
    // seconds give 2, which leads left.
    const int cycle = int(_currentUpMovementDuration / upMovementDuration * float(upMovementCicles));
    const float side = cycle % 2 == 0 ? -1 : 1;
    const Vec2 velocity =
        isOver ? Vec2{0, finalVelocity} : Vec2{side * pendulumVelocity.x, pendulumVelocity.y};
    ChangeMoveParametrs(velocity.GetAngle(), velocity.GetLength());
    if (isOver)
        AimToTank();
}

}
