#include "battle/weapons/base/EffectOnTerrain.h"

#include "battle/EffectsOnTerrainManager.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/FallingEffect.h"
#include "battle/terrain/GroundSlope.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponDamage.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/pool/ObjectPool.h"
#include "foundation/pool/ObjectPoolHelper.h"
#include "foundation/pool/PoolManager.h"
#include "gameflow/LevelManager.h"

#include <algorithm>
#include <cmath>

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
    Level::OnRoundChanged.Add(this, &EffectOnTerrain::Level_OnRoundChanged);
}

void EffectOnTerrain::OnDisable() {
    Level::OnRoundChanged.Remove(this, &EffectOnTerrain::Level_OnRoundChanged);
}

int EffectOnTerrain::GetRoundCount(int weaponLevel) const {
    if (moreRoundsByLevel.empty())
        return roundCount;
    const int row = std::clamp(weaponLevel, 1, int(moreRoundsByLevel.size())) - 1;
    return roundCount + moreRoundsByLevel[std::size_t(row)];
}

WeaponOnTerrainInfo EffectOnTerrain::GetWeaponOnTerrainInfo(const WeaponGeneral& weapon) const {
    WeaponOnTerrainInfo info;
    info.iconSpriteName = "weapon-" + std::string(NameOf(weapon.weaponType));
    info.weaponOnTerrainType = weaponOnTerrainType;
    info.weaponType = weaponType;
    info.startRound = weapon.GetLevel().GetRoundNumber();
    info.roundsCount = GetRoundCount(weapon.GetWeaponLevel());
    info.roundActivationType = roundActivationType;
    info.indexLength = indexLength;
    if (const auto* damage = GetOwner().Find<WeaponDamage>())
        info.damageInfo = damage->GetDamageInfo();
    info.damageInfo.weaponType = weaponType;
    info.damageInfo.ownerTank = weapon.tankOwner;
    info.weaponOnTankDamageInfo = info.damageInfo;
    info.weaponOnTankDamageInfo.hitDamage = periodicOnTankEffectDamage;
    info.effectOnTerrainRoundCount = roundsCountEffectOnTank;
    return info;
}

void EffectOnTerrain::AddWeaponsOnTerrain(const WeaponGeneral& weapon, int rounds) {
    OwnerTank = weapon.tankOwner;
    WeaponOnTerrainInfo info = GetWeaponOnTerrainInfo(weapon);
    if (rounds > 0)
        info.roundsCount += rounds - roundCount;
    StartRound = info.startRound;
    _endRound = StartRound + info.roundsCount;
    StandOnGround(GetTransform());
    EffectsOnTerrainManager::Instance().AddWeapon(GetTransform().GetWorldPosition(), info);
    if (ReplaceOthers())
        Show();
    else
        ObjectPoolHelper::ReturnToPool(GetOwner());
}

// Two of a kind don't show side by side: the older one then stays as long as this would have.
bool EffectOnTerrain::ReplaceOthers() {
    const float x = GetTransform().GetWorldPosition().x;
    const float reach = float(indexLength + 1) * TerrainManager::Instance().currentTerrain->GetSpacing();
    bool isAlone = true;
    for (const Ref<EffectOnTerrain>& other :
         std::vector(LevelManager::Instance().GetLevel()->weaponsOnTerrain)) {
        const float distance = other ? std::abs(other->GetTransform().GetWorldPosition().x - x) : reach;
        if (distance >= reach)
            continue;
        if (other->weaponType != weaponType) {
            other->DeactivateAction();
        } else if (distance < TerrainManager::Instance().minEffectDistance) {
            other->_endRound = std::max(other->_endRound, _endRound);
            isAlone = false;
        }
    }
    return isAlone;
}

void EffectOnTerrain::Show() {
    Level& level = *LevelManager::Instance().GetLevel();
    ID = level.CounterID++;
    level.weaponsOnTerrain.push_back(*this);
    if (idleEffects.empty())
        return;
    _idleEffect = PoolManager::Instance().PoolForObject(*ArrayExtension::RandomObject(idleEffects)).Pop();
    _idleEffect->SetParent(GetOwner());
    _idleEffect->transform.SetPosition({});
}

void EffectOnTerrain::Level_OnRoundChanged(int round) {
    if (round >= _endRound)
        DeactivateAction();
}

void EffectOnTerrain::DeactivateAction() {
    if (_idleEffect)
        WeaponEffect::MoveEffectAndDestroy(*_idleEffect);
    _idleEffect = {};
    if (Level* level = LevelManager::Instance().GetLevel())
        std::erase(level->weaponsOnTerrain, Ref<EffectOnTerrain>(*this));
    ObjectPoolHelper::ReturnToPool(GetOwner());
}

}
