#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A garden gnome that rises out of the ground, explodes, and stands there until it explodes again.
class GravesEmpty : public WeaponGeneral {
    FIELDS(GravesEmpty, WeaponGeneral, beforeDestroyDelay, yGraveOffset, fallingSpeed, rotationAngles)

public:
    float beforeDestroyDelay = 0.6f;          ///< Seconds between Death() and the second explosion.
    float yGraveOffset = 120;                 ///< Distance that the gnome rises.
    float fallingSpeed = 1200;                ///< Speed at which the gnome rises, in units a second.
    std::vector<float> rotationAngles = {0};  ///< The gnome leans at one of these angles, in degrees.

    Event<> OnGraveCollision;  ///< Raised when the gnome has come up.
    void Death();              ///< Makes the gnome explode again, after beforeDestroyDelay.

    void StartMovingAction() override;

private:
    Task<> Rise();
};

}
