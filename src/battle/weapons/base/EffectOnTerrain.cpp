/*
 * Runs the life of a patch on the ground. AddWeaponsOnTerrain passes its damage to
 * EffectsOnTerrainManager, then either shows the patch and enters it in the lists of the level and
 * the TerrainManager, or extends the same patches nearby and returns its own object to the pool.
 * Level_OnRoundChanged compares each new round with _endRound, and DeactivateAction takes the
 * patch out of both lists before its object goes back to the pool.
 */
#include "battle/weapons/base/EffectOnTerrain.h"

#include "battle/EffectsOnTerrainManager.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/FallingEffect.h"
#include "battle/terrain/GroundSlope.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/EffectOnTerrainUpgradeSettings.h"
#include "battle/weapons/base/WeaponDamage.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponLevelUpgradeManager.h"
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/pool/ObjectPoolHelper.h"
#include "gameflow/LevelManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(EffectOnTerrain)

void EffectOnTerrain::OnCreate() {
    if (auto* falling = GetOwner().Find<FallingEffect>())
        falling->OnAfterFall.Add(this, &EffectOnTerrain::FallingEffect_OnAfterFall);
}

void EffectOnTerrain::FallingEffect_OnAfterFall() {
    StandOnGround(GetTransform());
}

void EffectOnTerrain::OnEnable() {
    Listen(Level::OnRoundChanged, &EffectOnTerrain::Level_OnRoundChanged);
}

void EffectOnTerrain::SetEffectOnTerrainLevel(int level) {
    const auto* settings = GetOwner().Find<EffectOnTerrainUpgradeSettings>();
    const int highest = settings ? int(settings->effectOnTerrainLevelSettings.size()) : 1;
    // Without settings, or with an empty list, the level is 1, and the inner max keeps the clamp's
    // bounds in order. With three settings, level 5 becomes 3 and level 0 becomes 1.
    _effectOnTerrainLevel = std::clamp(level, 1, std::max(highest, 1));
    if (settings)
        WeaponLevelUpgradeManager::Instance().SetEffectOnTerrainForLevel(*this, _effectOnTerrainLevel);
}

WeaponOnTerrainInfo EffectOnTerrain::GetWeaponOnTerrainInfo(const Ref<Tank>& owner) const {
    WeaponOnTerrainInfo info;
    info.iconSpriteName = IconSpriteName;
    info.weaponOnTerrainType = weaponOnTerrainType;
    info.weaponType = weaponType;
    // Needs a running match, because the level is used without a check.
    info.startRound = LevelManager::Instance().GetLevel()->GetRoundNumber();
    info.roundsCount = roundCount;
    info.roundActivationType = roundActivationType;
    info.indexLength = indexLength;
    if (const auto* damage = GetOwner().Find<WeaponDamage>())
        info.damageInfo = damage->GetDamageInfo();
    info.damageInfo.weaponType = weaponType;
    info.damageInfo.ownerTank = owner;
    // Copied only after the weapon type and the owner are set, so that both infos contain them.
    // They differ in hitDamage alone.
    info.weaponOnTankDamageInfo = info.damageInfo;
    info.weaponOnTankDamageInfo.hitDamage = periodicOnTankEffectDamage;
    info.effectOnTerrainRoundCount = roundsCountEffectOnTank;
    return info;
}

void EffectOnTerrain::AddWeaponsOnTerrain(const Ref<Tank>& owner) {
    OwnerTank = owner;
    const WeaponOnTerrainInfo info = GetWeaponOnTerrainInfo(owner);
    StartRound = info.startRound;
    // The first round without the patch: one that starts in round 4 with a roundCount of 3
    // disappears when round 7 begins.
    _endRound = StartRound + roundCount;
    // Comes first, because the position is used below for the damage and for the search for
    // neighbours.
    StandOnGround(GetTransform());
    // Happens before the check, so the damage is registered even if this patch isn't shown.
    EffectsOnTerrainManager::Instance().AddWeapon(GetTransform().GetWorldPosition(), info);
    if (IsNeedShow())
        return Show();
    ExtendNeighbours();
    ObjectPoolHelper::ReturnToPool(GetOwner());
}

// Returns false if the same patch is nearby. Also removes other patches there, which this one replaces.
bool EffectOnTerrain::IsNeedShow() const {
    return TerrainManager::Instance().IsNeedInstantiateIceOrFlameEffectOnTerrain(
        weaponOnTerrainType, weaponType, GetTransform().GetWorldPosition());
}

// Makes the same patches nearby stay as long as this one would have.
void EffectOnTerrain::ExtendNeighbours() const {
    const TerrainManager& ground = TerrainManager::Instance();
    // The list may also contain patches of other weapons, hence the comparison of weaponType. The
    // maximum means that a neighbour's time never gets shorter.
    for (const Ref<EffectOnTerrain>& other : ground.EffectList(weaponOnTerrainType))
        if (other->weaponType == weaponType && ground.IsEffectNear(*other, GetTransform().GetWorldPosition()))
            other->_endRound = std::max(other->_endRound, _endRound);
}

void EffectOnTerrain::Show() {
    Level& level = *LevelManager::Instance().GetLevel();
    ID = level.CounterID++;
    level.weaponsOnTerrain.push_back(*this);
    TerrainManager::Instance().AddEffectOnTerrain(weaponOnTerrainType, *this);
    // The patch is already in the lists here, so it counts even without a visual effect.
    if (idleEffects.empty())
        return;
    _idleEffect = ObjectPoolHelper::Take(*ArrayExtension::RandomObject(idleEffects));
    _idleEffect->SetParent(GetOwner());
    _idleEffect->transform.SetPosition({});
}

void EffectOnTerrain::Level_OnRoundChanged(int round) {
    if (round >= _endRound)
        DeactivateAction();
}

void EffectOnTerrain::DeactivateAction() {
    TerrainManager::Instance().RemoveEffect(*this, weaponOnTerrainType);
    if (_idleEffect)
        WeaponEffect::MoveEffectAndDestroy(*_idleEffect);
    // The object may be used again from the pool and must not keep an effect that it has given
    // away.
    _idleEffect = {};
    // Unlike in Show, the level may be null here, and then there is no list to clean up.
    if (Level* level = LevelManager::Instance().GetLevel())
        std::erase(level->weaponsOnTerrain, Ref<EffectOnTerrain>(*this));
    // Comes last, because the steps above still need this patch's own data.
    ObjectPoolHelper::ReturnToPool(GetOwner());
}

}
