#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Something that grows out of the ground. Whoever touches it is hurt again and again, and so are those
/// beside him, until it sinks back.
class GroundElement : public WeaponGeneral {
    FIELDS(GroundElement, WeaponGeneral, rayCastRoots, rayLength, damagePeriod)

public:
    std::vector<Ref<SceneObject>> rayCastRoots;  ///< From these on it can be touched,
    float rayLength = 420;                       ///< so far upwards.
    float damagePeriod = 0.2f;                   ///< Seconds between two hits on the same tank.

    /// It begins to sink.
    virtual void Hide();

    void UpdateWeapon(float deltaTime) override;

protected:
    bool IsHitsEnabled() const { return _isHitsEnabled; }
    void SetHeight(float share);  ///< How much of it is seen.

private:
    void CastRaycast();
    void HitAround(const Vec3& place);

    bool _isHitsEnabled = true;
};

}
