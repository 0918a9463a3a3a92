/*
 * Keeps a mine in the manager's list while it is enabled, tilts it after landing, and explodes it
 * on request. Exploding deals the damage and shows the effect at once, but the object returns to
 * its pool only after a short delay.
 */
#include "battle/weapons/base/Mine.h"

#include "battle/EffectsOnTerrainManager.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/FallingEffect.h"
#include "battle/terrain/GroundSlope.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponDamage.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "foundation/pool/ObjectPoolHelper.h"

namespace GameFlow {

COMPONENT(Mine)

namespace {

constexpr float BEFORE_REMOVE_SPRITE_DELAY = 0.5f;

}

void Mine::OnCreate() {
    // Subscribes here and not in OnEnable, which runs again when a pooled mine is reused and would
    // add the handler twice.
    if (auto* falling = GetOwner().Find<FallingEffect>())
        falling->OnAfterFall.Add(this, &Mine::FallingEffect_OnAfterFall);
}

void Mine::FallingEffect_OnAfterFall() {
    if (isNeedRotateToGroundNormale)
        StandOnGround(GetTransform());
}

void Mine::OnEnable() {
    // A mine from the pool still has the value of its last use.
    IsExploded = false;
    EffectsOnTerrainManager::Instance().minesOnTerrain.push_back(*this);
}

void Mine::OnDisable() {
    // The manager may already be gone when the mine is disabled.
    if (auto* manager = EffectsOnTerrainManager::InstanceIfExist())
        std::erase(manager->minesOnTerrain, Ref<Mine>(this));
}

void Mine::SetWeapon(const WeaponGeneral& weapon) {
    tankOwner = weapon.tankOwner;
    weaponType = weapon.weaponType;
    IconSpriteName = weapon.GetIconSpriteName();
}

void Mine::ExplodeMine() {
    if (auto* damage = GetOwner().Find<WeaponDamage>())
        damage->Explode();
    if (auto* effect = GetOwner().Find<WeaponEffect>())
        effect->PlayWeaponEffect(WeaponEffectType::OnExplosion,
                                 *TerrainManager::Instance().currentTerrain->effectsRoot,
                                 GetTransform().GetWorldPosition());
    Run(After(BEFORE_REMOVE_SPRITE_DELAY, [this] { ObjectPoolHelper::ReturnToPool(GetOwner()); }));
}

}
