#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/kinds/grenades/Grenade.h"

namespace GameFlow {

/// Stays where it lands and bubbles: now here, now there, one of them bursts.
class Poison : public Grenade {
    FIELDS(Poison, Grenade, levelSettings, poisonIdleBetweenLength, poisonLifeTime, poisonOnGroundEffectType,
           poisonBubblesEffectType)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, poisonLength, poisonCount)
        float poisonLength = 800;  ///< Of the carpet.
        int poisonCount = 6;       ///< Bubbles.
    };

    std::vector<LevelSettings> levelSettings = {{}};
    float poisonIdleBetweenLength = 5;  ///< Pieces of the carpet.
    float poisonLifeTime = 2;           ///< Seconds of bubbling.
    WeaponEffectType poisonOnGroundEffectType = WeaponEffectType::SecondAdditionalEffect;
    WeaponEffectType poisonBubblesEffectType = WeaponEffectType::OnExplosion;

    void CollisionActivity(const CollisionInfo& collision) override;
    void BeforeDestroyActions() override;

    void OnEnable() override;

private:
    void Level_OnTankDeathEvent(Tank&) { SetNeedDestroy(); }
    void PlayOnGround(WeaponEffectType type, float x);
    Task<> Bubble(float center);

    std::vector<Ref<SceneObject>> _poisonEffects;
};

}
