#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Rises out of the ground, bursts, and stands there staring until it bursts once more.
class GravesEmpty : public WeaponGeneral {
    FIELDS(GravesEmpty, WeaponGeneral, beforeDestroyDelay, yGraveOffset, fallingSpeed, rotationAngles)

public:
    float beforeDestroyDelay = 0.6f;          ///< From the order to its end.
    float yGraveOffset = 120;                 ///< It rises so far,
    float fallingSpeed = 1200;                ///< at so many units a second.
    std::vector<float> rotationAngles = {0};  ///< One of these is how it stands.

    Event<> OnGraveCollision;  ///< It is up.
    void Death();              ///< Bursts again, a little later.

    void StartMovingAction() override;

private:
    Task<> Rise();
};

}
