#include "battle/weapons/kinds/underground/JackhammerEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"

namespace GameFlow {

COMPONENT(JackhammerEmpty)

void JackhammerEmpty::CollisionActivity(const CollisionInfo& collision) {
    if (IsDisablePhysic)
        return;
    WeaponGeneral::CollisionActivity(collision);
    IsDisablePhysic = true;
    if (collision.tank)
        ShakeCamera(CameraShakeType::HardShake);
    SetCollidePosition({});
    Run(Hammer(collision.tank));
}

Task<> JackhammerEmpty::Hammer(Ref<Tank> tank) {
    for (int i = 0; i < blows; ++i) {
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
