#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/kinds/underground/Sinkhole.h"

namespace GameFlow {

/// A projectile that calls a grill, which comes down and hovers above a large flame. Columns of fire spread
/// to both sides.
class FlamePillar : public Sinkhole {
    FIELDS(FlamePillar, Sinkhole, divideStartDelay, effectStartDelay, dronTemplate, firstLevelExplosionEffect,
           thirdLevelExplosionEffect, fivesLevelExplosionEffect)

public:
    float divideStartDelay = 1;
    float effectStartDelay = 0.5f;
    Template<WeaponGeneral> dronTemplate;

    // The effect of the large flame: at level 1, at levels 2 and 3, and from level 4 on.
    WeaponEffectType firstLevelExplosionEffect = WeaponEffectType::AdditionalEffect;
    WeaponEffectType thirdLevelExplosionEffect = WeaponEffectType::AdditionalEffect;
    WeaponEffectType fivesLevelExplosionEffect = WeaponEffectType::AdditionalEffect;

    void PhysicActivity() override;
    void AfterDivideAction() override;

private:
    Ref<WeaponGeneral> _dron;
    Ref<SceneObject> _flameEffect;
};

}
