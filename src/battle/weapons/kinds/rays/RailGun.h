#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A red dot. Hills do not stop it, and whoever it lands on gets hit.
class RailGun : public WeaponGeneral {
    FIELDS(RailGun, WeaponGeneral, railGunTime, hitDelay, rayLength)

public:
    RailGun() { actionType = WeaponActionType::Physic; }

    /// The places and the tanks of a shot that has hit somebody.
    inline static Event<const std::vector<Vec3>&, const std::vector<Ref<Tank>>&> OnRailgunCollision;

    float railGunTime = 1.5f;  ///< From the hit to the end; multiplied by 0.4.
    float hitDelay = 0.4f;
    float rayLength = 20000;

    void StartMovingAction() override;
    void PhysicActivity() override;

private:
    Task<> Shoot();
    void LookAt(const Tank& tank) const;
};

}
