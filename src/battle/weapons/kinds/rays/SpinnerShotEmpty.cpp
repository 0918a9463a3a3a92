#include "battle/weapons/kinds/rays/SpinnerShotEmpty.h"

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
    PlayEffectOn(GetOwner(), _idleEffectType);
    PlayAudio(WeaponSoundType::IdleSound);
    Run(Turn(360, 0, speedPerAngle * 360));
    Later(rotationTime, [this] { OnSpinnerShotEnd(); });
}

void SpinnerShotEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (!IsNeedDestroy())
        RayHit();
}

void SpinnerShotEmpty::RayHit() {
    for (const Ref<SceneObject>& direction : _raydirections)
        HitOnRayTo(*direction, damagePeriod, raycastScale);
}

void SpinnerShotEmpty::OnSpinnerShotEnd() {
    ExplosionActions();
    SetNeedDestroy();
}

}
