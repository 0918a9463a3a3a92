#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A red dot. Hills do not stop it, and whoever it lands on gets hit.
class RailGun : public WeaponGeneral {
    FIELDS(RailGun, WeaponGeneral, railGunTime)

public:
    RailGun() { actionType = WeaponActionType::Physic; }

    /// The places and the tanks of a shot that has hit somebody.
    inline static Event<const std::vector<Vec3>&, const std::vector<Ref<Tank>>&> OnRailgunCollision;

    float railGunTime = 1.5f;  ///< From the hit to the end; multiplied by 0.4.

    void StartMovingAction() override;
    void PhysicActivity() override;

protected:
    /// What lies on a ray, the nearest first.
    struct Ray {
        std::vector<Vec3> points;
        std::vector<Ref<Tank>> tanks;
    };

    /// Nothing stops it.
    Ray CastRay(CollideObjectType type, float angle) const;

private:
    Task<> Shoot();
    void LookAt(const Tank& tank) const;
};

}
