#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A speaker of a Subwoofer. It explodes and digs a square pit where it lands, and explodes again when its
/// last sound wave has ended.
class SubwooferBorder : public WeaponGeneral {
    FIELDS(SubwooferBorder, WeaponGeneral, tweenScaleTime, collisionExplosionCraterDepth,
           collisionExplosionCraterWidth)

public:
    SubwooferBorder() { actionType = WeaponActionType::Physic; }

    float tweenScaleTime = 0.3f;                 ///< Seconds in which the speaker grows after the landing.
    float collisionExplosionCraterDepth = 100;   ///< Depth of the pit in units.
    float collisionExplosionCraterWidth = 1.5f;  ///< Half the width of the pit; 1 is 160 units.

    Event<> OnCollision;  ///< Raised when the speaker has landed, or if it ends without landing.

    std::vector<Ref<WeaponGeneral>> activeWeapons;
    void RemoveWeapon(const WeaponGeneral& weapon);
    bool IsRight = false;

    void StartMovingAction() override;
    void ActivationActivity() override;
    void PhysicActivity() override;
    void BeforeDestroyActions() override;

private:
    bool _hasLanded = false;
};

}
