#pragma once

#include "battle/weapons/base/DamageBase.h"

namespace GameFlow {

/// Damage that Explode and Hit pass on to the match, which hurts the tanks.
class WeaponDamage : public DamageBase {
    FIELDS(WeaponDamage, DamageBase, isExplosion, isHit)

public:
    inline static Event<> OnExplosion;

    bool isExplosion = true;  ///< If false, Explode does nothing.
    bool isHit = true;        ///< If false, Hit does nothing.

    /// Explodes at the point of the latest collision, or at the current position if there was none. If
    /// isWithShake is true, the camera shakes. If isWithTaptic is true, too, the device vibrates with each
    /// EasyShake, MediumShake or HardShake.
    void Explode(bool isWithShake = true, bool isWithTaptic = true) override;

    void Hit(Tank& damagedTank);

    /// Returns the strength of an explosion at a position: 1 near the centre, 0 at the edge.
    static float AddExplodeForce(const Vec3& position, const DamageInfo& explosion);

private:
    void InitializeWeapon();
};

}
