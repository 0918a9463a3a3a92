/*
 * Turns an impact into a timed sweep. CollisionActivity freezes the projectile and starts
 * StartRotation, and UpdateWeapon takes the disabled physics as the sign that the beam is on,
 * until OnDeadZoneEnd marks the projectile for destruction.
 */
#include "battle/weapons/kinds/rays/DeadZoneEmpty.h"

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"

#include <cmath>

namespace GameFlow {

COMPONENT(DeadZoneEmpty)

void DeadZoneEmpty::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    IsDisablePhysic = true;
    // UpdateWeapon stings nobody once the projectile is marked for destruction, so the mark must
    // stay off during the sweep.
    SetNeedDestroy(false);
    SetWeaponAngle(startRotationAngle);
    ClearTrail();
    PlayEffectOn(GetOwner(), WeaponEffectType::IdleEffect);
    Run(StartRotation());
    ShakeCamera();
}

Task<> DeadZoneEmpty::StartRotation() {
    PlayAudio(WeaponSoundType::IdleSound);
    // The defaults give 0.1 * 180 = 18 seconds, whichever way the beam turns.
    const float seconds = speedPerAngle * std::abs(rotationAngle - startRotationAngle);
    co_await Turn(isReversed ? rotationAngle : startRotationAngle,
                  isReversed ? startRotationAngle : rotationAngle, seconds);
    OnDeadZoneEnd();
}

void DeadZoneEmpty::OnDeadZoneEnd() {
    StopAudio(WeaponSoundType::IdleSound);
    SetNeedDestroy();
}

void DeadZoneEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (!IsDisablePhysic || IsNeedDestroy())
        return;
    // Measured anew on each update, because the beam turns. rayDirection must be set.
    const Vec2 way = (rayDirection->transform.GetWorldPosition() - GetPosition()).GetFlat();
    StingFirstOnRay(way, way.GetLength());
}

}
