#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A beam that stands upright and falls to one side: the first of a pair to the right. Whoever it touches is
/// hurt, and the ground glows where it has passed. The last beam ends the weapon that sent them out.
class IrradiationEmpty : public WeaponGeneral {
    FIELDS(IrradiationEmpty, WeaponGeneral, levelSettings, startRotationDelay, rayDirection, destroyDelay,
           damagePeriod)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, angle, speedPerAngle, rayLength, laserEffect)

        float angle = 100;             ///< So far it falls,
        float speedPerAngle = 0.014f;  ///< in so many seconds for a degree.
        float rayLength = 1200;
        WeaponEffectType laserEffect = WeaponEffectType::IdleEffect;
    };
    std::vector<LevelSettings> levelSettings = {{}};
    float startRotationDelay = 0.1f;
    Ref<SceneObject> rayDirection;  ///< The far end of the beam.
    float destroyDelay = 0.1f;
    float damagePeriod = 0.1f;  ///< Seconds between two hits on the same tank.

    std::vector<Ref<Tank>> tanksWithPeriodicDamage;  ///< They are hurt already.

    void WeaponLevelActivity() override;
    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void BeforeDestroyActions() override;

private:
    Task<> Fall();
    void CollectPoints();
    void LayRadiation();

    std::vector<Vec3> _points;  // On its side of the ground, and not glowing yet.
};

}
