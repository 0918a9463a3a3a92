#include "battle/weapons/kinds/drones/CannonDrone.h"

#include "battle/weapons/base/Emission.h"

namespace GameFlow {

COMPONENT(CannonDrone)

void CannonDrone::StartMovingAction() {
    WeaponGeneralCollision::StartMovingAction();
    const float x = GetStartPosition().x;
    SetActivatePosition(GetSurfacePosition(x) + Vec3{0, distanceForActivation, 0});
    if (!idleEffectRoot)
        return;
    SceneObject* idle = PlayEffectOn(*idleEffectRoot, WeaponEffectType::IdleEffect);
    if (idle && weaponType == WeaponType::FlamePillar)
        idle->transform.SetRotation(180);
}

void CannonDrone::DivideExplosionActivity() {
    WeaponGeneralCollision::DivideExplosionActivity();
    PlayAudio(WeaponSoundType::IdleSound);
}

void CannonDrone::ChildEmitAction(WeaponGeneral& child) {
    PlayEffectOn(*barrelEffectRoot, WeaponEffectType::AdditionalEffect);
    Tween(*barrel).Rotation(child.GetStartVelocityAngle(), Duration(barrelTweenDuration));
    child.SetPosition(barrelEffectRoot->transform.GetWorldPosition());
}

void CannonDrone::AfterDivideAction() {
    StopAudio(WeaponSoundType::IdleSound);
    PlayEffect(WeaponEffectType::OnExplosion);
}

void CannonDrone::BeforeDestroyActions() {
    if (weaponType == WeaponType::FlamePillar)
        PlayEffect(WeaponEffectType::OnExplosion);
}

}
