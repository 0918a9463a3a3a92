#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that grows out of the ground. In each physics step it explodes at the tanks that touch it,
/// until it sinks back.
class GroundElement : public WeaponGeneral {
    FIELDS(GroundElement, WeaponGeneral)

public:
    /// Makes the projectile stop hurting tanks. In subclasses it also sinks back.
    virtual void Hide() { _isHitsEnabled = false; }

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

protected:
    /// Explodes at each tank on a ray, unless another ray has found that tank in the same physics step.
    void BlastOnRay(const SceneObject& root, Vec2 direction, float length);

    virtual void CastRaycast() {}

private:
    std::vector<Ref<Tank>> _effectedTanks;
    bool _isHitsEnabled = true;
};

}
