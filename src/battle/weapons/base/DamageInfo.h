#pragma once

#include "battle/camera/CameraShakeType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(PositiveFeedbackType)
DECLARE_ENUM(WeaponType)
class Tank;

/// The strength of a hit or an explosion. Most values come from the template. On impact, WeaponDamage adds
/// the position, the owner, the type of the weapon and the radius of its crater.
class DamageInfo {
    FIELDS(DamageInfo, void, terrainDestroyRadius, force, maxForce, radius, explosionDamage, cameraShakeType,
           disableFlyingForTank, tankFlyForce, tankFlyRadius, hitDamage, generalDamageTime, damageInfoCount,
           positiveFeedbackType)

public:
    Vec3 position;
    WeaponType weaponType{};
    Ref<Tank> ownerTank;

    /// Radius of the crater; 1 is 160 units. A larger crater makes stones fly farther.
    float terrainDestroyRadius = 0;
    float force = 0;  ///< The force with which stones are thrown.
    /// Despite its name, the outer share of the radius, in which the damage gets less. If 0, the share
    /// depends on the radius.
    float maxForce = 0;
    float radius = 0;           ///< Distance up to which the explosion hurts tanks, in units.
    float explosionDamage = 0;  ///< Damage at the centre, in health points. In templates, 1 stands for 10.
    CameraShakeType cameraShakeType = CameraShakeType::Default;
    bool disableFlyingForTank = false;
    float tankFlyForce = 0;   ///< Factor for the force that throws tanks. 0 counts as 1.
    float tankFlyRadius = 0;  ///< Never read: explosions throw tanks within a fixed distance.
    float hitDamage = 0;      ///< Damage of a direct hit, in the unit of explosionDamage.
    // Never read.
    float generalDamageTime = 0;
    int damageInfoCount = 0;

    PositiveFeedbackType positiveFeedbackType{};
};

}
