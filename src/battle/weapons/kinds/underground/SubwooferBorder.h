#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A speaker: lands in a square pit, jumps to the beat, and bursts when its last wave is gone.
class SubwooferBorder : public WeaponGeneral {
    FIELDS(SubwooferBorder, WeaponGeneral, tweenScaleTime, collisionExplosionCraterDepth,
           collisionExplosionCraterWidth)

public:
    SubwooferBorder() { actionType = WeaponActionType::Physic; }

    float tweenScaleTime = 0.3f;  ///< Seconds in which it swells when it has landed.
    float collisionExplosionCraterDepth = 100;
    float collisionExplosionCraterWidth = 1.5f;

    Event<> OnCollision;  ///< It stands, or never will.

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
