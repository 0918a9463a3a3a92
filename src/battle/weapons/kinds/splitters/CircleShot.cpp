#include "battle/weapons/kinds/splitters/CircleShot.h"

#include "battle/weapons/base/Emission.h"

namespace GameFlow {

COMPONENT(CircleShot)

void CircleShot::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    if (std::exchange(IsDisablePhysic, true))
        return;
    ShakeCamera(CameraShakeType::MediumShake);
    Run(SendRings());
}

Task<> CircleShot::SendRings() {
    for (int i = 0; i < AtLevel(activationCount); ++i) {
        DivideExplosionActivity();
        co_await Wait(0.4f * activationDelay);
    }
}

void CircleShot::ReceiveChild(bool isBack) {
    ++_reports;
    _returned += isBack;
    const int ring = GetEmission()->GetCount();
    if (_reports % ring == 0 && _returned >= 2) {
        IncreaseDecreaseTerrain();
        ExplosionActions();
    }
    if (_reports >= AtLevel(activationCount) * ring)
        SetNeedDestroy();
}

}
