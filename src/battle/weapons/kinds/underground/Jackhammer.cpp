/*
 * Turns the first collision into a series of blows, which follow the tank that was hit or else
 * strike the ground.
 */
#include "battle/weapons/kinds/underground/Jackhammer.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"

namespace GameFlow {

COMPONENT(Jackhammer)

void Jackhammer::CollisionActivity(const CollisionInfo& collision) {
    // Later collisions must not start a second Hammer.
    if (IsDisablePhysic)
        return;
    WeaponGeneral::CollisionActivity(collision);
    IsDisablePhysic = true;
    if (collision.tank)
        ShakeCamera(CameraShakeType::HardShake);
    SetCollidePosition({});
    Run(Hammer(collision.tank));
}

Task<> Jackhammer::Hammer(Ref<Tank> tank) {
    for (int i = 0; i < blows; ++i) {
        // The first blow comes at once, so 5 blows with a delay of 0.16 last 0.64 seconds.
        if (i > 0)
            co_await Wait(delay);
        SetPosition(tank ? tank->GetCenterPoint() : GetSurfacePosition(GetPosition().x));
        IncreaseDecreaseTerrain();
        ExplosionActions();
        LayOnTerrain();
    }
    SetNeedDestroy();
}

}
