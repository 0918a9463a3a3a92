#include "battle/weapons/kinds/splitters/CircleShot.h"

#include "battle/terrain/CollisionInfo.h"

#include <utility>

namespace GameFlow {

COMPONENT(CircleShot)

void CircleShot::CollisionActivity(const CollisionInfo& collision) {
    if (std::exchange(IsDisablePhysic, true))
        return;
    ShakeCamera(CameraShakeType::MediumShake);
    Run(ActivationCourutine(collision));
}

Task<> CircleShot::ActivationCourutine(CollisionInfo collision) {
    for (int i = 0; i < AtLevel(activationCount); ++i) {
        WeaponGeneral::CollisionActivity(collision);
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
