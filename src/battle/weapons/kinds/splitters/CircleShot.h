#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that sends out rings of boomerangs and explodes when all boomerangs of a ring are back or
/// lost. Its activation rule applies once for each ring, so the rule needs isAutoRemoved: false.
class CircleShot : public WeaponGeneral {
    FIELDS(CircleShot, WeaponGeneral, activationDelay)

public:
    float activationDelay = 0.1f;  ///< Between two rings, in units of 0.4 seconds.

    void CollisionActivity(const CollisionInfo& collision) override;
    void DivideExplosionActivity() override;
    void ExplosionActions() override;

    // Count the boomerangs that have come back (ChildActivate) or are lost (ChildDestroy).
    void ChildActivate();
    void ChildDestroy();

private:
    Task<> ActivationCourutine(CollisionInfo collision);
    int GetActivationCount() const { return ForLevel(1, 2, 3); }  ///< The number of rings.

    int _circleShotActivated = 0;
    int _circleShotDestroyed = 0;
};

}
