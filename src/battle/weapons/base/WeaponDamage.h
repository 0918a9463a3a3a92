#pragma once

#include "battle/weapons/base/DamageInfo.h"

namespace GameFlow {

/// What a weapon, a mine or burning ground does to those it reaches.
class WeaponDamage : public Component {
    FIELDS(WeaponDamage, Component, damageInfo, isExplosion, isHit)

public:
    DamageInfo damageInfo;
    bool isExplosion = false;
    bool isHit = false;

    void Explode();
    void Hit(Tank& damagedTank);

    /// How strong an explosion is at a place: 1 near its centre, 0 at its edge.
    static float AddExplodeForce(const Vec3& position, const DamageInfo& explosion);

private:
    DamageInfo Complete() const;
};

}
