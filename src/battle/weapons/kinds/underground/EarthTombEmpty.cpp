/*
 * Makes a stone explode on landing and then chooses by isLast: an ordinary stone digs its pit and
 * sinks, while the last one waits, explodes again and ends. MinYPoint has to be set before the
 * stone lands, because Sink measures the pit from it. Sink does not end the stone, so its creator
 * has to.
 */
#include "battle/weapons/kinds/underground/EarthTombEmpty.h"

#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponDamage.h"
#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(EarthTombEmpty)

void EarthTombEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    if (SceneObject* streak = PlayEffectOn(GetOwner(), WeaponEffectType::SecondAdditionalEffect)) {
        streak->transform.SetWorldPosition(GetPosition() + effectPositionOffset);
        streak->transform.SetRotation(90);
    }
    // The falling stone points down, so this flip mirrors it from left to right.
    GetTransform().SetFlip(false, StoneType == EarthTombStoneType::right);
}

void EarthTombEmpty::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    // The level settings apply to the last stone only.
    if (!isLast)
        return;
    const LevelSettings settings = AtLevel(levelSettings);
    GetTransform().SetScale({settings.bigStoneScale, settings.bigStoneScale, 1});
    terrainDestroyRadius = settings.terrainDestroyRadius;
}

void EarthTombEmpty::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    ExplosionActions();
    Run(isLast ? BurstAgain() : Sink());
}

Task<> EarthTombEmpty::BurstAgain() {
    PlayEffect(WeaponEffectType::AdditionalEffect, GetPosition() + effectPositionOffset);
    co_await Wait(beforeLastExplosionDelay);
    if (WeaponDamage* damage = GetWeaponDamage()) {
        DamageInfo info = damage->GetDamageInfo();
        // The first explosion is already over, so this factor affects only the second one.
        info.explosionDamage *= lastExplosionDamageCoeff;
        damage->SetDamageInfo(info);
    }
    SetNeedDestroy();
    IncreaseDecreaseTerrain();
    ExplosionActions();
}

Task<> EarthTombEmpty::Sink() {
    const Vec3 place = GetCollidePosition();
    const float depth = place.y - MinYPoint;
    TerrainManager::Instance().DecreaseTerrain(place, terrainDestroyRadius, decalType, GetDecalScale(),
                                               bezierCraterType, depth, true);
    // A stone that lands at height 400 above a floor at 150 has a depth of 250 and a way of 350,
    // which takes 0.035 seconds at the default speed.
    const float way = depth + yStoneOffset;
    return MoveBy({0, -way, 0}, way / fallingSpeed);
}

// BurstAgain does not raise the event itself; it comes with the destruction of the stone.
void EarthTombEmpty::BeforeDestroyActions() {
    if (isLast)
        OnLastStoneCollision();
}

}
