/*
 * Reports the landing to its listeners, digs a pit and grows. It then stays as long as waves are
 * listed in activeWeapons; the last RemoveWeapon ends it, with a second explosion.
 */
#include "battle/weapons/kinds/underground/SubwooferBorder.h"

#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"

namespace GameFlow {

COMPONENT(SubwooferBorder)

void SubwooferBorder::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    // The falling speaker points down, so this flip mirrors it from left to right.
    GetTransform().SetFlip(false, IsRight);
}

void SubwooferBorder::ActivationActivity() {
    WeaponGeneral::ActivationActivity();
    PlayAudio(WeaponSoundType::AdditionalSound);
}

void SubwooferBorder::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    // Set before the event, so that BeforeDestroyActions doesn't raise OnCollision a second time.
    _hasLanded = true;
    OnCollision();
    Explode();
    PlayEffect(WeaponEffectType::AdditionalEffect, GetCollidePosition());
    TerrainManager::Instance().DecreaseTerrain(GetCollidePosition(), collisionExplosionCraterWidth, decalType,
                                               GetDecalScale(), bezierCraterType,
                                               collisionExplosionCraterDepth, true);
    Tween(*this).Scale(GetTransform().GetScale().GetFlat() * 1.4f, Duration(tweenScaleTime)).Ease(OutBack);
}

void SubwooferBorder::RemoveWeapon(const WeaponGeneral& weapon) {
    // Also drops empty Refs, since a wave that is already gone would otherwise keep the speaker
    // alive.
    std::erase_if(activeWeapons,
                  [&](const Ref<WeaponGeneral>& other) { return !other || other.Get() == &weapon; });
    if (activeWeapons.empty())
        SetNeedDestroy();
}

void SubwooferBorder::BeforeDestroyActions() {
    // The listener counts on one report from each speaker, so one that never landed reports now,
    // and doesn't explode.
    if (!_hasLanded)
        return OnCollision();
    ExplosionActions();
    IncreaseDecreaseTerrain();
}

}
