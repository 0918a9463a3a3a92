#include "battle/weapons/kinds/splitters/CircleShot.h"

namespace GameFlow {

COMPONENT(CircleShot)

void CircleShot::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    if (std::exchange(IsDisablePhysic, true))
        return;
    ShakeCamera(CameraShakeType::MediumShake);
    Run(ActivationCourutine());
}

Task<> CircleShot::ActivationCourutine() {
    for (int i = 0; i < AtLevel(activationCount); ++i) {
        DivideExplosionActivity();
        co_await Wait(0.4f * activationDelay);
    }
}

void CircleShot::ChildActivate() {
    ++_circleShotActivated;
    CheckRing();
}

void CircleShot::ChildDestroy() {
    ++_circleShotDestroyed;
    CheckRing();
}

void CircleShot::CheckRing() {
    const int ring = int(GetEmittedObjects().size());
    const int reports = _circleShotActivated + _circleShotDestroyed;
    if (reports % ring == 0 && _circleShotActivated >= 2)
        ExplosionActions();
    if (reports >= AtLevel(activationCount) * ring)
        SetNeedDestroy();
}

}
