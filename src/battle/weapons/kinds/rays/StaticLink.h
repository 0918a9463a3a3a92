#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Bites whom it reaches. From level 2 on the spark jumps on to the next tank, and from level 4 on it comes
/// back.
class StaticLink : public WeaponGeneral {
    FIELDS(StaticLink, WeaponGeneral, staticLinkActivationRadius, staticLinkDistanceHit, delayBetweenShocks,
           railGunTime)

public:
    float staticLinkActivationRadius = 1000;
    float staticLinkDistanceHit = 3000;  ///< Of two tanks.
    float delayBetweenShocks = 0.6f;     ///< Multiplied by 0.4, and so is the last one.
    float railGunTime = 1;

    void CollisionActivity(const CollisionInfo& collision) override;

private:
    std::vector<Ref<Tank>> MakeChain(const Ref<Tank>& first) const;
    Task<> Shock(std::vector<Ref<Tank>> chain);
    void DrawLink(const Vec3& from, const Vec3& to) const;
};

}
