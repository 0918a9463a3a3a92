#include "battle/weapons/kinds/underground/SubwooferBorder.h"

#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"

namespace GameFlow {

COMPONENT(SubwooferBorder)

void SubwooferBorder::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    _hasLanded = true;
    const Vec3 place = GetSurfacePosition(GetPosition().x);
    Explode();
    PlayEffect(WeaponEffectType::AdditionalEffect);
    TerrainManager::Instance().DecreaseTerrain(place, collisionExplosionCraterWidth, decalType,
                                               GetDecalScale(), bezierCraterType,
                                               collisionExplosionCraterDepth, true);
    SetPosition(place - Vec3{0, collisionExplosionCraterDepth, 0});
    SetCollidePosition({});
    Tween(*this).Scale(GetTransform().GetScale().GetFlat() * 1.4f, Duration(tweenScaleTime)).Ease(OutBack);
    PlayAudio(WeaponSoundType::AdditionalSound);
    OnCollision();
}

void SubwooferBorder::RemoveWeapon(const WeaponGeneral& weapon) {
    std::erase_if(activeWeapons,
                  [&](const Ref<WeaponGeneral>& other) { return !other || other.Get() == &weapon; });
    if (activeWeapons.empty())
        SetNeedDestroy();
}

void SubwooferBorder::BeforeDestroyActions() {
    if (!_hasLanded)
        return OnCollision();
    ExplosionActions();
    IncreaseDecreaseTerrain();
}

}
