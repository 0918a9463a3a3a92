#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that bounces where it lands, and ends at landing number bounceCount. Some subclasses, such as
/// Grenade, end one landing later. The template needs a WeaponActivation with the action Bounces; see
/// Bouncer.yaml.
class Bounce : public WeaponGeneral {
    FIELDS(Bounce, WeaponGeneral, bounceCount, bounceDamping, isTankBouncingAvailable)

public:
    Bounce() { actionType = WeaponActionType::Bounces; }

    int bounceCount = 3;
    /// Share of the speed that is left after a bounce. BounceExplosion and Armagedon apply this factor twice,
    /// and for Boulder and Bounsplode it is a share of the highest speed.
    float bounceDamping = 0.7f;
    /// If false, the projectile doesn't bounce any more after it has hit a tank.
    bool isTankBouncingAvailable = true;

    void HandleCollision(const CollisionInfo& collision) override;
    void StartCollision(const CollisionInfo&) override {}
    void BounceActivity() override;

protected:
    bool CanBounce() const { return currentBounce < bounceCount; }

    /// Bounces like a ball, off the surface below the projectile or off one whose normal has this angle.
    void Reflect();
    void Reflect(float normalAngle);

    /// Makes the projectile bounce off in the given direction.
    void Leave(float angle, float velocity, float velocityRatio = 0);

    int currentBounce = 0;
};

}
