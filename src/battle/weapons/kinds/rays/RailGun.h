#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A beam straight from the barrel. It passes through hills and hits all tanks in its way.
class RailGun : public WeaponGeneral {
    FIELDS(RailGun, WeaponGeneral, railGunTime)

public:
    RailGun() { actionType = WeaponActionType::Physic; }

    /// Raised when a shot hits tanks. Passes the points at which the beam enters them, and the tanks.
    inline static Event<const std::vector<Vec3>&, const std::vector<Ref<Tank>>&> OnRailgunCollision;

    float railGunTime = 1.5f;  ///< From the hits to the end of the shot, in units of 0.4 seconds.

    void StartMovingAction() override;
    void PhysicActivity() override;

protected:
    /// The points at which a ray hits something, and the tanks that it hits, the nearest first.
    struct Ray {
        std::vector<Vec3> points;
        std::vector<Ref<Tank>> tanks;
    };

    Ray CastRay(CollideObjectType type, float angle) const;  ///< The ray passes through tanks and hills.

private:
    Task<> Shoot();
    void LookAt(const Tank& tank) const;
};

}
