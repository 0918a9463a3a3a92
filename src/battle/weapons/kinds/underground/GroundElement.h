#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Something that grows out of the ground. Whoever touches it is blasted in each step, until it sinks back.
class GroundElement : public WeaponGeneral {
    FIELDS(GroundElement, WeaponGeneral)

public:
    /// It begins to sink.
    virtual void Hide() { _isHitsEnabled = false; }

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

protected:
    /// Blasts whoever is on a ray, unless another ray of this step has done so.
    void BlastOnRay(const SceneObject& root, Vec2 direction, float length);

    virtual void CastRaycast() {}

private:
    std::vector<Ref<Tank>> _effectedTanks;
    bool _isHitsEnabled = true;
};

}
