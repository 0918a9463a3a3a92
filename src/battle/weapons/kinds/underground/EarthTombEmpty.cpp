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
}

void EarthTombEmpty::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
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
        info.explosionDamage *= lastExplosionDamageCoeff;
        damage->SetDamageInfo(info);
    }
    Burst();
}

Task<> EarthTombEmpty::Sink() {
    const Vec3 start = GetPosition();
    const Vec3 place = GetCollidePosition();
    const float depth = place.y - MinYPoint;
    TerrainManager::Instance().DecreaseTerrain(place, terrainDestroyRadius, decalType, GetDecalScale(),
                                               bezierCraterType, depth, true);
    const float angle = GetWeaponAngle();
    const float way = start.y - MinYPoint + yStoneOffset;
    const float side = StoneType == EarthTombStoneType::left    ? -1.0f
                       : StoneType == EarthTombStoneType::right ? 1.0f
                                                                : 0.0f;
    co_await Animate(way / fallingSpeed, [=, this](float share) {
        SetPosition(start - Vec3{0, way * share, 0});
        SetWeaponAngle(angle + side * leaning * share);
    });
}

void EarthTombEmpty::BeforeDestroyActions() {
    if (isLast)
        OnLastStoneCollision();
}

}
