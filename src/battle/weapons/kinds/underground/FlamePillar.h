#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/kinds/underground/Sinkhole.h"

namespace GameFlow {

/// Something comes down and hovers above the place, a large flame burns below it, and columns of fire walk
/// out to both sides.
class FlamePillar : public Sinkhole {
    FIELDS(FlamePillar, Sinkhole, divideStartDelay, effectStartDelay, dronTemplate, firstLevelExplosionEffect,
           thirdLevelExplosionEffect, fivesLevelExplosionEffect)

public:
    float divideStartDelay = 1;
    float effectStartDelay = 0.5f;
    Template<WeaponGeneral> dronTemplate;

    // The large flame, from level 1, 2 and 4 on.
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
