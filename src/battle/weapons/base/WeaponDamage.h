#pragma once

#include "battle/weapons/base/DamageBase.h"

namespace GameFlow {

/// Hands the blasts and hits of a weapon, a mine or burning ground to the match.
class WeaponDamage : public DamageBase {
    FIELDS(WeaponDamage, DamageBase, isExplosion, isHit)

public:
    inline static Event<> OnExplosion;

    bool isExplosion = true;  ///< It can burst,
    bool isHit = true;        ///< and hurts whom it touches.

    /// A blast where the weapon has met something, or else where it is.
    void Explode(bool isWithShake = true, bool isWithTaptic = true) override;

    void Hit(Tank& damagedTank);

    /// How strong an explosion is at a place: 1 near its centre, 0 at its edge.
    static float AddExplodeForce(const Vec3& position, const DamageInfo& explosion);

private:
    void InitializeWeapon();
};

}
