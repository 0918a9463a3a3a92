#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Stands up where it lands, and its beam swings over half the sky. It stops at the first tank.
class DeadZoneEmpty : public WeaponGeneral {
    FIELDS(DeadZoneEmpty, WeaponGeneral, speedPerAngle, startRotationAngle, rotationAngle, isReversed,
           rayDirection)

public:
    float speedPerAngle = 0.1f;     ///< Seconds for a degree.
    float startRotationAngle = 0;   ///< From here,
    float rotationAngle = 180;      ///< to here,
    bool isReversed = true;         ///< or the other way round.
    Ref<SceneObject> rayDirection;  ///< The far end of the beam.

    void CollisionActivity(const CollisionInfo& collision) override;
    void UpdateWeapon(float deltaTime) override;

private:
    Task<> StartRotation();
    void OnDeadZoneEnd();
};

}
