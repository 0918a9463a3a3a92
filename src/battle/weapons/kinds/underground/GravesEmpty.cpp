/*
 * Starts the gnome below its place, raises it, and reports through OnGraveCollision after the
 * first explosion and a short swelling. It then stands until Death is called.
 */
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
    // With the defaults, 120 units at 1200 a second take 0.1 seconds.
    co_await MoveBy({0, yGraveOffset, 0}, yGraveOffset / fallingSpeed);
    Explode();
    IncreaseDecreaseTerrain();
    co_await Animate(0.2f, [this, size = GetTransform().GetScale()](float share) {
        // Growth applies to the size captured at the start, so it does not build up between
        // frames; it ends at 1.25.
        const float growth = 1 + 0.25f * Ease(OutBack, share);
        GetTransform().SetScale({size.x * growth, size.y * growth, size.z});
    });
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
