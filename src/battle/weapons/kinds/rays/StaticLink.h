#pragma once

#include "battle/weapons/kinds/rays/Probe.h"

namespace GameFlow {

/// A shell that bites: its blast hurts whom it reaches, and from level 2 on a spark jumps on to the next
/// tanks. From level 4 on it comes back.
class StaticLink : public Probe {
    FIELDS(StaticLink, Probe, staticLinkActivationRadius, staticLinkDistanceHit, delayBetweenShocks)

public:
    float staticLinkActivationRadius = 1000;
    float staticLinkDistanceHit = 3000;  ///< Of two tanks.
    float delayBetweenShocks = 1;        ///< Multiplied by 0.4.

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
