#include "battle/weapons/kinds/bouncers/Unicorn.h"

#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "foundation/audio/SoundManager.h"

namespace GameFlow {

COMPONENT(Unicorn)

// It moves like MegaDigger, but has other levels and digs other holes.
void Unicorn::WeaponLevelActivity() {
    BounceExplosion::WeaponLevelActivity();
    bounceCount = AtLevel(levelSettings).bounceCount;
}

void Unicorn::CollisionActivity(const CollisionInfo& collision) {
    ExplosionActions();
    DestroyTerrain();
    Bounce::CollisionActivity(collision);
}

void Unicorn::DestroyTerrain() {
    TerrainManager::Instance().DecreaseTerrain(GetCollidePosition(), terrainDestroyRadius, decalType,
                                               GetDecalScale(), bezierCraterType, craterDepth, true);
}

void Unicorn::ExplosionActions() {
    Explode();
    if (currentBounce + 1 < bounceCount)
        return;
    PlayEffect(WeaponEffectType::OnExplosion);
    SoundManager::Instance().PlayAudioWithKey("WeaponExplosion_UNICORN_COLLAPSE", GetPosition());
}

}
