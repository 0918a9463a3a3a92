#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A garden gnome that rises out of the ground, explodes, and stands there until it explodes again.
class GravesEmpty : public WeaponGeneral {
    FIELDS(GravesEmpty, WeaponGeneral, beforeDestroyDelay, yGraveOffset, fallingSpeed, rotationAngles)

public:
    float beforeDestroyDelay = 0.6f;          ///< Seconds from Death() to the second explosion.
    float yGraveOffset = 120;                 ///< The gnome rises by this distance.
    float fallingSpeed = 1200;                ///< Speed of the rise, in units a second.
    std::vector<float> rotationAngles = {0};  ///< Degrees by which the gnome leans, chosen at random.

    Event<> OnGraveCollision;  ///< Raised when the gnome has risen.
    void Death();              ///< Makes the gnome explode again and vanish.

    void StartMovingAction() override;

private:
    Task<> Rise();
};

}
