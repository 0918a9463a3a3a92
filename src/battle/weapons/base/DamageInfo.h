#pragma once

#include "battle/camera/CameraShakeType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(PositiveFeedbackType)
DECLARE_ENUM(WeaponType)
class Tank;

/// The strength of one hit or explosion. Most of it comes from the template; WeaponDamage adds the position,
/// the owner and the type of the weapon on impact.
class DamageInfo {
    FIELDS(DamageInfo, void, terrainDestroyRadius, force, maxForce, radius, explosionDamage, cameraShakeType,
           disableFlyingForTank, tankFlyForce, tankFlyRadius, hitDamage, generalDamageTime, damageInfoCount,
           positiveFeedbackType)

public:
    Vec3 position;
    WeaponType weaponType{};
    Ref<Tank> ownerTank;

    float terrainDestroyRadius = 0;  ///< Radius of the crater. A larger crater makes stones fly farther.
    float force = 0;                 ///< The force with which stones are thrown.
    /// An explosion does its full damage around its centre, and less in the outer part of its radius. This is
    /// the share of that outer part. 0 chooses a share that fits the radius.
    float maxForce = 0;
    float radius = 0;
    float explosionDamage = 0;  ///< Damage at the centre of the explosion.
    CameraShakeType cameraShakeType = CameraShakeType::Default;
    bool disableFlyingForTank = false;
    float tankFlyForce = 0;   ///< Factor for the force that throws tanks. 0 counts as 1.
    float tankFlyRadius = 0;  ///< Not used: explosions throw tanks within a fixed distance instead.
    float hitDamage = 0;      ///< Damage of a direct hit.
    // The next two values aren't used.
    float generalDamageTime = 0;
    int damageInfoCount = 0;
    PositiveFeedbackType positiveFeedbackType{};
};

}
