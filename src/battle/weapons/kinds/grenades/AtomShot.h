#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// Comes to rest, lets its moons race around it and explodes. A tank that it rests on feels that all the
/// time.
class AtomShot : public Bounce {
    FIELDS(AtomShot, Bounce, explosionDelay, spawnDistance, damageDelay, childDestoryDelay)

public:
    float explosionDelay = 1.2f;
    float spawnDistance = 250;  ///< Of the moons.
    float damageDelay = 0.05f;  ///< Between two hits of the tank it rests on.
    float childDestoryDelay = 0.1f;

    void CollisionActivity(const CollisionInfo& collision) override;
    void BounceActivity() override;

private:
    Task<> Charge();
    Task<> Drain();
    void SendOutMoons();

    std::vector<Ref<WeaponGeneral>> _particles;
    Ref<Tank> _hittedTank;  // Where its bounces were over.
};

}
