#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that lands and sends out a beam. The beam sweeps over the sky and hurts the first tank in its
/// way.
class DeadZoneEmpty : public WeaponGeneral {
    FIELDS(DeadZoneEmpty, WeaponGeneral, speedPerAngle, startRotationAngle, rotationAngle, isReversed,
           rayDirection)

public:
    float speedPerAngle = 0.1f;  ///< Seconds in which the beam turns by one degree.
    // Angles in degrees between which the beam sweeps.
    float startRotationAngle = 0;
    float rotationAngle = 180;
    bool isReversed = true;         ///< If true, the beam sweeps from rotationAngle to startRotationAngle.
    Ref<SceneObject> rayDirection;  ///< The far end of the beam.

    void CollisionActivity(const CollisionInfo& collision) override;
    void UpdateWeapon(float deltaTime) override;

private:
    Task<> StartRotation();
    void OnDeadZoneEnd();
};

}
