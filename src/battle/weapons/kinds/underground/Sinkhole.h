#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that sends out pairs of pieces from the place where it lands, each pair farther apart than
/// the one before. From level 2 on, further pairs come closer together again.
class Sinkhole : public WeaponGeneral {
    FIELDS(Sinkhole, WeaponGeneral, delayDivide, distanceBetweenEmittedWeapons)

public:
    Sinkhole() { actionType = WeaponActionType::Physic; }

    float delayDivide = 5;  ///< Between two pairs of pieces, in units of 0.4 seconds.
    float distanceBetweenEmittedWeapons = 500;

    void PhysicActivity() override;

protected:
    Task<> SpreadOneWay();
    WeaponGeneral& CreateWeapon(const WeaponGeneral& weapon, float angle, const Vec3& position);

private:
    Task<> SpreadOutAndBack();
    Task<> EmitPair(int place);
    void Finish();
};

}
