#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile in the shape of a garden gnome. It rises out of the ground, explodes, and stands there until
/// it explodes again.
class GravesEmpty : public WeaponGeneral {
    FIELDS(GravesEmpty, WeaponGeneral, beforeDestroyDelay, yGraveOffset, fallingSpeed, rotationAngles)

public:
    float beforeDestroyDelay = 0.6f;  ///< Seconds between the call of Death() and the second explosion.
    float yGraveOffset = 120;   ///< Distance that the projectile, a garden gnome, rises out of the ground.
    float fallingSpeed = 1200;  ///< Speed at which the projectile rises out of the ground, in units a second.
    /// The projectile, a garden gnome, leans at a random one of these angles, in degrees.
    std::vector<float> rotationAngles = {0};

    Event<> OnGraveCollision;  ///< Raised when the garden gnome has risen out of the ground.
    void Death();              ///< Makes the garden gnome explode again, after beforeDestroyDelay.

    void StartMovingAction() override;

private:
    Task<> Rise();
};

}
