#include "battle/weapons/kinds/rays/RainbowBlast.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(RainbowBlast)

void RainbowBlast::CollisionActivity(const CollisionInfo& collision) {
    if (IsDisablePhysic)
        return;
    if (collision.tank)
        _affectedTanks.push_back(collision.tank);
    WeaponGeneral::CollisionActivity(collision);
    _melody = SoundLoop("WeaponAdditionalSound_RAINBOW_COLLISION", GetPosition());
}

// Along the slope: straight on would lead into the ground.
float RainbowBlast::GetDirection() const {
    return GetCollideNormalAngle(CollideObjectType::Terrain) + (GetVelocityVector().x < 0 ? 90 : -90);
}

void RainbowBlast::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    const LevelSettings settings = AtLevel(levelSettings);
    GetTransform().SetFlip(false, GetVelocityVector().x < 0);  // The points lie above the ground.
    SetWeaponAngle(GetDirection());
    if (SceneObject* cloud = GetOwner().FindChild("Shell"))  // Its mouth is where the rainbow begins.
        Tween(*cloud).Position({0, 60}, 0.1s);
    CastRays();
    for (const Ref<Tank>& tank : _affectedTanks)
        Run(HitTanks(tank, settings.lifeTime, hitDelta));
    PlayEffectOn(GetOwner(), settings.effectType);
    Later(settings.lifeTime + hitDelta, [this] { SetNeedDestroy(); });
}

void RainbowBlast::CastRays() {
    const Vec2 direction = Vec2{1, 0}.GetRotated(GetWeaponAngle());
    for (const Ref<SceneObject>& point : rayPoints)
        for (const Ref<Tank>& tank :
             FindTanksOnRay(direction, rayLength, point->transform.GetWorldPosition().GetFlat()))
            if (!std::ranges::count(_affectedTanks, tank))
                _affectedTanks.push_back(tank);
}

void RainbowBlast::BeforeDestroyActions() {
    _melody.Stop();
}

}
