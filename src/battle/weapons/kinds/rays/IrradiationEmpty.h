#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A beam that stands upright and falls to one side: the first of a pair to the right. Whoever it touches is
/// hurt, and the ground glows where it has passed. The first beam that is down ends the weapon that sent it.
class IrradiationEmpty : public WeaponGeneral {
    FIELDS(IrradiationEmpty, WeaponGeneral, levelSettings, startRotationDelay, rayDirection, destroyDelay)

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

    std::vector<Ref<Tank>> tanksWithPeriodicDamage;  ///< They are hurt already.

    void WeaponLevelActivity() override;
    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

private:
    Task<> Fall();
    void CollectPoints();
    void LayRadiation();
    void StingOnRay() const;
    Vec2 GetWay() const;

    std::vector<Vec3> _points;  // Of the ground: within its reach, and not glowing yet.
};

}
