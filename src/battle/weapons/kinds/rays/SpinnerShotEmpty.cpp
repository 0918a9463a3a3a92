/*
 * Turns in place for rotationTime while its jets hit tanks in each update, then explodes and ends.
 * The level must be applied before the start, because it chooses the ray directions and the idle
 * effect that the other methods use.
 */
#include "battle/weapons/kinds/rays/SpinnerShotEmpty.h"

#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponSoundType.h"

namespace GameFlow {

COMPONENT(SpinnerShotEmpty)

void SpinnerShotEmpty::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    _raydirections = ForLevel(rayDirectionFirstLevel, rayDirectionSecondLevel, rayDirectionFourthLevel);
    _idleEffectType = ForLevel(firstLevelIdleEffect, secondtLevelIdleEffect, fourthLevelIdleEffect);
}

void SpinnerShotEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    IsDisablePhysic = true;
    _idleEffect = PlayEffectOn(GetOwner(), _idleEffectType);
    // A negative angle is first made positive: -90 becomes 270, which leaves 90 degrees to 360
    // and, at 0.1 seconds per degree, a turn of 9 seconds.
    const float start = GetWeaponAngle() + (GetWeaponAngle() < 0 ? 360.0f : 0.0f);
    Run(Turn(360, start, speedPerAngle * (360 - start)));
    PlayAudio(WeaponSoundType::IdleSound);
    Later(rotationTime, [this] { OnSpinnerShotEnd(); });
}

void SpinnerShotEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (!IsNeedDestroy())
        RayHit();
}

void SpinnerShotEmpty::RayHit() {
    // Only the bearing of each object from the weapon counts. It is read anew in each update, so
    // the jets follow the objects.
    for (const Ref<SceneObject>& direction : _raydirections)
        StingFirstOnRay((direction->transform.GetWorldPosition() - GetPosition()).GetFlat(), raycastScale);
}

void SpinnerShotEmpty::OnSpinnerShotEnd() {
    StopAudio(WeaponSoundType::IdleSound);
    if (_idleEffect)
        WeaponEffect::MoveEffectAndDestroy(*_idleEffect);
    ExplosionActions();
    SetNeedDestroy();
}

}
