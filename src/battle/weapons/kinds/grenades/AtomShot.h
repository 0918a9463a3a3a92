#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// A projectile in the shape of a small planet. It comes to rest, sends moons around itself and explodes. If
/// it has come to rest on a tank, it also hurts that tank all the time.
class AtomShot : public Bounce {
    FIELDS(AtomShot, Bounce, explosionDelay, spawnDistance, damageDelay, childDestoryDelay)

public:
    float explosionDelay = 1.2f;
    float spawnDistance = 250;  ///< Distance from the projectile at which the moons start.
    float damageDelay = 0.05f;  ///< Seconds between two hits on the tank below.
    float childDestoryDelay = 0.1f;

    void CollisionActivity(const CollisionInfo& collision) override;
    void BounceActivity() override;

private:
    Task<> Charge();
    Task<> Drain();
    void SendOutMoons();

    std::vector<Ref<WeaponGeneral>> _particles;
    Ref<Tank> _hittedTank;  // The tank on which the projectile lies. Null on the ground.
};

}
