#include "battle/weapons/base/WeaponEffect.h"

#include "battle/AutoReturnToPoolEffect.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/EffectOnTerrain.h"
#include "battle/weapons/base/Mine.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/Game.h"
#include "engine/render/Ribbon.h"
#include "foundation/pool/ObjectPool.h"
#include "foundation/pool/ObjectPoolHelper.h"
#include "foundation/pool/PoolManager.h"

namespace GameFlow {

COMPONENT(WeaponEffect)

const SceneObject* WeaponEffect::Find(WeaponEffectType type, WeaponType weapon) const {
    if (const auto found = weaponEffects.find(type); found != weaponEffects.end())
        return found->second.GetAsset();
    const bool isTrail = type == WeaponEffectType::Trail;
    if (!isTrail && type != WeaponEffectType::OnExplosion)
        return nullptr;
    const std::string name = std::string(NameOf(weapon)) + (isTrail ? "Effect.Trail" : "Effect");
    return Game::Get().templates.Find(name).GetObject();
}

SceneObject* WeaponEffect::PlayWeaponEffect(WeaponEffectType type, WeaponType weapon, SceneObject& parent,
                                            const Vec3& position) {
    const SceneObject* look = Find(type, weapon);
    if (!look)
        return nullptr;
    SceneObject& effect = *PoolManager::Instance().PoolForObject(*look).Pop();
    effect.SetParent(parent);
    effect.transform.SetWorldPosition(position);
    effect.transform.SetRotation(look->transform.GetRotation());
    effect.transform.SetScale(look->transform.GetScale());
    if (type == WeaponEffectType::IdleEffect)
        _idleEffect = effect;
    if (type == WeaponEffectType::Trail || type == WeaponEffectType::SecondTrail) {
        _trail = effect;
        Ribbon::ClearAll(effect);  // It has been elsewhere before.
    }
    return &effect;
}

SceneObject* WeaponEffect::CreateWeaponOnTerrain(const Vec3& position, const WeaponGeneral& weapon) const {
    TerrainBase* ground = TerrainManager::Instance().currentTerrain.Get();
    if (!weaponOnTerrainTemplate || !ground)
        return nullptr;
    SceneObject& object = *PoolManager::Instance().PoolForObject(*weaponOnTerrainTemplate).Pop();
    object.SetParent(ground->GetOwner());
    object.transform.SetWorldPosition(position);
    if (auto* effect = object.Find<EffectOnTerrain>())
        effect->AddWeaponsOnTerrain(weapon, weaponOnTerrainRounds);
    if (auto* mine = object.Find<Mine>())
        mine->SetWeapon(weapon);
    return &object;
}

void WeaponEffect::ClearEffects() {
    ClearTrail();
    if (_idleEffect)
        MoveEffectAndDestroy(*_idleEffect);
    _idleEffect = {};
}

void WeaponEffect::ClearTrail() {
    if (_trail)
        MoveEffectAndDestroy(*_trail);
    _trail = {};
}

void WeaponEffect::MoveEffectAndDestroy(SceneObject& effect) {
    const TerrainBase* ground = TerrainManager::Instance().currentTerrain.Get();
    if (!ground || !ground->effectsRoot->IsActiveInHierarchy())
        return;  // The match ends, and the effect with it.
    effect.SetParentInPlace(*ground->effectsRoot);
    if (auto* ending = effect.Find<AutoReturnToPoolEffect>())
        ending->StartMoveToPool();
    else
        ObjectPoolHelper::ReturnToPool(effect);
}

}
