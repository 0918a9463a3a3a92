#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Comes back up where it lands, until it has bounced often enough. Its template has a rule for contacts that
/// lets it bounce; see Bouncer.yaml.
class Bounce : public WeaponGeneral {
    FIELDS(Bounce, WeaponGeneral, bounceCount, bounceDamping, isTankBouncingAvailable)

public:
    Bounce() { actionType = WeaponActionType::Bounces; }

    int bounceCount = 3;
    float bounceDamping = 0.7f;           ///< What is left of its speed each time.
    bool isTankBouncingAvailable = true;  ///< Otherwise a tank ends it.

    void HandleCollision(const CollisionInfo& collision) override;
    void StartCollision(const CollisionInfo&) override {}
    void BounceActivity() override;

protected:
    bool CanBounce() const { return currentBounce < bounceCount; }

    /// Leaves the ground as a ball does, or whatever looks into that direction.
    void Reflect();
    void Reflect(float normalAngle);

    /// Leaves it another way.
    void Leave(float angle, float velocity, float velocityRatio = 0);

    int currentBounce = 0;
};

}
