/*
 * Sends out rings at intervals and counts how each boomerang ends, to decide when to explode and
 * when to finish. Both kinds of report lead to ExplosionActions.
 */
#include "battle/weapons/kinds/splitters/CircleShot.h"

#include "battle/weapons/flight/CollisionInfo.h"

namespace GameFlow {

COMPONENT(CircleShot)

void CircleShot::CollisionActivity(const CollisionInfo& collision) {
    Run(ActivationCourutine(collision));
    ShakeCamera(CameraShakeType::MediumShake);
}

// Takes the collision by value, because the task goes on after the caller's reference may have
// ended.
Task<> CircleShot::ActivationCourutine(CollisionInfo collision) {
    for (int i = 0; i < GetActivationCount(); ++i) {
        WeaponGeneral::CollisionActivity(collision);
        co_await Wait(0.4f * activationDelay);
    }
}

void CircleShot::DivideExplosionActivity() {
    ClearTrail();
    WeaponGeneral::DivideExplosionActivity();
}

void CircleShot::ChildActivate() {
    ++_circleShotActivated;
    ExplosionActions();
}

void CircleShot::ChildDestroy() {
    ++_circleShotDestroyed;
    ExplosionActions();
}

// Explodes when the last boomerang of a ring is back or lost, if at least two have come back.
void CircleShot::ExplosionActions() {
    const int ring = int(GetEmittedObjects().size());
    const int reports = _circleShotActivated + _circleShotDestroyed;
    // Without boomerangs there is nothing to wait for, and the remainder would divide by zero.
    // With rings of 6, only reports 6, 12 and so on pass.
    if (ring == 0 || reports % ring != 0)
        return;
    if (_circleShotActivated >= 2)
        WeaponGeneral::ExplosionActions();
    if (reports == GetActivationCount() * ring)
        SetNeedDestroy();
}

}
