#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that calls bats to the place where it lands. The bats fly in from both sides, bite all tanks
/// nearby and leave. If no tank is near, they leave at once.
class Bats : public WeaponGeneral {
    FIELDS(Bats, WeaponGeneral, levelSettings, flyingBatsEffectType, finalBatsEffectType, batsSpawnOffset,
           batsFlyToObjectDuration, batsFlyAwayDelay, batsHitRadius)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, hitDelta, numberOfBats)

        float hitDelta = 0.3f;  ///< Seconds between two bites.
        int numberOfBats = 4;   ///< Number of swarms of bats.
    };
    std::vector<LevelSettings> levelSettings = {{}};
    WeaponEffectType flyingBatsEffectType = WeaponEffectType::AdditionalEffect;
    WeaponEffectType finalBatsEffectType = WeaponEffectType::OnExplosion;
    /// x is the distance between two swarms of bats, and y the height at which they appear.
    Vec2 batsSpawnOffset = {500, 900};
    float batsFlyToObjectDuration = 0.7f;
    float batsFlyAwayDelay = 0.9f;  ///< Seconds for which the bats bite.
    float batsHitRadius = 600;

    void CollisionActivity(const CollisionInfo& collision) override;

private:
    void CreateBats();
    void CreateBatsPack(float place);
    void StartDamage();
    Task<> Bite(Ref<Tank> tank);
    void BatsFlyAway();

    std::vector<Ref<SceneObject>> _bats;
    int _bittenTanks = 0;  // Number of tanks that are still being bitten.
};

}
