#include "battle/weapons/kinds/underground/Portal.h"

#include "battle/tanks/Tank.h"
#include "battle/tanks/TankSkeletonAnimation.h"

namespace GameFlow {

COMPONENT(Portal)

void Portal::CollisionActivity(const CollisionInfo& collision) {
    if (IsDisablePhysic)
        return;
    WeaponGeneral::CollisionActivity(collision);
    IsDisablePhysic = true;
    if (Tank* tank = FindNearestEnemy(catchRadius)) {
        Run(Drop(*tank));
        return;
    }
    Burst();
}

// Only its looks fall, out of the door above and into the one below. The tank itself stays where it is.
void Portal::ShowFall(SceneObject& look, const Vec3& place) const {
    constexpr float Height = 520;
    Tween(look)
        .Wait(Duration(fallSeconds * 0.2f))
        .Position(place + Vec3{0, Height, 0}, 0s)
        .Position(place, Duration(fallSeconds * 0.7f))
        .Ease(InQuad);
}

Task<> Portal::Drop(Ref<Tank> tank) {
    const Ref<SceneObject> look = tank->GetOwner().FindInChildren<TankSkeletonAnimation>()->GetOwner();
    const Vec3 place = look->transform.GetPosition();
    for (int i = 0; i < falls && tank; ++i) {
        PlayEffect(WeaponEffectType::OnHit, tank->GetCenterPoint());
        ShowFall(*look, place);
        co_await Wait(fallSeconds);
    }
    if (tank) {
        SetCollidePosition(tank->GetCenterPoint());
        Hit(tank);
        PlayEffect(WeaponEffectType::OnExplosion, tank->GetCenterPoint());
        ShakeCamera(CameraShakeType::HardShake);
    }
    IncreaseDecreaseTerrain();
    SetNeedDestroy();
}

}
