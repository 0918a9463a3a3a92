#include "battle/weapons/kinds/underground/GravesEmpty.h"

#include "foundation/extensions/ArrayExtension.h"

namespace GameFlow {

COMPONENT(GravesEmpty)

void GravesEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    IsDisablePhysic = true;
    if (!rotationAngles.empty())
        SetWeaponAngle(ArrayExtension::RandomObject(rotationAngles));
    Run(Rise());
}

Task<> GravesEmpty::Rise() {
    const Vec3 end = GetPosition();
    for (float way = yGraveOffset; way > 0; way -= fallingSpeed * float(Time::Step)) {
        SetPosition(end - Vec3{0, way, 0});
        co_await Wait(0);
    }
    SetPosition(end);
    ExplosionActions();
    IncreaseDecreaseTerrain();
    Tween(*this).Scale(GetTransform().GetScale().GetFlat() * 1.25f, 0.2s).Ease(OutBack);
    OnGraveCollision();
}

void GravesEmpty::Death() {
    Later(
        beforeDestroyDelay,
        [this] {
            ExplosionActions();
            SetNeedDestroy();
        });
}

}
