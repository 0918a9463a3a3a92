#pragma once

#include "battle/weapons/kinds/rays/Probe.h"

namespace GameFlow {

/// A projectile that explodes. From level 2 on a spark then jumps from the tank that was hit to the next
/// enemies, and from level 4 on it also comes back.
class StaticLink : public Probe {
    FIELDS(StaticLink, Probe, staticLinkActivationRadius, staticLinkDistanceHit, delayBetweenShocks)

public:
    /// If the projectile hits no tank, the spark starts at the nearest enemy within this distance.
    float staticLinkActivationRadius = 1000;
    float staticLinkDistanceHit = 3000;  ///< Farthest distance between two tanks that the spark can jump.
    float delayBetweenShocks = 1;        ///< Between two jumps, in units of 0.4 seconds.

    void CollisionActivity(const CollisionInfo& collision) override;
    void PhysicActivity() override;

protected:
    void ProbeStartMovingAction() override { IsDisablePhysic = false; }

private:
    float GetDistanceTo(const Ref<Tank>& tank) const;
    Ref<Tank> FindFirstLink() const;
    std::vector<Ref<Tank>> MakeChain(const Ref<Tank>& hitedTank) const;
    Task<> Shock();
    void DrawLink(const Tank& from, const Tank& to) const;

    std::vector<Ref<Tank>> _tanksForHit;
};

}
