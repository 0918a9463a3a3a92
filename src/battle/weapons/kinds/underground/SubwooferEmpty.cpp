#include "battle/weapons/kinds/underground/SubwooferEmpty.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(SubwooferEmpty)

void SubwooferEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    IsDisablePhysic = true;
    for (const float side : {-1.0f, 1.0f})
        if (SceneObject* racket = PlayEffect(WeaponEffectType::AdditionalEffect,
                                             GetSurfacePosition(GetStartPosition().x + side * halfWidth)))
            racket->transform.SetFlip(side > 0, false);
}

void SubwooferEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    const float x = GetPosition().x + _side * speed * deltaTime;
    SetPosition(GetSurfacePosition(x) + Vec3{0, height, 0});
    for (const Ref<Tank>& tank : FindTanksOnRay({_side, 0}, speed * deltaTime))
        HitAgain(tank, damagePeriod);
    if ((x - GetStartPosition().x) * _side < halfWidth || IsNeedDestroy())
        return;
    PlayAudio(WeaponSoundType::AdditionalSound);
    _side = -_side;
    if (++_crossings < movingCount)
        return;
    Burst();
}

}
