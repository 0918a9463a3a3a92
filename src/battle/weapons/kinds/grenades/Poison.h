#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/kinds/grenades/Grenade.h"

namespace GameFlow {

/// A grenade that covers the ground with a carpet of bubbles where it lands. One bubble after another
/// explodes, each at a random place.
class Poison : public Grenade {
    FIELDS(Poison, Grenade, levelSettings, poisonIdleBetweenLength, poisonLifeTime, poisonOnGroundEffectType,
           poisonBubblesEffectType)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, poisonLength, poisonCount)
        float poisonLength = 800;  ///< Width of the carpet of bubbles.
        int poisonCount = 6;       ///< Number of bubbles that explode.
    };

    std::vector<LevelSettings> levelSettings = {{}};
    float poisonIdleBetweenLength = 5;  ///< Number of effects that make up the carpet of bubbles.
    float poisonLifeTime = 2;           ///< Bubbles explode for this many seconds, or until a tank dies.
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
