#pragma once

#include "battle/camera/CameraShakeType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(PositiveFeedbackType)
DECLARE_ENUM(WeaponType)
class Tank;

/// One hit or one blast. A weapon's template says how strong it is; where it strikes, whose it is and what
/// kind is added on impact.
class DamageInfo {
    FIELDS(DamageInfo, void, terrainDestroyRadius, force, maxForce, radius, explosionDamage, cameraShakeType,
           disableFlyingForTank, tankFlyForce, tankFlyRadius, hitDamage, generalDamageTime, damageInfoCount,
           positiveFeedbackType)

public:
    Vec3 position;
    WeaponType weaponType{};
    Ref<Tank> ownerTank;

    float terrainDestroyRadius = 0;  ///< Of the crater; stones fly farther from a larger one.
    float force = 0;                 ///< Pushes stones.
    float maxForce = 0;  ///< On this share of the radius, from the edge on, a blast grows stronger. 0: it is
                         ///< at its strongest in the inner half, or as far away as a tank is large.
    float radius = 0;
    float explosionDamage = 0;  ///< At the centre of the blast.
    CameraShakeType cameraShakeType = CameraShakeType::Default;
    bool disableFlyingForTank = false;
    float tankFlyForce = 0;  ///< Throws tanks; 0 counts as 1.
    float tankFlyRadius = 0;
    float hitDamage = 0;  ///< Of a direct hit.
    float generalDamageTime = 0;
    int damageInfoCount = 0;
    PositiveFeedbackType positiveFeedbackType{};
};

}
