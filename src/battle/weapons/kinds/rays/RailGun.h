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

    /// Time for which the shot goes on after the beam has hurt the tanks, in units of 0.4 seconds.
    float railGunTime = 1.5f;

    void StartMovingAction() override;
    void PhysicActivity() override;

protected:
    /// The points at which a ray hits something, and the tanks that it hits, the nearest first.
    struct Ray {
        std::vector<Vec3> points;
        std::vector<Ref<Tank>> tanks;
    };

    /// Returns everything that a ray hits on its way through tanks and the ground.
    Ray CastRay(CollideObjectType type, float angle) const;

private:
    Task<> Shoot();
    void LookAt(const Tank& tank) const;
};

}
