#include "battle/weapons/kinds/rays/DeadZoneEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"

#include <cmath>

namespace GameFlow {

COMPONENT(DeadZoneEmpty)

// On somebody's roof the beam would pass over him.
void DeadZoneEmpty::CollisionActivity(const CollisionInfo& collision) {
    if (std::exchange(IsDisablePhysic, true))
        return;
    if (collision.tank)
        SetPosition(collision.tank->GetCenterPoint());
    WeaponGeneral::CollisionActivity(collision);
    PlayEffectOn(GetOwner(), WeaponEffectType::IdleEffect);
    _isNeedCheckRaycast = true;
    ShakeCamera();
    Run(StartRotation());
}

Task<> DeadZoneEmpty::StartRotation() {
    PlayAudio(WeaponSoundType::IdleSound);
    const float seconds = speedPerAngle * std::abs(rotationAngle - startRotationAngle);
    const bool isToRight = isReversed != IsMirrored();
    co_await Turn(isToRight ? rotationAngle : startRotationAngle,
                  isToRight ? startRotationAngle : rotationAngle, seconds);
    OnDeadZoneEnd();
}

void DeadZoneEmpty::OnDeadZoneEnd() {
    SetNeedDestroy();
}

void DeadZoneEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (_isNeedCheckRaycast && rayDirection && !IsNeedDestroy())
        HitOnRayTo(*rayDirection, damagePeriod);
}

}
