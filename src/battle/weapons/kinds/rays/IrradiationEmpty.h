#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A beam that stands upright and falls to one side: the first of a pair to the right, the second to the
/// left. It hurts the tanks that it touches, and leaves a glow on the ground that it has passed. When it lies
/// on the ground, it ends its IrradiationDevide, too.
class IrradiationEmpty : public WeaponGeneral {
    FIELDS(IrradiationEmpty, WeaponGeneral, levelSettings, startRotationDelay, rayDirection, destroyDelay)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, angle, speedPerAngle, rayLength, laserEffect)

        float angle = 100;             ///< Degrees by which the beam turns while it falls.
        float speedPerAngle = 0.014f;  ///< Seconds in which the beam falls by one degree.
        float rayLength = 1200;
        WeaponEffectType laserEffect = WeaponEffectType::IdleEffect;
    };
    std::vector<LevelSettings> levelSettings = {{}};
    float startRotationDelay = 0.1f;
    Ref<SceneObject> rayDirection;  ///< The far end of the beam.
    float destroyDelay = 0.1f;

    /// Tanks that the IrradiationDevide hurts already. The beam does them no harm.
    std::vector<Ref<Tank>> tanksWithPeriodicDamage;

    void WeaponLevelActivity() override;
    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

private:
    Task<> Fall();
    void CollectPoints();
    void LayRadiation();
    void StingOnRay() const;
    Vec2 GetWay() const;

    std::vector<Vec3> _points;  // Points of the ground within the beam's reach that don't glow yet.
};

}
