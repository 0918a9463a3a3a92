#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class SubwooferBorder;

/// A deep note that runs from one speaker to the other, through whoever stands there: again and again from
/// its front to its back.
class SubwooferEmpty : public WeaponGeneral {
    FIELDS(SubwooferEmpty, WeaponGeneral, destroyOffset, backPoint, rayYOffset, rayLength, damageTimeDelta)

public:
    float destroyOffset = 200;  ///< It ends so far behind the other speaker.
    Ref<SceneObject> backPoint;
    float rayYOffset = 2000;  ///< It is heard from so high above it,
    float rayLength = 4000;   ///< so far down.
    float damageTimeDelta = 0.15f;

    /// The speakers between which it runs.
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
