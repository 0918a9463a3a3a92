#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class SubwooferBorder;

/// A sound wave that runs from one speaker to the other. A tank is hurt again and again from the moment at
/// which the front of the wave reaches it until the back has passed.
class SubwooferEmpty : public WeaponGeneral {
    FIELDS(SubwooferEmpty, WeaponGeneral, destroyOffset, backPoint, rayYOffset, rayLength, damageTimeDelta)

public:
    float destroyOffset = 200;  ///< The wave ends this far behind the other speaker.
    Ref<SceneObject> backPoint;
    float rayYOffset = 2000;  ///< Height above the wave at which a ray begins that looks down for tanks.
    float rayLength = 4000;   ///< Length of this ray.
    float damageTimeDelta = 0.15f;

    void SetBorders(const Ref<SubwooferBorder>& left, const Ref<SubwooferBorder>& right, bool isMovingLeft);

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void BeforeDestroyActions() override;

private:
    void CastRayCasts();
    std::vector<Ref<Tank>> CreateRay(const Vec3& point) const;
    Task<> DamageApply();

    std::vector<Ref<Tank>> _affectedTanks;
    std::vector<Ref<SubwooferBorder>> _subwooferBorders;
    bool _isMovingLeft = false;
    float _end = 0;
};

}
