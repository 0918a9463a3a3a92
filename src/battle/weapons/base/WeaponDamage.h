#pragma once

#include "battle/weapons/base/DamageInfo.h"

namespace GameFlow {

class CollisionInfo;

/// What a weapon, a mine or burning ground does to those it reaches.
class WeaponDamage : public Component {
    FIELDS(WeaponDamage, Component, damageInfo, isExplosion, isHit)

public:
    static constexpr float SCALE = 10;  ///< Health points for one unit of damage in a template.

    DamageInfo damageInfo;
    bool isExplosion = true;  ///< It can burst,
    bool isHit = true;        ///< and hurts whom it touches.

    /// How many times as strong it is as its template says: through its level, or what happens on its way.
    float multiplier = 1;

    /// The damage in health points, with its owner, its kind and the place where it is.
    DamageInfo GetDamageInfo() const;

    /// A blast where the weapon has met something, or else where it is.
    virtual void Explode(bool isWithShake = true, bool isWithTaptic = true);

    void Hit(Tank& damagedTank);

    /// How strong an explosion is at a place: 1 near its centre, 0 at its edge.
    static float AddExplodeForce(const Vec3& position, const DamageInfo& explosion);
};

}
