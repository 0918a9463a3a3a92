/*
 * Finds the templates of a weapon's effects, shows pooled objects made from them and lets them go
 * when the flight ends. PlayWeaponEffect remembers the trail and the idle effect; ClearEffects
 * later moves these two to the terrain's effects root, where they outlast the projectile. What a
 * weapon leaves on the ground takes a separate path: CreateWeaponOnTerrain gets the object from a
 * pool and fills in the data of the weapon.
 */
#include "battle/weapons/base/WeaponEffect.h"

#include "battle/AutoReturnToPoolEffect.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/EffectOnTerrain.h"
#include "battle/weapons/base/Mine.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/Game.h"
#include "engine/render/Ribbon.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/pool/ObjectPool.h"
#include "foundation/pool/ObjectPoolHelper.h"
#include "foundation/pool/PoolManager.h"

namespace GameFlow {

COMPONENT(WeaponEffect)

WeaponType WeaponEffect::GetWeaponType() const {
    if (const auto* weapon = GetOwner().Find<WeaponGeneral>())
        return weapon->weaponType;
    const auto* mine = GetOwner().Find<Mine>();
    return mine ? mine->weaponType : WeaponType::None;
}

const SceneObject* WeaponEffect::Find(WeaponEffectType type) const {
    // An entry of the weapon wins over the default names below, even if its asset is null.
    if (const auto found = weaponEffects.find(type); found != weaponEffects.end())
        return found->second.GetAsset();
    Templates& templates = Game::Get().templates;
    const std::string kind(NameOf(GetWeaponType()));
    switch (type) {
        case WeaponEffectType::Trail:
            return templates.Find(kind + "Effect.Trail").GetObject();
        case WeaponEffectType::OnExplosion:
            return templates.Find(kind + "Effect").GetObject();
        case WeaponEffectType::OnShoot:
            return FindShot();
        case WeaponEffectType::AfterShoot:
            // Smoke depends on the same conditions as the flash, so a piece gets neither by
            // default.
            return FindShot() ? templates.Find("TankShots.Smoke").GetObject() : nullptr;
        default:
            return nullptr;
    }
}

// The flash at the barrel. Null if there is none, for example because the projectile is a piece.
const SceneObject* WeaponEffect::FindShot() const {
    const auto* weapon = GetOwner().Find<WeaponGeneral>();
    if (!weapon || !weapon->IsWeaponFromTank || !weapon->tankOwner || weapon->musntPlayShotTankAnimation)
        return nullptr;
    Templates& templates = Game::Get().templates;
    // A type of tank without a flash of its own falls back to TankShots.Plain.
    const AnyTemplate own = templates.Find("TankShots." + std::string(NameOf(weapon->tankOwner->tankType)));
    return own ? own.GetObject() : templates.Find("TankShots.Plain").GetObject();
}

SceneObject* WeaponEffect::PlayWeaponEffect(WeaponEffectType type, SceneObject& parent,
                                            const Vec3& position) {
    const SceneObject* look = Find(type);
    if (!look)
        return nullptr;
    SceneObject& effect = *PoolManager::Instance().PoolForObject(*look).Pop();
    effect.SetParent(parent);
    effect.transform.SetWorldPosition(position);
    // A pooled object may still have the rotation and scale of an earlier use, so both are copied
    // from the template again.
    effect.transform.SetRotation(look->transform.GetRotation());
    effect.transform.SetScale(look->transform.GetScale());
    if (type == WeaponEffectType::IdleEffect)
        _idleEffect = effect;
    // Both types share _trail, so the one played last is the one that ClearTrail lets go.
    if (type == WeaponEffectType::Trail || type == WeaponEffectType::SecondTrail) {
        _trail = effect;
        // Trails are reused, and this one still has the shape of an earlier flight.
        Ribbon::ClearAll(effect);
    }
    return &effect;
}

void WeaponEffect::PlayWeaponShotRoutine(SceneObject& parent, const Vec3& position) {
    // An inactive object shows no shot, so the projectile has to be activated before this call.
    if (IsActive())
        Run(PlayShot(parent, position));
}

// The parent is a Ref and the position a copy, because the routine goes on after its caller has
// returned.
Task<> WeaponEffect::PlayShot(Ref<SceneObject> parent, Vec3 position) {
    constexpr float DelayScale = 0.4f;
    if (SceneObject* shot = PlayWeaponEffect(WeaponEffectType::OnShoot, *parent, position)) {
        // The smoke starts before the flash is over: a lifeTime of 1 and a delay of 0.5 give a
        // wait of 0.6 seconds. Without a flash there is no wait.
        if (const auto* ending = shot->Find<AutoReturnToPoolEffect>())
            co_await Seconds((ending->lifeTime + ending->beforeMoveToPoolDelay) * DelayScale);
    }
    // The parent may have been destroyed during the wait, so it is tested again.
    SceneObject* smoke = parent ? PlayWeaponEffect(WeaponEffectType::AfterShoot, *parent, position) : nullptr;
    const auto* weapon = GetOwner().Find<WeaponGeneral>();
    if (smoke && weapon && weapon->tankOwner && weapon->tankOwner->IsRightTank)
        smoke->transform.SetFlip(false, true);
}

SceneObject* WeaponEffect::CreateWeaponOnTerrainFromPool(const Vec3& position) const {
    TerrainBase* ground = TerrainManager::Instance().currentTerrain.Get();
    if (!weaponOnTerrainTemplate || !ground)
        return nullptr;
    SceneObject& object = ObjectPoolHelper::Take(*weaponOnTerrainTemplate);
    // As a child of the terrain, the object doesn't depend on the projectile that left it.
    object.SetParent(ground->GetOwner());
    object.transform.SetWorldPosition(position);
    return &object;
}

SceneObject* WeaponEffect::CreateWeaponOnTerrain(const Vec3& position, const WeaponGeneral& weapon) const {
    SceneObject* object = CreateWeaponOnTerrainFromPool(position);
    if (!object)
        return nullptr;
    if (auto* effect = object->Find<EffectOnTerrain>()) {
        effect->IconSpriteName = weapon.GetIconSpriteName();
        effect->SetEffectOnTerrainLevel(weapon.GetWeaponLevel());
        effect->AddWeaponsOnTerrain(weapon.tankOwner);
    }
    if (auto* mine = object->Find<Mine>())
        mine->SetWeapon(weapon);
    return object;
}

const EffectOnTerrain* WeaponEffect::GetWeaponOnTerrain() const {
    const SceneObject* object = weaponOnTerrainTemplate.Get();
    return object ? object->Find<EffectOnTerrain>() : nullptr;
}

// Needs a weapon that leaves a patch, since the result of GetWeaponOnTerrain is used without a
// test. PoisonTank checks this first.
WeaponOnTerrainInfo WeaponEffect::GetWeaponOnTerrainDamageInfo(const Ref<Tank>& owner,
                                                               const std::string& iconSpriteName) const {
    WeaponOnTerrainInfo info = GetWeaponOnTerrain()->GetWeaponOnTerrainInfo(owner);
    info.iconSpriteName = iconSpriteName;
    info.indexLength = 0;
    return info;
}

void WeaponEffect::ClearEffects() {
    // Hiding the trail first makes it vanish at once; ClearTrail still has to send it back to its
    // pool.
    if (_trail)
        _trail->SetActive(false);
    ClearTrail();
    if (_idleEffect)
        MoveEffectAndDestroy(*_idleEffect);
    _idleEffect = {};
}

void WeaponEffect::ClearTrail() {
    if (_trail)
        MoveEffectAndDestroy(*_trail);
    // With the reference reset, a second call does nothing. This matters because OnDestroy clears
    // the effects again after SetNeedDestroy.
    _trail = {};
}

void WeaponEffect::MoveEffectAndDestroy(SceneObject& effect) {
    const TerrainBase* ground = TerrainManager::Instance().currentTerrain.Get();
    if (!ground || !ground->effectsRoot->IsActiveInHierarchy())
        return;  // Nothing to do: the match is ending, which destroys all effects.
    // The effect has to leave the projectile's hierarchy, or it would disappear together with the
    // projectile.
    effect.SetParentInPlace(*ground->effectsRoot);
    if (auto* ending = effect.Find<AutoReturnToPoolEffect>())
        ending->StartMoveToPool();
}

}
