/*
 * Shows the effects of a post and keeps the list of projectiles that still need it. The post
 * doesn't watch that list itself: a projectile that ends calls RemoveWeapon and destroys the post
 * if the list is then empty.
 */
#include "battle/weapons/kinds/underground/ZapperBorder.h"

#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

COMPONENT(ZapperBorder)

void ZapperBorder::OnEnable() {
    Run(ShowIdleEffect());
}

Task<> ZapperBorder::ShowIdleEffect() {
    co_await Seconds(0.05f);
    if (auto* effect = GetOwner().Find<WeaponEffect>())
        effect->PlayWeaponEffect(WeaponEffectType::IdleEffect, effectRoot ? *effectRoot : GetOwner(),
                                 GetTransform().GetWorldPosition());
}

// Shows how the post disappears, but not if the match has ended.
void ZapperBorder::OnDisable() {
    auto* effect = GetOwner().Find<WeaponEffect>();
    const TerrainBase* ground = TerrainManager::Instance().currentTerrain.Get();
    if (!effect || !ground || !ground->effectsRoot->IsActiveInHierarchy())
        return;
    // The closing effect is attached to the root of the ground's effects, since the post itself is
    // being disabled.
    effect->ClearEffects();
    effect->PlayWeaponEffect(WeaponEffectType::OnExplosion, *ground->effectsRoot,
                             GetTransform().GetWorldPosition());
}

void ZapperBorder::RemoveWeapon(const WeaponGeneral& weapon) {
    // Compares addresses, so a weapon that isn't listed changes nothing.
    std::erase_if(
        activeWeapons, [&](const Ref<WeaponGeneral>& other) { return other.Get() == &weapon; });
}

}
