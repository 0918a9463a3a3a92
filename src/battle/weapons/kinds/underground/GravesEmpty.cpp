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
    SetPosition(GetPosition() - Vec3{0, yGraveOffset, 0});
    co_await MoveBy({0, yGraveOffset, 0}, yGraveOffset / fallingSpeed);
    Explode();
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
