#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Wakes up where it lands. Swarms gather from both sides, nibble at whoever is near then, and leave. With
/// nobody there they leave at once.
class Bats : public WeaponGeneral {
    FIELDS(Bats, WeaponGeneral, levelSettings, flyingBatsEffectType, finalBatsEffectType, batsSpawnOffset,
           batsFlyToObjectDuration, batsFlyAwayDelay, batsHitRadius)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, hitDelta, numberOfBats)

        float hitDelta = 0.3f;  ///< Seconds between two bites.
        int numberOfBats = 4;   ///< Swarms.
    };
    std::vector<LevelSettings> levelSettings = {{}};
    WeaponEffectType flyingBatsEffectType = WeaponEffectType::AdditionalEffect;
    WeaponEffectType finalBatsEffectType = WeaponEffectType::OnExplosion;
    Vec2 batsSpawnOffset = {500, 900};  ///< How far apart and how high they begin.
    float batsFlyToObjectDuration = 0.7f;
    float batsFlyAwayDelay = 0.9f;  ///< For so long they bite.
    float batsHitRadius = 600;

    void CollisionActivity(const CollisionInfo& collision) override;

private:
    void CreateBats();
    void CreateBatsPack(float place);
    void StartDamage();
    Task<> Bite(Ref<Tank> tank);
    void BatsFlyAway();

    std::vector<Ref<SceneObject>> _bats;
    int _bittenTanks = 0;  // Still.
};

}
