/*
 * Makes the projectile hop on the spot, with a crater and an explosion at each landing. A landing
 * either launches the next hop straight up or, if it is the last one, ends the projectile.
 * _currentBounce counts the landings so far and decides between the two.
 */
#include "battle/weapons/kinds/bouncers/Unicorn.h"

#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponFlyType.h"
#include "foundation/audio/SoundManager.h"

namespace GameFlow {

COMPONENT(Unicorn)

void Unicorn::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    SetWeaponFlyType(WeaponFlyType::PhysicalArc);
}

void Unicorn::BounceActivity() {
    // With a bounceCount of 3, the landings come here with _currentBounce 0, 1 and 2, and the
    // third one ends the projectile.
    if (IsLastBounce()) {
        SetNeedDestroy();
        DestroyTerrain();
        ExplosionActions();
        SoundManager::Instance().PlayAudioWithKey("WeaponExplosion_UNICORN_COLLAPSE", GetPosition());
        return;
    }
    if (_currentBounce > 0) {
        ChangeMoveParametrs(90, GetVelocity() * bounceDamping);
    } else {
        ChangeMoveParametrs(90, 0, velocityRatioOnStartBounce);
        if (ParentWeapon)
            ParentWeapon->SetNeedDestroy();
    }
    DestroyTerrain();
    ExplosionActions();
    // Counted last, because ExplosionActions() asks IsLastBounce() which effect to play. Counting
    // earlier would show the final effect one landing too soon.
    ++_currentBounce;
}

void Unicorn::DestroyTerrain() {
    TerrainManager::Instance().DecreaseTerrain(GetCollidePosition(), terrainDestroyRadius, decalType,
                                               GetDecalScale(), bezierCraterType, craterDepth, true);
}

void Unicorn::ExplosionActions() {
    Explode();
    PlayEffect(IsLastBounce() ? WeaponEffectType::OnExplosion : WeaponEffectType::OnCollision);
}

}
