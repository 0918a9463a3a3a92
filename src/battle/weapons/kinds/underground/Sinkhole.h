#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Sends out pairs from where it lands, each farther apart than the one before. From level 2 on they come
/// back to the middle.
class Sinkhole : public WeaponGeneral {
    FIELDS(Sinkhole, WeaponGeneral, delayDivide, distanceBetweenEmittedWeapons)

public:
    Sinkhole() { actionType = WeaponActionType::Physic; }

    float delayDivide = 5;  ///< Seconds between two pairs; multiplied by 0.4.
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
