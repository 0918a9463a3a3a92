#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)
class Tank;
class WeaponGeneral;

/// A mine on the ground. It explodes when a tank is near while a team aims, or when an explosion reaches it.
class Mine : public Component {
    FIELDS(Mine, Component, radius, isNeedRotateToGroundNormale)

public:
    float radius = 700;                       ///< Distance at which a tank makes the mine explode.
    bool isNeedRotateToGroundNormale = true;  ///< If true, the mine is tilted with the slope.
    bool IsExploded = false;

    Ref<Tank> tankOwner;
    WeaponType weaponType{};
    std::string IconSpriteName;

    /// Copies the owner and the type of the weapon that has laid the mine.
    void SetWeapon(const WeaponGeneral& weapon);

    virtual void ExplodeMine();
    virtual void FallingEffect_OnAfterFall();  ///< Called when the mine has landed.

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;
};

}
