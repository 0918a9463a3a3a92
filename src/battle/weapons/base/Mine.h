#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)
class Tank;
class WeaponGeneral;

/// Lies on the ground and goes off when a tank comes near, or another blast reaches it.
class Mine : public Component {
    FIELDS(Mine, Component, radius, isNeedRotateToGroundNormale)

public:
    float radius = 700;
    bool isNeedRotateToGroundNormale = true;  ///< It stands upright on the slope.
    bool IsExploded = false;

    Ref<Tank> tankOwner;
    WeaponType weaponType{};
    std::string IconSpriteName;

    /// Becomes a part of the shot that has laid it.
    void SetWeapon(const WeaponGeneral& weapon);

    virtual void ExplodeMine();
    virtual void FallingEffect_OnAfterFall();  ///< The ground below it has changed.

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;
};

}
